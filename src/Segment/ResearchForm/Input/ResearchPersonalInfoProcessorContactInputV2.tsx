/*
 * Asks in steps whether a project collects sensitive personal data, for which purposes, and what
 * participants are told about it. The switch opens the purposes, and a ticked purpose opens four
 * statements to fill in. A free project gets a shorter path: it is offered the prize draw alone
 * and no statements. The answers come in as props and go back through their setters, while the
 * upload method is read from the registration's store. `editable` is handed down to each part, so
 * the whole section locks together.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { CheckBox } from '@/Component/Choice'
import { SectionContainer } from '@/Component/Container'
import { BorderedTextInput } from '@/Component/Input'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useResearchUploadScreenStore } from '@/Store/Research/researchUploadScreenStore'
import { lockedLook } from '../lockedLook'
import { SwitchHeader } from '../ResearchInputHeader'

interface Props {
  editable?: boolean
  /**
   * The master switch. Turning it off hides everything below but calls no other setter, so the
   * purposes and statements keep their values unless the form clears them.
   */
  usePersonalInfoPurpose: boolean
  setUsePersonalInfoPurpose: (use: boolean) => void
  usePersonalInfoPurposeForPrizeDraw: boolean
  setUsePersonalInfoPurposeForPrizeDraw: (use: boolean) => void
  /**
   * Can stay true while its checkbox is hidden, since a change to a free project doesn't reset it
   * here.
   */
  usePersonalInfoPurposeForElsePurpose: boolean
  setUsePersonalInfoPurposeForElsePurpose: (use: boolean) => void
  personalInfoProcessorCollectPurpose: string
  setPersonalInfoProcessorCollectPurpose: (text: string) => void
  personalInfoProcessorCollectItems: string
  setPersonalInfoProcessorCollectItems: (text: string) => void
  /**
   * Belongs together with `setPersonalInfoProcessorRetentionAndUsagePeriod` below, although the
   * two names differ.
   */
  personalInfoProcessorUsagePeriod: string
  setPersonalInfoProcessorRetentionAndUsagePeriod: (text: string) => void
  personalInfoProcessorContact: string
  setPersonalInfoProcessorContact: (text: string) => void
}

/** Whether a project collects sensitive personal data, and if so what participants must know about it. */
export const ResearchPersonalInfoProcessorContactInputV2 = ({ editable = true, ...props }: Props) => {
  // The registration decides, also where another form shows the question.
  const isFree = useResearchUploadScreenStore(
    ({ researchUploadInput }) => researchUploadInput.uploadMethod === 'ZERO_REWARD',
  )
  // The three flags that decide what is shown are taken out by name; the texts and setters are
  // read from `props` where they are needed.
  const { usePersonalInfoPurpose, usePersonalInfoPurposeForPrizeDraw, usePersonalInfoPurposeForElsePurpose } =
    props
  // One purpose is enough to open the statements. With the switch on and only the second purpose
  // ticked, a paid project shows all four; with neither ticked, it shows none. For a free project
  // the result has no effect, as `isFree` keeps the statements away in any case.
  const hasPurpose = usePersonalInfoPurposeForPrizeDraw || usePersonalInfoPurposeForElsePurpose

  return (
    <SectionContainer fullPage>
      <SwitchHeader
        text="민감한 개인정보를 수집하시나요?"
        required
        checked={usePersonalInfoPurpose}
        disabled={!editable}
        onPress={() => props.setUsePersonalInfoPurpose(!usePersonalInfoPurpose)}
      />
      {usePersonalInfoPurpose && (
        <View style={styles.purposes}>
          <Purpose
            text="경품 추첨 목적"
            checked={usePersonalInfoPurposeForPrizeDraw}
            setChecked={props.setUsePersonalInfoPurposeForPrizeDraw}
            editable={editable}
          />
          {!isFree && (
            <Purpose
              text="그 외 (후속 인터뷰 등)"
              checked={usePersonalInfoPurposeForElsePurpose}
              setChecked={props.setUsePersonalInfoPurposeForElsePurpose}
              editable={editable}
            />
          )}
        </View>
      )}
      {usePersonalInfoPurpose && hasPurpose && !isFree && (
        <View style={styles.statements}>
          <Statement
            name="수집 목적"
            placeholder="수집 목적"
            maxLength={200}
            value={props.personalInfoProcessorCollectPurpose}
            setValue={props.setPersonalInfoProcessorCollectPurpose}
            editable={editable}
          />
          <Statement
            name="수집 항목"
            placeholder="성명, 연락처 등"
            value={props.personalInfoProcessorCollectItems}
            setValue={props.setPersonalInfoProcessorCollectItems}
            editable={editable}
          />
          <Statement
            name="보유 및 이용 기간"
            placeholder="경품 지급 후 N일간"
            value={props.personalInfoProcessorUsagePeriod}
            setValue={props.setPersonalInfoProcessorRetentionAndUsagePeriod}
            editable={editable}
          />
          <Statement
            name="담당자 연락처"
            placeholder="010-1234-5678"
            value={props.personalInfoProcessorContact}
            setValue={props.setPersonalInfoProcessorContact}
            editable={editable}
          />
        </View>
      )}
    </SectionContainer>
  )
}

