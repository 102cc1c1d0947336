/*
 * Sends the calls for the daily routine, events, notices, banners, the offerwall, store products
 * and feedback, and gives typed answers instead of raw replies. Each request goes through
 * `client`, and the words of `answer` around it work from the inside out. The inner ones settle
 * which body counts as an answer; an outer `quiet` or `reported` settles how a failure reaches the
 * caller, as null without a word or with a message. That order matters, because a word that must
 * see the failure itself has to stand inside them. No answer is kept here, so callers store what
 * they need.
 */
import { getPhoneOS } from '@/Device/phoneOS'
import type { Product } from '@/Model/commerce'
import type { AgeGroup, Gender } from '@/Model/enumerations'
import type { Feedback } from '@/Model/feedback'
import type {
  DailyAccomplishment,
  DailyContentParticipation,
  DailyContentSetting,
  DailyContentType,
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
import {
  accepted,
  filled,
  forMember,
  having,
  listed,
  notEmpty,
  orDeleted,
  quiet,
  reported,
  sparse,
} from './answer'
import { client, getUrlQueryString, path } from './client'

// The daily routine

export const axiosCreateDailyContentSetting = (setting: { contents: DailyContentType[] }) =>
  reported(
    forMember(
      filled(
        having(
          client.post<{ newDailyContentSetting: DailyContentSetting }>(
            'operation/daily-content-settings',
            setting,
          ),
          'newDailyContentSetting',
        ),
        () => ({ newDailyContentSetting: setting }),
      ),
    ),
  )

/**
 * The call below asks by name for the updated setting only. The other two fields may be missing
 * from a good answer, so callers must check for them before use.
 */
interface UpdatedSetting {
  updatedDailyContentSetting: DailyContentSetting
  /** Present when the change earned credit. */
  newCreditHistory?: CreditHistory
  newDailySleeps?: DailySleep[]
}

/** Either the contents or both times. */
export const axiosUpdateDailyContentSetting = (change: { dailyContentSetting: DailyContentSetting }) =>
  reported(
    forMember(
      having(
        client.patch<UpdatedSetting>('operation/daily-content-settings', change),
        'updatedDailyContentSetting',
      ),
    ),
  )

interface SleepRecord {
  type: 'WAKEUP' | 'SLEEP'
  /** When the member pressed. */
  calledAt: string
  /**
   * `Pick` limits what a caller must give, not what is sent. A whole setting held in a variable
   * fits the type too, and `client` then writes all its fields into the JSON body.
   */
  dailyContentSetting: Pick<DailyContentSetting, 'wakeupTime' | 'sleepTime'>
}

/**
 * `recordResultMessage` isn't asked for by name, so a record without a message is still a full
 * answer.
 */
export const axiosCreateDailySleep = (sleep: SleepRecord) =>
  reported(
    forMember(
      having(
        client.post<{ newDailySleep: DailySleep; recordResultMessage?: string }>(
          'operation/daily-sleeps',
          sleep,
        ),
        'newDailySleep',
      ),
    ),
  )

/**
 * The year travels in the query: 1990 gives `daily-contents/fortunes?birthYear=1990`. The fortune
 * is the body itself, without a field around it, which is why two of its own fields are asked for.
 */
export const axiosGetTodayZodiacFortune = (birthYear: number) =>
  quiet(
    forMember(
      having(
        client.get<ZodiacFortune>(`daily-contents/fortunes${getUrlQueryString({ birthYear })}`),
        'general',
        'details',
      ),
    ),
  )

/** Records that the member read the day's fortune. */
export const axiosParticipateDailyContent = (fortune: { birthYear: number }) =>
  reported(
    forMember(
      having(
        client.post<{
          /**
           * This field and the next are both named to `having`, so a caller that holds an answer
           * can use either without a check.
           */
          newDailyContentParticipation: DailyContentParticipation
          updatedUserProperty: UserProperty
        }>('operation/daily-fortunes', fortune),
        'newDailyContentParticipation',
        'updatedUserProperty',
      ),
    ),
  )

/** With an id the record changes; without one the named day gets a record, or else today. */
interface EmotionRecord {
  mainEmotion: string
  /**
   * Left undefined, it vanishes when the body is turned into JSON, and the request then carries no
   * id at all. The same holds for the other optional fields.
   */
  dailyEmotionId?: string
  /**
   * The type doesn't tie the parts of a day together: a year without a month compiles. A caller
   * that names a day must see to it that the parts belong together.
   */
  year?: number
  month?: number
  date?: number
  dateString?: string
  participateOnDailyContent?: boolean
}

/**
 * Creating and changing share this one POST, and the record comes back as `updatedDailyEmotion` in
 * both cases. Whether there was an id in the request is the only difference on this side.
 */
export const axiosUpdateDailyEmotion = (emotion: EmotionRecord) =>
  reported(
    forMember(
      having(
        client.post<{ updatedDailyEmotion: DailyEmotion; newCreditHistory?: CreditHistory }>(
          'operation/daily-emotions',
          emotion,
        ),
        'updatedDailyEmotion',
      ),
    ),
  )

/**
 * The slash stays in front of the query: `{ year: 2024, month: undefined }` gives
 * `daily-emotions/?year=2024`, and no query at all gives `daily-emotions/`. The body is typed
 * `unknown`, so callers have to find out its shape before they read it.
 */
export const axiosGetMonthlyEmotions = (query?: Record<string, string | number | undefined>) =>
  quiet(forMember(sparse(client.get<unknown>(`daily-emotions/${getUrlQueryString(query)}`))))

/** `signupAt` is the `createdAt` of the member's `UserProperty`. */
export const axiosAchieveDailyAccomplishment = (member: { signupAt: string }) =>
  quiet(
    forMember(
      having(
        client.post<{ newDailyAccomplishment: DailyAccomplishment }>(
          'operation/daily-accomplishments',
          member,
        ),
        'newDailyAccomplishment',
      ),
    ),
  )

/** The member has seen the completion screen of that day. */
export const axiosCheckDailyAccomplishmentCredit = (accomplishment: { dailyAccomplishmentId: string }) =>
  reported(
    forMember(
      having(
        client.patch<{ updatedDailyAccomplishment: DailyAccomplishment }>('operation/daily-accomplishments', {
          ...accomplishment,
          checked: true,
        }),
        'updatedDailyAccomplishment',
      ),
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
        'creditHistories[]',
        'dailyAccomplishments[]',
      ),
    ),
  )

