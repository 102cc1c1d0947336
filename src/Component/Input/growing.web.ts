import type { TextInputProps } from 'react-native'

/** For a field of several lines that is as high as its text. Browsers want to be told. */
export const growing: Pick<TextInputProps, 'numberOfLines' | 'style'> = {
  numberOfLines: 1,
  style: { fieldSizing: 'content' } as TextInputProps['style'],
}
