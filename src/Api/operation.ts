import { getPhoneOS } from '@/Device/phoneOS'
import type { Product } from '@/Model/commerce'
import type { AgeGroup, Gender } from '@/Model/enumerations'
import type { Feedback } from '@/Model/feedback'
import type {
  DailyAccomplishment,
  DailyContentParticipation,
  DailyContentSetting,
  DailyEmotion,
  DailySleep,
  LuckyDraw,
  LuckyDrawPrize,
  Notice,
  PincruxAdvertisement,
  PincruxParticipationCheck,
  WeeklyIdol,
  ZodiacFortune,
} from '@/Model/operation'
import { APP_VERSION } from '@/Model/settings'
import type { CreditHistory, UserProperty } from '@/Model/user'
import { accepted, forMember, having, listed, type MayFail, quiet, reported } from './answer'
import { client, getUrlQueryString, path } from './client'

// The daily routine

export const axiosCreateDailyContentSetting = (setting: Pick<DailyContentSetting, 'contents'>) =>
  reported(
    forMember(
      client.post<{ newDailyContentSetting: DailyContentSetting }>(
        'operation/daily-content-settings',
        setting,
      ),
    ),
  )

interface UpdatedSetting {
  updatedDailyContentSetting: DailyContentSetting
  /** Present when the change earned credit. */
  newCreditHistory?: CreditHistory
  newDailySleeps?: DailySleep[]
}

/** Either the contents or both times. */
export const axiosUpdateDailyContentSetting = (change: {
  dailyContentSetting: Partial<DailyContentSetting>
}) => reported(forMember(client.patch<UpdatedSetting>('operation/daily-content-settings', change)))

interface SleepRecord {
  type: 'WAKEUP' | 'SLEEP'
  /** When the member pressed. */
  calledAt: string
  dailyContentSetting: Pick<DailyContentSetting, 'wakeupTime' | 'sleepTime'>
}

export const axiosCreateDailySleep = (sleep: SleepRecord) =>
  quiet(
    forMember(
      client.post<{ newDailySleep: DailySleep; recordResultMessage?: string }>(
        'operation/daily-sleeps',
        sleep,
      ),
    ),
  )

export const axiosGetTodayZodiacFortune = (birthYear: number) =>
  quiet(forMember(client.get<ZodiacFortune>(`daily-contents/fortunes${getUrlQueryString({ birthYear })}`)))

/** Records that the member read the day's fortune. */
export const axiosParticipateDailyContent = (fortune: { birthYear: number }) =>
  reported(
    forMember(
      client.post<{
        newDailyContentParticipation: DailyContentParticipation
        updatedUserProperty: UserProperty
      }>('operation/daily-fortunes', fortune),
    ),
  )

/** With an id the record changes; without one the named day gets a record, or else today. */
interface EmotionRecord {
  mainEmotion: string
  dailyEmotionId?: string
  year?: number
  month?: number
  date?: number
  dateString?: string
  participateOnDailyContent?: boolean
}

export const axiosUpdateDailyEmotion = (emotion: EmotionRecord) =>
  quiet(
    forMember(
      client.post<{ updatedDailyEmotion: DailyEmotion; newCreditHistory?: CreditHistory }>(
        'operation/daily-emotions',
        emotion,
      ),
    ),
  )

export const axiosGetMonthlyEmotions = (query?: Record<string, string | number | undefined>) =>
  quiet(forMember(client.get<unknown>(`daily-emotions/${getUrlQueryString(query)}`)))

/** `signupAt` is the `createdAt` of the member's `UserProperty`. */
export const axiosAchieveDailyAccomplishment = (member: { signupAt: string }) =>
  quiet(
    forMember(
      client.post<{ newDailyAccomplishment: DailyAccomplishment }>('operation/daily-accomplishments', member),
    ),
  )

/** The member has seen the completion screen of that day. */
export const axiosCheckDailyAccomplishmentCredit = (accomplishment: { dailyAccomplishmentId: string }) =>
  reported(
    forMember(
      client.patch<{ updatedDailyAccomplishment: DailyAccomplishment }>('operation/daily-accomplishments', {
        ...accomplishment,
        checked: true,
      }),
    ),
  )

