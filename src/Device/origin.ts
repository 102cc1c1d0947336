import { NativeModules } from 'react-native'

/** In development the phone reaches the local platform where its script came from. */
const script: string | undefined = __DEV__ ? NativeModules.SourceCode?.getConstants?.().scriptURL : undefined

export const developmentOrigin = script?.match(/^https?:\/\/[^/]+/)?.[0]
