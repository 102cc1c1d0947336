/*
 * Lays out a pressable row: a thumbnail, then title and target, then whatever the caller puts at
 * the right end. Callers vary it through `rowStyle` and `titleStyle`, while list owners reach it
 * through `style` and `onPress`. A press runs the given handler or else opens the project's detail
 * screen.
 */
import type { ReactNode } from 'react'
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import type { Research } from '@/Model/research'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'

export interface ResearchMypageListItemProps {
  research: Research
  /** In place of the way to the project. */
  onPress?: () => void
  /**
   * Merged after the base and `rowStyle`, so it wins where they set the same property.
   */
  style?: StyleProp<ViewStyle>
}

interface Props extends ResearchMypageListItemProps {
  /**
   * May be `false`, which React Native skips; that allows `condition && style` at the call.
   */
  rowStyle?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  Thumbnail: ReactNode
  children: ReactNode
}

/** What the rows of every stage have in common. */
export const ResearchMypageListRow = ({
  research,
  onPress,
  style,
  rowStyle,
  titleStyle,
  Thumbnail,
  children,
}: Props) => {
  // Taken even when `onPress` replaces the navigation, since a hook has to run on each render.
  const { navigate } = useAppNavigation()
  const defaultOnPress = () => navigate('ResearchDetailScreen', { research })
  return (
    <TouchableOpacity
      role="link"
      activeOpacity={0.8}
      onPress={onPress ?? defaultOnPress}
      style={[styles.row, rowStyle, style]}
    >
      {Thumbnail}
      <View style={styles.texts}>
        <Text numberOfLines={2} lineBreakStrategyIOS="hangul-word" style={[styles.title, titleStyle]}>
          {research.displayingTitle || research.title}
        </Text>
        <Text numberOfLines={1} style={styles.target}>
          {research.target}
        </Text>
      </View>
      <View style={styles.right}>{children}</View>
    </TouchableOpacity>
  )
}

const { grey } = themeColors()
/**
 * `right` has a fixed width, so the titles of different rows wrap at the same place whatever
 * stands there. `minHeight` lets a row grow with a title of two lines.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: moderateScale(90),
    marginBottom: moderateScale(6),
    paddingVertical: moderateScale(6),
    paddingHorizontal: moderateScale(18),
    borderWidth: 1.5,
    borderColor: '#8BBFF5',
    borderRadius: 10,
  },
  texts: { flex: 1, gap: moderateScale(6), marginLeft: moderateScale(16) },
  title: { ...font.bold, fontSize: moderateScale(14), lineHeight: moderateScale(18), color: grey.mild },
  target: { ...font.regular, fontSize: moderateScale(12), color: grey.mild },
  right: { alignItems: 'flex-end', width: moderateScale(56) },
})
