/** Build settings. The browser finds the platform on the page's own origin unless a setting says otherwise. */
import { developmentOrigin } from '@/Device/origin'

const origin = developmentOrigin ?? 'https://tolvane.example'

export const APP_VERSION = '2.2.4'

export const API_ENDPOINT = process.env.EXPO_PUBLIC_API_ENDPOINT ?? origin
export const RESOURCE_ENDPOINT_PREFIX =
  process.env.EXPO_PUBLIC_RESOURCE_ENDPOINT_PREFIX ?? `${origin}/resources`
/** Where operation pictures lie: the emotions of the diary, the signs of the fortune. */
export const OPERATION_RESOURCE_PREFIX =
  process.env.EXPO_PUBLIC_OPERATION_RESOURCE_PREFIX ?? `${origin}/resources/operation`
/** Where the logos of partner organisations lie, each in a folder named after its id. */
export const PARTNER_RESOURCE_PREFIX =
  process.env.EXPO_PUBLIC_PARTNER_RESOURCE_PREFIX ?? `${RESOURCE_ENDPOINT_PREFIX}/partners`

/** The platform's web site, and its web client that the app shows in web views. */
export const WEB_SITE_URL = process.env.EXPO_PUBLIC_WEB_SITE_URL ?? `${origin}/web`
export const WEB_CLIENT_URL = process.env.EXPO_PUBLIC_WEB_CLIENT_URL ?? `${origin}/web-client`
export const WEB_DYNAMICLINK_URL_PREFIX =
  process.env.EXPO_PUBLIC_WEB_DYNAMICLINK_URL_PREFIX ?? `${origin}/?dynamicLink=`
export const WEB_ONELINK_URL_PREFIX = process.env.EXPO_PUBLIC_WEB_ONELINK_URL_PREFIX ?? `${origin}/one-link/`

/** Keys and ids of outside services. The neutral values let the app start; the services themselves refuse them. */
export const KAKAO_NATIVE_APP_KEY =
  process.env.EXPO_PUBLIC_KAKAO_NATIVE_APP_KEY ?? '00000000000000000000000000000000'
export const APPSFLYER_DEV_KEY = process.env.EXPO_PUBLIC_APPSFLYER_DEV_KEY ?? 'unset'
export const APPSFLYER_DEBUG = process.env.EXPO_PUBLIC_APPSFLYER_DEBUG === 'true'
export const ONELINK_TEMPLATE_ID = process.env.EXPO_PUBLIC_ONELINK_TEMPLATE_ID ?? 'unset'
export const DYNAMIC_LINK_DOMAIN = process.env.EXPO_PUBLIC_DYNAMIC_LINK_DOMAIN ?? origin
export const ANDROID_PACKAGE_ID = process.env.EXPO_PUBLIC_ANDROID_PACKAGE_ID ?? 'app.tolvane'
export const IOS_BUNDLE_ID = process.env.EXPO_PUBLIC_IOS_BUNDLE_ID ?? 'app.tolvane'
export const APP_STORE_ID = process.env.EXPO_PUBLIC_APP_STORE_ID ?? '0000000000'
/** The gateway's name for the platform, for payments and for certification. Without it, its pages refuse. */
export const IAMPORT_MERCHANT_ID = process.env.EXPO_PUBLIC_IAMPORT_MERCHANT_ID ?? ''

/** Pages that may lie with an outside service. Unset, they are pages of the platform's web site. */
export const SERVICE_TERMS_URL = process.env.EXPO_PUBLIC_SERVICE_TERMS_URL ?? `${WEB_SITE_URL}/terms/service`
export const PRIVACY_TERMS_URL = process.env.EXPO_PUBLIC_PRIVACY_TERMS_URL ?? `${WEB_SITE_URL}/terms/privacy`
export const KAKAO_CHAT_URL = process.env.EXPO_PUBLIC_KAKAO_CHAT_URL ?? `${WEB_SITE_URL}/chat`
export const STUDENT_VERIFICATION_FORM_URL =
  process.env.EXPO_PUBLIC_STUDENT_VERIFICATION_FORM_URL ?? `${WEB_SITE_URL}/forms/student-verification`
export const FORTUNE_TELLING_FORM_URL =
  process.env.EXPO_PUBLIC_FORTUNE_TELLING_FORM_URL ?? `${WEB_SITE_URL}/forms/fortune-telling`
export const CONTACT_EMAIL = process.env.EXPO_PUBLIC_CONTACT_EMAIL ?? 'contact@tolvane.example'
/** The search for postal codes, which posts the place that was chosen: `{ address, zoneCode }`. */
export const POSTAL_CODE_URL = process.env.EXPO_PUBLIC_POSTAL_CODE_URL ?? `${WEB_CLIENT_URL}/postal-code`

/** Form services whose addresses aren't widely known. Each ends in a slash. */
export const FEEDBACK_FORM_PREFIX =
  process.env.EXPO_PUBLIC_FEEDBACK_FORM_PREFIX ?? 'https://feedback-form.example/'
export const SOCIAL_SCIENCE_FORM_PREFIX =
  process.env.EXPO_PUBLIC_SOCIAL_SCIENCE_FORM_PREFIX ?? 'https://social-science-form.example/'
export const SURVEY_MACHINE_FORM_PREFIX =
  process.env.EXPO_PUBLIC_SURVEY_MACHINE_FORM_PREFIX ?? 'https://survey-machine-form.example/'

/** The `id` of the e-mail field in the form that verifies students. */
export const STUDENT_FORM_EMAIL_FIELD_ID =
  process.env.EXPO_PUBLIC_STUDENT_FORM_EMAIL_FIELD_ID ?? 'student-email'

/** The offerwall network's own pages, and the key by which it knows the app. */
export const PINCRUX_SITE_URL = process.env.EXPO_PUBLIC_PINCRUX_SITE_URL ?? `${origin}/offerwall`
export const PINCRUX_PUBLISHER_KEY = process.env.EXPO_PUBLIC_PINCRUX_PUBLISHER_KEY ?? '402539'

/** The quiz of an advertising partner, and the element that its page shows with the results. */
export const HOLMAR_QUIZ_URL = process.env.EXPO_PUBLIC_HOLMAR_QUIZ_URL ?? `${origin}/ko-kr`
export const HOLMAR_RESULT_ELEMENT_ID =
  process.env.EXPO_PUBLIC_HOLMAR_RESULT_ELEMENT_ID ?? 'results-how-we-get-results-btn'

/** The picture of the message that asks a friend to register with a partner organisation. */
export const PARTNER_REGISTRATION_IMAGE_URL =
  process.env.EXPO_PUBLIC_PARTNER_REGISTRATION_IMAGE_URL ??
  `${RESOURCE_ENDPOINT_PREFIX}/share/partner-registration.png`

/** How often somebody of the team touches the logo to get past the maintenance screen. */
export const MAINTENANCE_BYPASS_TOUCHES = Number(process.env.EXPO_PUBLIC_MAINTENANCE_BYPASS_TOUCHES ?? 7)