/** From one service day to another, both included. */
export const axiosGetDailyRoutineCalendarData = (days: { startDateString: string; endDateString: string }) =>
  quiet(
    forMember(
      having(
        client.get<{ creditHistories: CreditHistory[]; dailyAccomplishments: DailyAccomplishment[] }>(
          `operation/daily-routine-calendar${getUrlQueryString(days)}`,
        ),
        'creditHistories',
        'dailyAccomplishments',
      ),
    ),
  )

export const axiosGetWeeklyIdol = () =>
  quiet(client.get<{ weeklyIdol: WeeklyIdol | null }>('operation/weekly-idol'))

export const axiosBootstrapOperationData = () => quiet(client.get<unknown>('operation/bootstrap'))

// Events, notices and banners

export const axiosGetLuckyDraw = (query?: Record<string, string | undefined>) =>
  quiet(client.get<{ luckyDraw: LuckyDraw }>(`lucky-draws${getUrlQueryString(query)}`))

export const axiosParticipateLuckyDraw = (luckyDraw: { code: string }) =>
  reported(forMember(client.post<{ prize: LuckyDrawPrize }>('lucky-draws/participate', luckyDraw)))

interface EventConversion {
  eventId: string
  eventName: string
  /** Of a member only. */
  userId?: string
  gender?: Gender
  ageGroup?: AgeGroup
}

/** The member pressed the button of an event's modal. */
export const axiosRecordEventConversion = (conversion: EventConversion): MayFail<unknown> =>
  accepted(client.post('events/conversion', conversion))

export const axiosGetNoticeById = (noticeId: string) => quiet(client.get<Notice>(path`notices/${noticeId}`))

export const axiosViewNotice = (noticeId: string): MayFail<unknown> =>
  accepted(client.patch('notices/view', { noticeId }))

/** `userId` is empty for a visitor. */
export const axiosViewBanner = (view: {
  userId: string
  bannerId: string
  gender?: Gender
  ageGroup?: AgeGroup
}) => quiet(accepted(client.patch('banners/view', view)))

// Offerwall

export const axiosGetPincruxAdvertisement = (query?: Record<string, string | undefined>) =>
  quiet(
    listed(client.get<PincruxAdvertisement[]>(`pincrux${getUrlQueryString({ ...query, OS: getPhoneOS() })}`)),
  )

export const axiosGetPincruxAdvertisementById = (pincruxId: string) =>
  quiet(client.get<PincruxAdvertisement>(path`pincrux/${pincruxId}`))

/** `adv_id` is the device's advertising id. */
export const axiosCheckPincruxAdvertisementParticipation = (participation: {
  pincruxId: string
  appkey: string
  adv_id: string
}) => reported(client.post<PincruxParticipationCheck>('pincrux/participate/check', participation))

export const axiosCheckPincruxAdvertisementParticipationCompelete = (participation: {
  appkey: string
  adv_id: string
}) => reported(client.patch<PincruxParticipationCheck>('pincrux/participation/complete/check', participation))

// Products

export const axiosGetStoreProducts = () => quiet(listed(client.get<Product[]>('partners/products')))

export const axiosGetStoreProductById = (productId: string) =>
  quiet(client.get<Product>(path`partners/products/${productId}`))

export const axiosGetEventProduct = () => quiet(client.get<unknown>('products/eventproduct'))

export const axiosExchangeEventProduct = () =>
  reported(client.post<unknown>('products/exchange/eventproduct'))

// Feedback

export const axiosGetFeedback = () => quiet(forMember(listed(client.get<Feedback[]>('feedbacks'))))

/** An empty reply means that the feedback wasn't taken. */
export const axiosUploadFeedback = (feedback: { title: string; type: string; content: string }) =>
  reported(client.post<unknown>('feedbacks', { ...feedback, appVersion: APP_VERSION }))
