import { Platform, View } from 'react-native'
import { KeyboardAvoidingContainer } from './KeyboardAvoidingContainer'

/** The ground of a screen with a form in a web view. Only an older Android's web view doesn't make room for the keyboard. */
export const FormGround = Platform.OS === 'android' ? KeyboardAvoidingContainer : View
