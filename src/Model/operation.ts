import type { Product } from '@/Model/commerce'
import type { Destination, DestinationButton } from '@/Model/destination'
import type { Research } from '@/Model/research'
import type { Vote } from '@/Model/vote'

export interface Banner {
  _id: string
  /** At least one. */
  imageUrls: string[]
  destination?: Destination
  /** The one place where it shows, such as "COMMUNITY_AD". */
  placement: string
  /** Limits a participation banner to one project type. */
  researchType?: string
}

export interface Event {
  _id: string
  /** The device keeps under this name how long the event's modal stays hidden. */
  name: string
  closed: boolean
  showOnLanding?: boolean
  /** "FULL" covers the screen; anything else is a card. */
  modalType?: string
  modalImageUrl?: string
  backgroundColor?: string
  modalButtons?: DestinationButton[]
  destination?: Destination
  /** Milliseconds until the modal can be closed. */
  forceExposureDuration?: number
}

export const BlankEvent: Event = { _id: '', name: '', closed: true }

export interface Notice {
  _id: string
  title: string
  createdAt: string
  imageUrls: string[]
  content?: string
  /** A web page that is the notice's body. */
  contentUrl?: string
  /** A line on the home tab, shown until the device holds something under `name`. */
  row?: { showOnHomeLanding: boolean; name: string; title: string }
  bottomButton?: DestinationButton
}

export const BlankNotice: Notice = { _id: '', title: '', createdAt: '', imageUrls: [] }

export interface DailyContent {
  _id: string
  /** A service day. */
  date: string
  credit: number
  creditHistoryReason: string
  type: string
  title: string
  content: string
  viewsNum: number
  participantsNum: number
  hidden: boolean
  createdAt: string
}

export const BlankDailyContent: DailyContent = {
  _id: '',
  date: '',
  credit: 0,
  creditHistoryReason: '',
  type: '',
  title: '',
  content: '',
  viewsNum: 0,
  participantsNum: 0,
  hidden: false,
  createdAt: '',
}

export interface LuckyDrawPrize {
  name: string
  imageUrl?: string
  /** How the prize is handed over. */
  receiveGuideText?: string
}

export interface LuckyDraw {
  code: string
  name: string
  prizes: LuckyDrawPrize[]
}

export const BlankLuckyDraw: LuckyDraw = { code: '', name: '', prizes: [] }

/** The parts of the daily routine in their order, wherever they are listed or the next one is chosen. */
export const dailyContentTypes = ['SLEEP', 'FORTUNE', 'VOTE', 'EMOTION'] as const
export type DailyContentType = (typeof dailyContentTypes)[number]

export interface DailyContentSetting {
  /** Absent until the member chooses a routine. */
  contents?: DailyContentType[]
  /** Minutes after local midnight; absent until the member sets them. */
  wakeupTime?: number
  sleepTime?: number
}

/** A day on which every chosen part of the routine was done. `dateString` and `date` are service days. */
export interface DailyAccomplishment {
  _id: string
  dateString: string
  /** The length of the streak that ends with this day. */
  consecutiveDays: number
  /** The completion screen was shown for this day. */
  checked?: boolean
  credit?: number
}

/** One record for getting up or for going to bed. */
export interface DailySleep {
  dateString: string
  wakeupAt?: string
  sleepAt?: string
}

export interface DailyEmotion {
  _id: string
  dateString: string
  /** A value of the constant `EMOTIONS`. */
  mainEmotion: string
  score?: number
}

/** A fortune that the member read. */
export interface DailyContentParticipation {
  date: string
  birthYear?: number
}

export interface ZodiacFortune {
  /** A service day. */
  date: string
  general: string
  /** The text for each birth year, such as "1990". */
  details: Record<string, string>
}

/** Last week's top earner. */
export interface WeeklyIdol {
  userNickname: string
  credit: number
  creditDetails: { label: string; credit: number }[]
  backgroundImageUrl: string
}

/** An offerwall advertisement, listed among the projects. */
export interface PincruxAdvertisement {
  _id: string
  appkey: string
  app_nm: string
  /** A value of the constant `PROJECT_TYPES`. */
  ad_category: string
  credit: number
  action_plan: string
  add_img1?: string
  add_img2?: string
  add_img3?: string
  participantsNum?: number
  context?: string
}

export interface PincruxParticipationCheck {
  /**
   * "00" may take part or hasn't completed yet, "11" took part or was credited, "21" to "23" the advertisement has
   * ended, "55" the credit is on its way.
   */
  code: string
  /** Where to take part, with code "00". */
  custom_url?: string
}

/** What the app loads when it starts. */
export interface InitialData {
  banners: Banner[]
  events: Event[]
  notices: Notice[]
  products: Product[]
  dailyContent?: DailyContent
  pincruxAdvertisements: PincruxAdvertisement[]

  homeResearches: Research[]
  researches: Research[]
  fixedResearches: Research[]
  welcomeResearches: Research[]
  specialWelcomeResearch?: Research

  homeVotes: Vote[]
  votes: Vote[]
  trendingVote?: Vote
  hotVotes: Vote[]
  fixedVotes: Vote[]
}
