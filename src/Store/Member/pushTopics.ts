import { push } from '@/Device/push'

/** Each push topic follows one alarm switch of the member. */
export const topicSwitches = {
  RESEARCH_RECOMM: 'researchRecommend',
  VOTE_RECOMM: 'voteRecommend',
  EVENT: 'event',
  NOTICE: 'notice',
} as const

export type PushTopic = keyof typeof topicSwitches

export const pushTopics = Object.keys(topicSwitches) as PushTopic[]

// Nobody waits for a topic or hears of a failure: the next login sets them all again.

export const subscribeFirebaseTopics = (topics: PushTopic[]) => {
  for (const topic of topics) push.subscribe(topic).catch(() => {})
}

export const unsubscribeFirebaseTopics = (topics: PushTopic[]) => {
  for (const topic of topics) push.unsubscribe(topic).catch(() => {})
}

export const subscribeAllFirebaseTopics = () => subscribeFirebaseTopics(pushTopics)
export const unsubscribeAllFirebaseTopics = () => unsubscribeFirebaseTopics(pushTopics)
