/*
 * Looks up the label of a project type in the dynamic constants and draws it as a small chip or as
 * bare text.
 */
import { StyleSheet, Text } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'

interface Props {
  /** A value of the constant `PROJECT_TYPES`. */
  type: string
  /**
   * Pales the text alone; the ground stays unless `plain` is set too.
   */
  closed?: boolean
  /** Without the grey ground. */
  plain?: boolean
}

/** Names a project's type. */
export const ResearchTypeChip = ({ type, closed = false, plain = false }: Props) => {
  // `buttonText` is read straight from the result, so the lookup has to yield an info for the
  // given `type`.
  const text = useDynamicResearchConstant(state => state.getResearchTypeInfo(type).buttonText)
  return <Text style={[styles.text, !plain && styles.chip, closed && styles.closedText]}>{text}</Text>
}

const { grey } = themeColors()
/**
 * `overflow: 'hidden'` makes the ground of a `Text` follow the rounded corners on iOS.
 */
const styles = StyleSheet.create({
  chip: {
    paddingVertical: moderateScale(3),
    paddingHorizontal: moderateScale(7),
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: '#E8E8E8',
  },
  text: { ...font.medium, fontSize: moderateScale(12), color: grey.deep },
  closedText: { color: grey.icon },
})