/**
 * `editable` is required here and in `StatementProps`, so a part can't be added to the section
 * without deciding how it locks.
 */
interface PurposeProps {
  text: string
  checked: boolean
  setChecked: (checked: boolean) => void
  editable: boolean
}

/**
 * The whole row takes the press, and `CheckBox` gets no handler and only shows the state. When
 * locked, the row is disabled and faded; otherwise the undefined colour leaves the box to its own
 * default.
 */
const Purpose = ({ text, checked, setChecked, editable }: PurposeProps) => (
  <TouchableOpacity
    role="checkbox"
    aria-checked={checked}
    activeOpacity={0.8}
    disabled={!editable}
    onPress={() => setChecked(!checked)}
    style={[styles.purpose, !editable && styles.locked]}
  >
    <CheckBox checked={checked} backgroundColor={editable ? undefined : '#bbbbbb'} />
    <Text style={styles.purposeText}>{text}</Text>
  </TouchableOpacity>
)

interface StatementProps {
  name: string
  placeholder: string
  /**
   * 20 characters unless given; only the purpose of collection asks for more, with 200.
   */
  maxLength?: number
  value: string
  setValue: (value: string) => void
  editable: boolean
}

/**
 * The bullet belongs to the visible name alone. The screen reader's label is the plain name, which
 * ties the field to the text beside it.
 */
const Statement = ({ name, placeholder, maxLength = 20, value, setValue, editable }: StatementProps) => (
  <View style={styles.statement}>
    <Text style={styles.name}>{`• ${name}`}</Text>
    <BorderedTextInput
      style={[styles.field, !editable && lockedLook]}
      props={{
        accessibilityLabel: name,
        placeholder,
        maxLength,
        editable,
        value,
        onChangeText: setValue,
      }}
    />
  </View>
)

const { grey } = themeColors()
/**
 * In a statement, the name and the field share the row 2 to 3, so the fields line up whatever the
 * length of the names. `minWidth: 0` lets a field shrink to its share even when its content is
 * wider.
 */
const styles = StyleSheet.create({
  purposes: { marginTop: moderateScale(8) },
  purpose: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(10),
    minHeight: moderateScale(40),
  },
  purposeText: { ...font.medium, fontSize: moderateScale(14), color: grey.main },
  locked: { opacity: 0.6 },
  statements: { gap: moderateScale(10), marginTop: moderateScale(10) },
  statement: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(8) },
  name: { flex: 2, ...font.regular, fontSize: moderateScale(13), color: grey.mild },
  field: { flex: 3, minWidth: 0 },
})
