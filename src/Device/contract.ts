/**
 * What the app asks of a phone and of outside services. Each facility has a file of its own: `push.ts` for phones,
 * `push.web.ts` for the browser, both of the type given here. Every `on…` returns what ends the subscription.
 */
import type { ComponentType, ReactElement, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export type Unsubscribe = () => void
export type Texts = Record<string, string>

export type PhoneOS = 'android' | 'ios'

export interface TextStore {
  get(key: string): Promise<string | null>
  set(key: string, text: string): Promise<void>
  remove(key: string): Promise<void>
}

export interface PushMessage {
  notification?: { title?: string; body?: string }
  data: Texts
}

export interface Push {
  /** May fail: some phones have no push service. */
  getToken(): Promise<string>
  setBackgroundHandler(handler: (message: PushMessage) => Promise<void>): void
  onForeground(listener: (message: PushMessage) => void): Unsubscribe
  onOpenedFromBackground(listener: (message: PushMessage) => void): Unsubscribe
  /** The message whose press started the app. */
  getInitialMessage(): Promise<PushMessage | null>
  subscribe(topic: string): Promise<void>
  unsubscribe(topic: string): Promise<void>
}

export interface InAppMessaging {
  setSuppressed(suppressed: boolean): Promise<void>
}

export interface Analytics {
  logEvent(name: string, params?: Record<string, unknown>): Promise<void>
  logScreenView(name: string): Promise<void>
}

export type InstallData = Record<string, unknown>

export interface DeepLink {
  /** Remembered by the service across an install. */
  deferred: boolean
  /** The text of the link's `deep_link_value`. */
  value?: string
}

export interface Attribution {
  setInviteTemplate(templateId: string): void
  onInstallData(listener: (data: InstallData) => void): Unsubscribe
  onInstallFailure(listener: () => void): Unsubscribe
  onDeepLink(listener: (link: DeepLink) => void): Unsubscribe
  init(options: {
    devKey: string
    appId: string
    debug: boolean
    waitForTrackingAnswer: number
  }): Promise<void>
  start(): void
  logEvent(name: string, params: Record<string, unknown>): Promise<void>
  createInviteLink(link: { channel: string; campaign: string; userParams: Texts }): Promise<string>
}

export interface DynamicLinks {
  onLink(prefix: string, listener: (address: string) => void): Unsubscribe
  /** The link that started the app, when it begins with `prefix`. */
  getInitialLink(prefix: string): Promise<string | null>
  buildShortLink(link: {
    deepLink: string
    domain: string
    androidPackage: string
    iosBundle: string
    appStoreId: string
    fallbackUrl: string
  }): Promise<string>
}

export interface KakaoFeed {
  title: string
  description: string
  imageUrl: string
  link: KakaoFeedLink
  buttonTitle: string
}

export interface KakaoFeedLink {
  webUrl: string
  mobileWebUrl: string
  /** Handed back to the app that opens the message. */
  executionParams?: Texts
}

export interface Kakao {
  init(nativeAppKey: string): void
  /** Fails when the member cancels. */
  login(): Promise<{ accessToken: string }>
  getProfile(): Promise<{ email: string }>
  sendFeed(feed: KakaoFeed): Promise<void>
}

interface AppleCredential {
  userId: string
  email?: string
  identityToken: string
  authorizationCode: string
}

export interface AppleSignIn {
  isSupported(): boolean
  /** Fails when the member closes the sheet. */
  signIn(): Promise<AppleCredential>
  credentialState(userId: string): Promise<'AUTHORIZED' | 'REVOKED' | 'NOT_FOUND' | 'TRANSFERRED'>
}

/** The field names are the gateway's. */
interface CertificationRequest {
  pg: string
  company: string
  merchant_uid: string
  carrier: string
  name: string
  phone: string
}

interface PaymentRequest {
  pg: string
  pay_method: string
  name: string
  merchant_uid: string
  amount: number
  buyer_name: string
  buyer_tel: string
  buyer_email: string
  buyer_addr: string
  buyer_postcode: string
  app_scheme: string
  escrow: boolean
  digital: boolean
}

export interface GatewayProps<Request> {
  merchantId: string
  data: Request
  /** Shown until the gateway's page is there. */
  loading: ReactElement
  callback: (answer: Texts) => void
}

export interface PaymentGateway {
  Certification: ComponentType<GatewayProps<CertificationRequest>>
  Payment: ComponentType<GatewayProps<PaymentRequest>>
}

export interface LocalNotification {
  id: string
  title: string
  body: string
  data: Texts
  channel: string
  /** When it first shows. */
  time: Date
  daily: boolean
  /** At that very minute, also while the phone idles. */
  exact: boolean
  interruptionLevel?: 'timeSensitive'
}

export interface LocalNotifications {
  getChannelIds(): Promise<string[]>
  createChannel(channel: { id: string; name: string }): Promise<void>
  schedule(notification: LocalNotification): Promise<void>
  getScheduledIds(): Promise<string[]>
  cancel(id: string): Promise<void>
  onForegroundPress(listener: (data: Texts) => void): Unsubscribe
  /** Registered once, while the code loads. */
  setBackgroundPressHandler(handler: (data: Texts) => void): void
  getInitialNotification(): Promise<{ data: Texts } | null>
  areExactAlarmsOn(): Promise<boolean>
  openExactAlarmSettings(): Promise<void>
}

/** "denied": may still be asked; "blocked": refused for good, only the phone's settings help. */
export type PermissionAnswer = 'granted' | 'denied' | 'blocked'

export interface Permissions {
  getNotifications(): Promise<PermissionAnswer>
  requestNotifications(): Promise<PermissionAnswer>
  getMicrophone(): Promise<PermissionAnswer>
  requestMicrophone(): Promise<PermissionAnswer>
  /** Asks on iOS only. */
  requestTracking(): Promise<void>
  openAppSettings(): Promise<void>
}

/** A picture of the device. Its name is its own, so that a form's pictures can be told apart. */
export interface PickedImage {
  /** Where the device keeps it. */
  uri: string
  type: string
  fileName: string
  /** In bytes; some phones don't tell. */
  fileSize?: number
}

export interface Gallery {
  /** Lets the member pick pictures, one unless `sectionLimit` allows more; none when they change their mind. */
  getGalleryImages(options?: { sectionLimit?: number }): Promise<PickedImage[]>
  appendToForm(form: FormData, field: string, image: PickedImage): void
  /** The picture as a data URL. Fails when it can't be read. */
  readDataUrl(uri: string): Promise<string>
}

export interface AdvertisingId {
  get(): Promise<{ id: string; limited: boolean }>
}

export interface Addresses {
  /** The address that opened the app. */
  getInitialUrl(): Promise<string | null>
  onUrl(listener: (address: string) => void): Unsubscribe
  canOpen(address: string): Promise<boolean>
  /** Opens it outside the app; a failure is dropped. */
  open(address: string): Promise<void>
}

export interface ShareSheet {
  share(content: { text: string }): Promise<{ action: 'shared'; target?: string } | { action: 'dismissed' }>
}

export interface Clipboard {
  setText(text: string): Promise<void>
}

export interface WebViewMessage {
  text: string
  /** Where the page that posted it stands: to be compared with `originOf` the page that is meant. */
  origin: string
}

/**
 * How a load ended. Only a page that arrived is good; `status` is the error that its server answered with. Nothing can be
 * run, heard or told in a sealed page: browsers keep those of other origins to themselves.
 */
export type WebViewLoad = { good: true; sealed?: true } | { good: false; status?: number }

export interface WebViewHandle {
  /** Runs in the page that stands there by then, whosever it is: `onlyAt` binds a script to an origin. */
  runScript(script: string): void
  /** The page's window receives a message event whose data is the text. Pages of another origin hear nothing; '*' lets every page hear it. */
  postMessage(text: string, origin: string): void
  focus(): void
  goBack(): void
  /** Loads the page anew, also one that didn't arrive. */
  reload(): void
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>
  /** Only addresses of http and https open; every other one ends as a failed load. */
  source: { uri: string } | { html: string; baseUrl?: string }
  style?: StyleProp<ViewStyle>
  /** Run before and after every document has loaded. Pages and scripts post texts with `window.ReactNativeWebView.postMessage(text)`. */
  scriptBefore?: string
  scriptAfter?: string
  onMessage?: (message: WebViewMessage) => void
  /** At every new address, also where a page's own script changes it. */
  onNavigation?: (page: { url: string; canGoBack: boolean }) => void
  onLoadStart?: () => void
  onLoadEnd?: (load: WebViewLoad) => void
  /** Asked before each load; false keeps the page. Links of other kinds ("tel:", "intent:") are asked about too, and never load. */
  mayLoad?: (url: string) => boolean
  /** On iOS a swipe moves in the page's history. */
  swipeBack?: boolean
  /** On Android the page is drawn on a hardware layer, as a video wants it. */
  hardwareLayer?: boolean
}

export interface VideoPlayerProps {
  videoId: string
  width: number
  height: number
  onPlaying?: () => void
}

/** Stands around a picker that has no window and no buttons of its own. */
export type DateTimePickerFrame = ComponentType<{
  children: ReactElement
  onConfirm: () => void
  onCancel: () => void
}>

export interface DateTimePickerProps {
  /** On this the picker opens. */
  time: Date
  min: Date
  max: Date
  Frame: DateTimePickerFrame
  /** May come twice: Android asks for the day first and then for the hour, and either can be refused. */
  onPick: (time: Date) => void
  onClose: () => void
}

export interface BackKey {
  /** The newest handler is asked first; true consumes the press. */
  onPress(handler: () => boolean): Unsubscribe
  leaveApp(): void
}

/** Also before the tab is closed or leads elsewhere: while `wouldAsk` is true the browser asks whether that is meant. */
export type AskBeforeReload = (wouldAsk: () => boolean) => Unsubscribe

export interface KeyboardEvents {
  onShow(listener: (keyboard: { height: number }) => void): Unsubscribe
  onHide(listener: () => void): Unsubscribe
  /** In the browser the box around the `field`, if one is named, has the focus then: a keyboard goes on from there. */
  dismiss(field?: unknown): void
}

export interface Pictures {
  /** Loads a picture ahead of its use, and tells whether it can be had. */
  prefetch(address: string): Promise<boolean>
}

export interface SystemAlert {
  /** A question in the system's own window; true when the member confirms it. */
  ask(question: { title: string; message: string; cancel: string; confirm: string }): Promise<boolean>
}
