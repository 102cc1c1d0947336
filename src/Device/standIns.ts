/**
 * In the browser, pages of the local platform stand in for the sign-in and payment services. The app opens one in a
 * frame or a window; the page answers once, with `postMessage` of a `StandInMessage` to its own origin.
 */
export const standInPages = {
  kakao: '/stand-in/kakao',
  apple: '/stand-in/apple',
  /** These two take the request record, as the app gives it to the payment kit, as JSON in the query's `data`. */
  certification: '/stand-in/certification',
  payment: '/stand-in/payment',
} as const

export type StandInParty = keyof typeof standInPages

export type StandInMessage =
  | { party: 'kakao'; accessToken: string; email: string }
  /** `email` comes with the first sign-in only. */
  | { party: 'apple'; userId: string; email?: string; identityToken: string; authorizationCode: string }
  /** The member closed the sign-in page. */
  | { party: 'kakao' | 'apple'; canceled: true }
  /** The record for the payment kit's callback: `success` ("true" or "false"), `imp_uid`, `merchant_uid`, `error_msg`. */
  | { party: 'certification' | 'payment'; answer: Record<string, string> }

/**
 * GET with the query `userId`: {`state`}, which is "AUTHORIZED" for a user who signed in on the stand-in page before,
 * else "NOT_FOUND".
 */
export const appleCredentialStatePath = '/stand-in/apple/credential-state'

/**
 * A frame stands in for the phone's web view. The platform puts this line first into every page that it serves to one:
 * the app hears of a new document before any other script in it runs.
 */
export const documentAnnouncement = "<script>frameElement?.dispatchEvent(new Event('document'))</script>"