/**
 * `weeklyIdol` is optional, so an answer may come without one, and callers must tell that apart
 * from the null of a failed call. Unlike the routine calls above, this one isn't wrapped in
 * `forMember`.
 */
export const axiosGetWeeklyIdol = () =>
  quiet(sparse(client.get<{ weeklyIdol?: WeeklyIdol }>('operation/weekly-idol')))

/** Nobody calls it: `axiosLoadInitialData` and the login bring these data. */
export const axiosBootstrapOperationData = () => quiet(sparse(client.get<unknown>('operation/bootstrap')))

// Events, notices and banners

export const axiosGetLuckyDraw = (query?: Record<string, string | undefined>) =>
  quiet(having(client.get<{ luckyDraw: LuckyDraw }>(`lucky-draws${getUrlQueryString(query)}`), 'luckyDraw'))

/**
 * Looking at a draw does without `forMember`, but taking part needs it. The `prize` is asked for
 * by name, so a caller that holds an answer has one to show.
 */
export const axiosParticipateLuckyDraw = (luckyDraw: { code: string }) =>
  reported(
    forMember(having(client.post<{ prize: LuckyDrawPrize }>('lucky-draws/participate', luckyDraw), 'prize')),
  )

interface EventConversion {
  eventId: string
  eventName: string
  /** Of a member only. */
  userId?: string
  /**
   * Left undefined, this and `ageGroup` are dropped from the JSON body.
   */
  gender?: Gender
  ageGroup?: AgeGroup
}

/** The member pressed the button of an event's modal. */
export const axiosRecordEventConversion = (conversion: EventConversion) =>
  accepted(client.post('events/conversion', conversion))

/**
 * `orDeleted` stands inside `quiet`, because it must see the refusal before `quiet` turns it into
 * null. Callers therefore get the notice, "DELETED" when it is gone, or null for another failure.
 * `path` encodes the id, so "a/b" asks for `notices/a%2Fb` and not for a deeper address.
 */
export const axiosGetNoticeById = (noticeId: string) =>
  quiet(orDeleted(having(client.get<Notice>(path`notices/${noticeId}`), '_id')))

/**
 * Neither `quiet` nor `reported` stands around this call, so a caller can't count on a message or
 * on null when it fails.
 */
export const axiosViewNotice = (noticeId: string) => accepted(client.patch('notices/view', { noticeId }))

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

/**
 * The list above adds the phone's `OS` after the caller's own fields, so that it wins over an `OS`
 * among them. A single advertisement is asked for by its id alone.
 */
export const axiosGetPincruxAdvertisementById = (pincruxId: string) =>
  quiet(having(client.get<PincruxAdvertisement>(path`pincrux/${pincruxId}`), '_id'))

/** `adv_id` is the device's advertising id. */
export const axiosCheckPincruxAdvertisementParticipation = (participation: {
  pincruxId: string
  appkey: string
  adv_id: string
}) =>
  reported(having(client.post<PincruxParticipationCheck>('pincrux/participate/check', participation), 'code'))

/**
 * This one names no advertisement, only the app key and the device. As with the check before it,
 * an answer needs nothing but a `code`, so getting one doesn't mean success: the caller has to
 * look at its value.
 */
export const axiosCheckPincruxAdvertisementParticipationCompelete = (participation: {
  appkey: string
  adv_id: string
}) =>
  reported(
    having(
      client.patch<PincruxParticipationCheck>('pincrux/participation/complete/check', participation),
      'code',
    ),
  )

// Products

export const axiosGetStoreProducts = () => quiet(listed(client.get<Product[]>('partners/products')))

/**
 * Without `orDeleted`, a product that is gone gives null like any other failure, so a screen can't
 * tell the two apart as it can for a notice.
 */
export const axiosGetStoreProductById = (productId: string) =>
  quiet(having(client.get<Product>(path`partners/products/${productId}`), '_id'))

/** Nobody calls it: no screen offers the event product. */
export const axiosGetEventProduct = () => quiet(sparse(client.get<unknown>('products/eventproduct')))

/** Nobody calls it: no screen offers the event product. */
export const axiosExchangeEventProduct = () =>
  reported(sparse(client.post<unknown>('products/exchange/eventproduct')))

// Feedback

export const axiosGetFeedback = () => quiet(forMember(listed(client.get<Feedback[]>('feedbacks'))))

/** An empty reply means that the feedback wasn't taken. */
export const axiosUploadFeedback = (feedback: { title: string; type: string; content: string }) =>
  reported(notEmpty(client.post('feedbacks', { ...feedback, appVersion: APP_VERSION })))
