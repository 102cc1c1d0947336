/** Where a press leads: carried by push messages, links, banners, notices, modals and buttons. */
export interface Destination {
  /** Code of a fixed place in the app, such as "CREDIT"; upper and lower case are the same. */
  inAppLink?: string
  /** Page that the partner screen, or the one named by `screen`, opens with. */
  inAppLinkDetailUrl?: string
  /** Route name of any screen. */
  screen?: string
  /** Query of the store's web page. */
  storeUrlParameter?: Record<string, string>
  noticeId?: string
  researchId?: string
  /** The member who shared the project. */
  sharerId?: string
  voteId?: string
  signingupEmail?: string
  /** Its presence alone opens the sign-up. */
  screenAfterSignup?: unknown
  /** Opened outside the app. */
  outerLink?: string
}

/** A button that the server sends with a modal or a notice. */
export interface DestinationButton {
  text: string
  textColor?: string
  backgroundColor?: string
  destination?: Destination
}

/** The button that a project or a vote offers in place of its usual one. */
export interface CTAButton {
  text: string
  textColor?: string
  buttonColor?: string
  destination?: Destination
}
