import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { RadiusButtonV2 } from '@/Component/Button'
import { RadioButtonGroup } from '@/Component/Choice'
import { LinedTextInput } from '@/Component/Input'
import { ModalContentContainer } from '@/Component/Modal'
import { CloseCross } from '@/Component/Modal/CloseCross'
import { H1, H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { strong } from '../buttonLooks'
import { useVoteDetailContext } from '../VoteDetailProvider'

interface Props {
  /** Behind the last one stand the member's own words. */
  reasons: string[]
  selectedReasonIndexes: number[]
  onSelectReason: (index: number) => void
  longestWords: number
  reporting: boolean
  reportingText: string
  onConfirm: (ownWords: string) => void
}

/** Asks why something is reported. */
export const ReportCard = ({
  reasons,
  selectedReasonIndexes,
  onSelectReason,
  longestWords,
  reporting,
  reportingText,
  onConfirm,
}: Props) => {
  const { setModalVisible } = useVoteDetailContext()
  const [ownWords, setOwnWords] = useState('')
  return (
    <ModalContentContainer style={styles.card}>
      <View style={styles.header}>
        <H1 role="heading" style={styles.title}>
          신고하기
        </H1>
        <CloseCross onPress={() => setModalVisible(false)} />
      </View>
      <ScrollView style={styles.scroll} keyboardShouldPersistTaps="handled">
        <H2 style={styles.question}>어떤 이유로 신고하시나요?</H2>
        <RadioButtonGroup
          options={reasons}
          selectedOptionIndexes={selectedReasonIndexes}
          onPress={onSelectReason}
        />
        <LinedTextInput
          style={styles.ownWords}
          props={{
            value: ownWords,
            onChangeText: setOwnWords,
            editable: selectedReasonIndexes.includes(reasons.length - 1),
            maxLength: longestWords,
            placeholder: '기타 신고 사유를 입력해주세요',
            accessibilityLabel: '기타 신고 사유',
          }}
        />
      </ScrollView>
      <RadiusButtonV2
        color="PURPLE"
        priority="PRIMARY"
        text="확인"
        loadingText={reportingText}
        loading={reporting}
        onPress={() => onConfirm(ownWords)}
        {...strong}
      />
    </ModalContentContainer>
  )
}

const { grey } = themeColors()
const styles = StyleSheet.create({
  card: { maxHeight: '92%', paddingBottom: moderateScale(20) },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: -8,
    marginRight: -8,
  },
  title: { fontFamily: 'Pretendard-Bold', color: grey.black },
  scroll: { flexGrow: 0, flexShrink: 1, marginBottom: moderateScale(24) },
  question: { marginTop: moderateScale(4), marginBottom: moderateScale(20), color: grey.mild },
  ownWords: { marginTop: moderateScale(12), marginLeft: 24, fontSize: moderateScale(11) },
})
