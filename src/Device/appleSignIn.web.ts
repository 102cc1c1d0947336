/*
 * In the browser, `signInWith` does the sign-in, and the credential's state is fetched by user id,
 * encoded for the query.
 */
import type { AppleSignIn } from './contract'
import { signInWith } from './standIn'
import { appleCredentialStatePath } from './standIns'

export const appleSignIn: AppleSignIn = {
  isSupported: () => true,
  signIn: () => signInWith('apple'),
  credentialState: async userId => {
    const answer = await fetch(`${appleCredentialStatePath}?userId=${encodeURIComponent(userId)}`)
    const { state } = await answer.json()
    return state
  },
}
