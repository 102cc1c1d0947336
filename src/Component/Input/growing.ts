import type { TextInputProps } from 'react-native'

/** For a field of several lines that is as high as its text. Phones do that by themselves. */
export const growing: Pick<TextInputProps, 'numberOfLines' | 'style'> = {}
