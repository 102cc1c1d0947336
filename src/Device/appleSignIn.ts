/*
 * Signs a member in through Expo's Apple module and reshapes its answers for the contract.
 */
import {
  AppleAuthenticationCredentialState,
  AppleAuthenticationScope,
  getCredentialStateAsync,
  signInAsync,
} from 'expo-apple-authentication'
import { Platform } from 'react-native'
import type { AppleSignIn } from './contract'

export const appleSignIn: AppleSignIn = {
  isSupported: () => Platform.OS === 'ios',
  signIn: async () => {
    const { user, email, identityToken, authorizationCode } = await signInAsync({
      requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME],
    })
    // Expo types both as nullable, while the contract promises strings, so a sign-in lacking
    // either one fails here.
    if (!identityToken || !authorizationCode) throw new Error('Apple gave no token')
    // Apple shares the email only at the first authorization; later the null becomes undefined.
    return { userId: user, email: email ?? undefined, identityToken, authorizationCode }
  },
  credentialState: async userId => {
    switch (await getCredentialStateAsync(userId)) {
      case AppleAuthenticationCredentialState.AUTHORIZED:
        return 'AUTHORIZED'
      case AppleAuthenticationCredentialState.NOT_FOUND:
        return 'NOT_FOUND'
      case AppleAuthenticationCredentialState.TRANSFERRED:
        return 'TRANSFERRED'
      // REVOKED lands here, and so does a state with no case above.
      default:
        return 'REVOKED'
    }
  },
}
