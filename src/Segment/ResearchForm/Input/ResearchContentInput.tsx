/*
 * Draws the required introduction of a project as a header over a tall multiline box, whose text
 * is held by the form around it.
 */
import { StyleSheet, View } from 'react-native'
import { BorderedTextInput } from '@/Component/Input'
import { moderateScale } from '@/Helper/scale'
import type { InputProps } from '../formProps'
import { ResearchInputHeader } from '../ResearchInputHeader'
import { fieldStyles } from './fieldStyles'

interface Props extends InputProps {
  content: string
  setContent: (content: string) => void
}

/**
 * Each edit goes untrimmed through `setContent` and returns as `content`, so even a single space
 * makes the box active.
 */
export const ResearchContentInput = ({ content, setContent, style }: Props) => (
  <View style={style}>
    <ResearchInputHeader text="프로젝트 소개" required />
    <BorderedTextInput
      active={content !== ''}
      style={[fieldStyles.field, styles.box]}
      props={{
        accessibilityLabel: '프로젝트 소개',
        placeholder:
          '참여하시는 분들께 프로젝트를 설명해주세요.\n친절하게 설명할 수록 참여도가 높아지는 경향이 있습니다.',
        maxLength: 800,
        multiline: true,
        value: content,
        onChangeText: setContent,
      }}
    />
  </View>
)

/**
 * Android centres multiline text in its box unless `textAlignVertical` puts it at the top.
 */
const styles = StyleSheet.create({
  box: { height: moderateScale(180), lineHeight: moderateScale(20), textAlignVertical: 'top' },
})
