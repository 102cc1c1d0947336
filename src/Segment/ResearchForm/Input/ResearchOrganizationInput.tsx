/*
 * Draws the required field for the person in charge or their affiliation, with its text held by
 * the form around it.
 */
import { View } from 'react-native'
import { BorderedTextInput } from '@/Component/Input'
import type { InputProps } from '../formProps'
import { lockedLook } from '../lockedLook'
import { ResearchInputHeader } from '../ResearchInputHeader'
import { fieldStyles } from './fieldStyles'

interface Props extends InputProps {
  editable?: boolean
  organization: string
  setOrganization: (organization: string) => void
}

/**
 * Locking takes two steps: `editable` stops the typing, and `lockedLook` changes only the
 * appearance. It stands last in the style list, so its values win over those of the field.
 */
export const ResearchOrganizationInput = ({
  editable = true,
  organization,
  setOrganization,
  style,
}: Props) => (
  <View style={style}>
    <ResearchInputHeader text="담당자 정보/소속" required />
    <BorderedTextInput
      active={organization !== ''}
      style={[fieldStyles.field, !editable && lockedLook]}
      props={{
        accessibilityLabel: '담당자 정보/소속',
        placeholder: '예시) (주)Velmark 컴퍼니 (기업) / 톨바네 대학교 / 개인',
        maxLength: 60,
        editable,
        value: organization,
        onChangeText: setOrganization,
      }}
    />
  </View>
)
