/*
 * Puts a fixed upper part over a scrolling content, and a bottom part on top of the content's
 * lower edge. The bottom part reports its height after layout, and that height becomes the padding
 * at the content's end.
 */
import { type ReactNode, useState } from 'react'
import {
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { themeColors } from '@/Component/Theme/theme'

const { grey } = themeColors()

interface Props {
  UpperPart?: ReactNode
  PageContent?: ReactNode
  BottomPart?: ReactNode
  contentContainerStyle?: StyleProp<ViewStyle>
  bottomPartStyle?: StyleProp<ViewStyle>
  keyboardShouldPersistTaps?: ScrollViewProps['keyboardShouldPersistTaps']
}

/** A scrolling page whose end can always be scrolled clear of its bottom part. */
export const ScrollViewPage = ({
  UpperPart,
  PageContent,
  BottomPart,
  contentContainerStyle,
  bottomPartStyle,
  keyboardShouldPersistTaps = 'handled',
}: Props) => {
  // It is 0 until the first layout and keeps its last value when the bottom part goes away, which
  // is why the padding also asks whether there is one.
  const [bottomPartHeight, setBottomPartHeight] = useState(0)
  // A `paddingBottom` in `contentContainerStyle` comes later in the list and replaces the measured
  // one.
  return (
    <View style={styles.page}>
      {UpperPart}
      <ScrollView
        style={styles.scroll}
        contentContainerStyle={[{ paddingBottom: BottomPart ? bottomPartHeight : 0 }, contentContainerStyle]}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps={keyboardShouldPersistTaps}
      >
        {PageContent}
      </ScrollView>
      {BottomPart && (
        <View
          style={[styles.bottomPart, bottomPartStyle]}
          onLayout={event => setBottomPartHeight(event.nativeEvent.layout.height)}
        >
          {BottomPart}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, position: 'relative' },
  scroll: { backgroundColor: grey.white },
  bottomPart: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    paddingVertical: 16,
    backgroundColor: grey.white,
  },
})
