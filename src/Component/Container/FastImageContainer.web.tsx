import type { ImageStyle } from 'expo-image'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

interface Props {
  /** A picture's address, or one of the app's own pictures, which is a record with an address here. */
  source: { uri?: string } | number
  style?: StyleProp<ImageStyle>
  fitOnHeight?: boolean
  contentFit?: 'cover' | 'contain'
  onLoadEnd?: () => void
}

/** The browser's own picture: lists draw many of them, and it knows all that the app needs. */
export const FastImageContainer = ({
  source,
  style,
  fitOnHeight = false,
  contentFit = 'cover',
  onLoadEnd,
}: Props) => {
  const uri = typeof source === 'object' ? source.uri : undefined
  const { width, height } = StyleSheet.flatten(style) ?? {}
  const fillsBox = height !== undefined && !fitOnHeight
  return (
    <View
      style={[
        styles.frame,
        width === undefined && !fitOnHeight && styles.wide,
        style as StyleProp<ViewStyle>,
      ]}
    >
      {uri ? (
        // Another picture is another element: the last one never shows in its place.
        <img
          key={uri}
          src={uri}
          alt=""
          decoding="async"
          draggable={false}
          onLoad={onLoadEnd}
          onError={onLoadEnd}
          style={{
            objectFit: contentFit,
            ...(fillsBox ? shapes.fill : fitOnHeight ? shapes.fitOnHeight : shapes.fitOnWidth),
          }}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' }, wide: { width: '100%' } })

const shapes = {
  fill: { width: '100%', height: '100%' },
  fitOnHeight: { height: '100%', width: 'auto', alignSelf: 'flex-start' },
  fitOnWidth: { width: '100%', height: 'auto' },
} as const
