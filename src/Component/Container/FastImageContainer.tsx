import { Image, type ImageStyle } from 'expo-image'
import { useState } from 'react'
import { type StyleProp, StyleSheet } from 'react-native'

interface Props {
  /** A picture's address, or one of the app's own pictures. */
  source: { uri?: string } | number
  style?: StyleProp<ImageStyle>
  /** Takes the width from the picture's proportions and the given height. */
  fitOnHeight?: boolean
  /** "contain" shows all of the picture in a box that it doesn't fill. */
  contentFit?: 'cover' | 'contain'
  onLoadEnd?: () => void
}

/** The app's picture. Without a width it spans its container; a length that isn't given follows the picture's proportions. */
export const FastImageContainer = ({
  source,
  style,
  fitOnHeight = false,
  contentFit = 'cover',
  onLoadEnd,
}: Props) => {
  const picture = typeof source === 'number' ? source : source.uri
  const [loaded, setLoaded] = useState<{ picture?: string | number; aspectRatio: number }>()
  const { width, height } = StyleSheet.flatten(style) ?? {}

  const fillsBox = height !== undefined && !fitOnHeight
  const aspectRatio = loaded?.picture === picture ? loaded?.aspectRatio : undefined
  return (
    <Image
      source={source}
      recyclingKey={picture?.toString()}
      contentFit={contentFit}
      style={[
        // A picture without any extent would never load on a phone.
        { minWidth: 1, minHeight: 1 },
        width === undefined && !fitOnHeight && { width: '100%' },
        !fillsBox && aspectRatio !== undefined && { aspectRatio },
        style,
      ]}
      onLoad={({ source: { width, height } }) => {
        // Each size asks for a copy of its own, whose rounded proportions would ask for another size.
        if (aspectRatio || !(width > 0 && height > 0)) return
        setLoaded({ picture, aspectRatio: width / height })
      }}
      onLoadEnd={onLoadEnd}
    />
  )
}
