/** What members pay and earn, in credits. The app's own constants announce the same amounts. */
export const charges = {
  researchWithoutReward: 100,
  researchPullup: 200,
  challengeVote: 100,
  commentChoiceVote: 100,
  anonymousVote: 100,
  voteResult: 100,
  voteStatistics: 100,
} as const

export const earnings = {
  chosenComment: 100,
  commentEvent: 10,
  dailyVote: 10,
  dailyFortune: 10,
  dailyEmotion: 10,
  sleepTimes: 10,
  sleepInTime: 6,
  sleep: 5,
} as const
