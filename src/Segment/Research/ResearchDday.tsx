/*
 * Turns a project's deadline and the viewer's part in it into a text and a colour, and draws them
 * as a badge whose optional underline shares that colour.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { DetailText } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { didDatePassed, getRemainedDays } from '@/Helper/serviceDay'
import { useReading } from '@/Store/useReading'
import { getDeadlineText } from './deadlineText'

const { blue, grey, red } = themeColors()
/** So few days are a warning. */
const SOON = 4

interface Props {
  deadline?: string
  closed: boolean
  participated: boolean
  useUnderline?: boolean
  /**
   * Applied after the badge's colour, so a colour given here changes the text but not the
   * underline.
   */
  style?: StyleProp<TextStyle>
}

/**
 * The order decides: having taken part outranks the end of the project, and `closed` outranks a
 * deadline still to come.
 */
const getDday = ({ deadline, closed, participated }: Pick<Props, 'deadline' | 'closed' | 'participated'>) => {
  if (participated) return { text: '참여완료', color: grey.mild }
  if (closed || didDatePassed(deadline)) return { text: '마감', color: grey.mild }
  // Three days left are a warning, four are not. Without a deadline nothing is soon.
  const isSoon = deadline && getRemainedDays(deadline) < SOON
  return { text: getDeadlineText(deadline), color: isSoon ? red.warning : blue.main }
}

/** The days until a project ends, as a small badge. */
export const ResearchDday = ({ useUnderline = true, style, ...project }: Props) => {
  const { text, color } = useReading(() => getDday(project))
  return (
    <View style={useUnderline && [styles.underlined, { borderBottomColor: color }]}>
      <DetailText style={[{ color }, style]}>{text}</DetailText>
    </View>
  )
}

/**
 * `flex-start` keeps the underline as wide as the text.
 */
const styles = StyleSheet.create({
  underlined: { alignSelf: 'flex-start', paddingBottom: moderateScale(2), borderBottomWidth: 1.2 },
})
