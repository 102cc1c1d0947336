// biome-ignore lint/style/noRestrictedImports: plain words that the app and its platform agree on
import { appleCredentialStatePath } from '@/Model/standIns'
import type { AppleSignIn } from './contract'
import { signInWith } from './standIn'

export const appleSignIn: AppleSignIn = {
  isSupported: () => true,
  signIn: () => signInWith('apple'),
  credentialState: async userId => {
    const answer = await fetch(`${appleCredentialStatePath}?userId=${encodeURIComponent(userId)}`)
    const { state } = await answer.json()
    return state
  },
}
