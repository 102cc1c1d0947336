/*
 * Asks whether a project collects personal data and, once that is ticked, for the contact of the
 * person who handles it. Both answers are held by the form around it, and this input keeps no
 * state. The tick decides whether the contact field exists at all, and an empty contact brings up
 * the reminder beneath it. When locked, the checkbox ignores presses, the field can't be edited
 * and both take a greyed look.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { CheckBox } from '@/Component/Choice'
import { BorderedTextInput } from '@/Component/Input'
import { TextInputSubText } from '@/Component/Text'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import type { InputProps } from '../formProps'
import { lockedLook } from '../lockedLook'
import { ResearchInputHeader } from '../ResearchInputHeader'
import { fieldStyles } from './fieldStyles'

interface Props extends InputProps {
  editable?: boolean
  /**
   * Stored as typed: neither its form nor its length is checked here, and the reminder goes away
   * with the first character.
   */
  contact: string
  setContact: (contact: string) => void
  collectPersonalInfo: boolean
  /**
   * Unticking calls nothing but this setter. The contact field disappears, but `setContact` isn't
   * called, so clearing the text is up to the form.
   */
  setCollectPersonalInfo: (collect: boolean) => void
}

/** The earlier question about personal data: yes or no, and whom to ask. */
export const ResearchPersonalInfoProcessorContactInput = ({
  editable = true,
  contact,
  setContact,
  collectPersonalInfo,
  setCollectPersonalInfo,
  style,
}: Props) => (
  <View style={style}>
    <ResearchInputHeader text="개인정보 수집 여부" />
    <TouchableOpacity
      role="checkbox"
      aria-checked={collectPersonalInfo}
      activeOpacity={1}
      disabled={!editable}
      onPress={() => setCollectPersonalInfo(!collectPersonalInfo)}
      style={styles.question}
    >
      <Text style={styles.text}>{'경품 추첨, 후속 인터뷰 참여자 모집 등으로\n개인정보를 수집하시나요?'}</Text>
      <CheckBox checked={collectPersonalInfo} backgroundColor={editable ? undefined : '#bbbbbb'} />
    </TouchableOpacity>
    {collectPersonalInfo && (
      <>
        <BorderedTextInput
          active={contact !== ''}
          style={[fieldStyles.field, !editable && lockedLook]}
          props={{
            accessibilityLabel: '개인정보 처리 담당자 연락처',
            placeholder: 'Ex. 010-1234-5678/ contact@tolvane.example',
            editable,
            value: contact,
            onChangeText: setContact,
          }}
        />
        <TextInputSubText
          visible={contact === ''}
          text="*개인정보 처리 담당자 연락처 (이메일 혹은 전화번호) 를 입력해주세요"
        />
      </>
    )}
  </View>
)

/**
 * `flexShrink` lets the question wrap within the row; without it, a long line could push the
 * checkbox out at the right.
 */
const styles = StyleSheet.create({
  question: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: moderateScale(12),
    marginTop: moderateScale(10),
  },
  text: {
    flexShrink: 1,
    ...font.regular,
    fontSize: moderateScale(13),
    lineHeight: moderateScale(19),
    color: themeColors().grey.mild,
  },
})
