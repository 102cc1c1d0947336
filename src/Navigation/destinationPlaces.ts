/** Where destinations lead: shared by the two routers, which differ in what they follow of it. */
import type { Destination } from '@/Model/destination'
import type { Place } from './navigation'

interface CodePlace {
  place: (destination: Destination) => Place
  /** Left out when the code works both at the start and in the running app. */
  only?: 'start' | 'running'
}

const to = (place: Place, only?: CodePlace['only']): CodePlace => ({ place: () => place, only })

const codes: Record<string, CodePlace | undefined> = {
  ONBOARDING: to({ screen: 'HomeOnboardingScreen' }, 'start'),
  HOLMAR: to({ screen: 'HolmarOnboardingScreen' }),
  TOSS: to({ screen: 'TossOnboardingScreen' }),
  CREDIT: to({ screen: 'MypageCreditHistoryScreen' }),
  SLEEP: to({ screen: 'HomeDailyContentScreen', params: { page: 'SLEEP' } }),
  FORTUNE: to({ screen: 'HomeDailyContentScreen', params: { page: 'FORTUNE' } }),
  VOTE: to({ screen: 'HomeDailyContentScreen', params: { page: 'VOTE' } }, 'running'),
  EMOTION: to({ screen: 'HomeDailyContentScreen', params: { page: 'EMOTION' } }),
  NOTICE: to({ screen: 'MypageNoticeScreen' }),
  NOTIFICATION: to({ screen: 'MypageNotificationScreen' }),
  STUDENT: to({ screen: 'MypageStudentFunctionScreen' }),
  PARTNER: {
    place: destination => ({
      screen: 'PartnerLandingScreen',
      params: { detailUrl: getDetailUrl(destination) },
    }),
  },
  PARTNER_FUNCTION: to({ screen: 'MypagePartnerFunctionScreen' }),
  PARTNER_REGISTRATION: to({ screen: 'PartnerRegistrationScreen' }),
  FEEDBACK: to({ screen: 'FeedbackUploadScreen' }),
  GUIDE: to({ screen: 'GuideScreen' }),
}

/** Codes are the same in upper and lower case. */
export const getCode = ({ inAppLink }: Destination) => String(inAppLink ?? '').toUpperCase()

export const getCodePlace = (destination: Destination, when: 'start' | 'running') => {
  const code = codes[getCode(destination)]
  return code && (code.only ?? when) === when ? code.place(destination) : undefined
}

/** Anybody can make a link: only web pages may show inside the app. */
export const getDetailUrl = ({ inAppLinkDetailUrl }: Destination) =>
  /^https?:\/\//i.test(inAppLinkDetailUrl ?? '') ? inAppLinkDetailUrl : undefined

/** The screens of each content that the destination names; of a notice, the list and then the notice. */
export const getContentPlaces = ({
  noticeId,
  researchId,
  sharerId,
  voteId,
  signingupEmail,
  screenAfterSignup,
}: Destination) => {
  const contents: Place[][] = []
  if (noticeId)
    contents.push([
      { screen: 'MypageNoticeScreen' },
      { screen: 'MypageNoticeDetailScreen', params: { noticeId } },
    ])
  if (researchId) contents.push([{ screen: 'ResearchDetailScreen', params: { researchId, sharerId } }])
  if (voteId) contents.push([{ screen: 'VoteDetailScreen', params: { voteId } }])
  // False and 0 are values, too.
  if (signingupEmail || (screenAfterSignup ?? '') !== '')
    contents.push([
      { screen: 'SignupScreen', params: { initialSignupState: { email: signingupEmail || undefined } } },
    ])
  return contents
}
