import { useRef, useState } from 'react'
import { type ScrollView, StyleSheet, View } from 'react-native'
import { axiosReportUser } from '@/Api/users'
import { RadiusButtonV2 } from '@/Component/Button'
import { RadioButtonGroup } from '@/Component/Choice'
import { LinedTextInput } from '@/Component/Input'
import { ModalContentContainer } from '@/Component/Modal'
import { CloseCross } from '@/Component/Modal/CloseCross'
import { H1, H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useBusy } from '@/Helper/useBusy'
import { useIsShown } from '@/Helper/useIsShown'
import { useAppStore } from '@/Store/appStore'
import { useDynamicUserConstant } from '@/Store/dynamicUserConstant'
import { ScrollingPart } from './ScrollingPart'

const LONGEST_REASON = 240

/** Tells the operators of a member who misbehaves. */
export const UserReportModal = () => {
  const reportUser = useAppStore(state => state.appModalProps.reportUser)
  const reasons = useDynamicUserConstant(state => state.USER_REPORT_OPTIONS)
  const [selectedOptionIndexes, setSelectedOptionIndexes] = useState<number[]>([])
  const [ownReason, setOwnReason] = useState('')
  const [reporting, run] = useBusy()
  const isShown = useIsShown()
  const scroll = useRef<ScrollView>(null)

  const { setAppModalVisible, setAppModalProps } = useAppStore.getState()
  const [selected] = selectedOptionIndexes
  const isOther = selected === reasons.length
  const reason = isOther ? ownReason : reasons[selected]

  const report = async () => {
    if (!reportUser || !(await axiosReportUser({ ...reportUser, reason })) || !isShown()) return
    setAppModalVisible(false)
    setAppModalProps({ reportUser: undefined })
  }

  return (
    <ModalContentContainer style={styles.card}>
      <View style={styles.header}>
        <H1 role="heading" style={styles.title}>
          신고하기
        </H1>
        <CloseCross onPress={() => setAppModalVisible(false)} />
      </View>
      <ScrollingPart
        ref={scroll}
        // The keyboard leaves a small phone little room: the field that it writes in stays in sight.
        onLayout={() => isOther && scroll.current?.scrollToEnd({ animated: false })}
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
      >
        <H2 style={styles.question}>어떤 이유로 신고하시나요?</H2>
        <RadioButtonGroup
          options={[...reasons, '기타']}
          selectedOptionIndexes={selectedOptionIndexes}
          onPress={index => setSelectedOptionIndexes([index])}
        />
        <LinedTextInput
          style={styles.ownReason}
          props={{
            value: ownReason,
            onChangeText: setOwnReason,
            editable: isOther,
            maxLength: LONGEST_REASON,
            placeholder: '기타 신고 사유를 입력해주세요',
            accessibilityLabel: '기타 신고 사유',
          }}
        />
      </ScrollingPart>
      <RadiusButtonV2
        color="PURPLE"
        priority="PRIMARY"
        text="신고하기"
        loadingText="신고하는 중"
        loading={reporting}
        disabled={!reason}
        onPress={() => run(report)}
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
  scroll: { marginBottom: moderateScale(24) },
  question: { marginTop: moderateScale(4), marginBottom: moderateScale(20), color: grey.mild },
  ownReason: { marginTop: moderateScale(12), marginLeft: moderateScale(24), fontSize: moderateScale(11) },
})
