/*
 * Draws one choice as a rounded button with a circle, which gets a tick when selected, and a line
 * put together from pieces of text. It keeps no state: the parent says whether it is selected and
 * hears the press.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { CheckSymbol } from '@/Component/Symbol/lineSymbols'
import { H1 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

const { purple, grey } = themeColors()

/**
 * The pieces join without anything between them, so each must carry its own spaces.
 */
interface Props {
  selected: boolean
  /** Those between two pairs of asterisks stand out. */
  texts: string[]
  onPress: () => void
}

export const ServiceValueRow = ({ selected, texts, onPress }: Props) => (
  <Pressable role="button" onPress={onPress} style={[styles.row, selected && styles.selectedRow]}>
    <View style={[styles.circle, selected && styles.selectedCircle]}>
      {selected && <CheckSymbol size={12} color={purple.main} />}
    </View>
    <H1 style={[styles.text, selected && styles.selectedText]}>
      {texts.map(text => {
        // Matches only a piece wrapped as a whole: "**소통**" gives "소통", while "하며 " gives
        // undefined and is drawn as it stands.
        const [, emphasis] = /^\*\*(.+)\*\*$/.exec(text) ?? []
        return emphasis ? (
          <H1 key={text} style={[styles.emphasis, selected && styles.selectedText]}>
            {emphasis}
          </H1>
        ) : (
          text
        )
      })}
    </H1>
  </Pressable>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: moderateScale(10),
    paddingVertical: moderateScale(20),
    paddingHorizontal: moderateScale(16),
    borderWidth: 1,
    borderColor: '#E3E3E3',
    borderRadius: 100,
  },
  selectedRow: { backgroundColor: purple.main },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 16,
    height: 16,
    marginRight: moderateScale(12),
    borderWidth: 1,
    borderColor: '#E3E3E3',
    borderRadius: 8,
  },
  selectedCircle: { borderWidth: 0, backgroundColor: grey.white },
  text: { flexShrink: 1, lineHeight: 20 },
  selectedText: { color: grey.white },
  emphasis: { ...font.bold, color: purple.main },
})
