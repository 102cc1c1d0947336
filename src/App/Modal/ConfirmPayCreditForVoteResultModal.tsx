/*
 * Asks for confirmation before credit is spent on a vote's result. The vote arrives through the
 * app modal's props; paying is handed to the vote store, and the card closes only when that
 * succeeds. When the card goes, its props are cleared from the store, unless they already belong
 * to a newer request.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import { ModalContentContainer } from '@/Component/Modal'
import { H1, H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useBusy } from '@/Helper/useBusy'
import { useIsShown } from '@/Helper/useIsShown'
import { font } from '@/Resource/font'
import { type AppModalProps, useAppStore } from '@/Store/appStore'
import { useDynamicVoteConstant } from '@/Store/Constants/dynamicVoteConstant'
import { useVoteStore } from '@/Store/Vote/voteStore'

type Given = AppModalProps['payCreditForVoteResult']

/** Once the card has gone: nobody shall pay for that vote by accident. Another modal's props are left alone. */
const forget = (own: Given) => {
  // Read at the moment of cleanup, not from a render, since the store may have moved on to another
  // modal by then.
  const { appModalVisible, appModalType, appModalProps, setAppModalProps } = useAppStore.getState()
  const isStillUp = appModalVisible && appModalType === 'CONFIRM_PAY_CREDIT_FOR_VOTE_RESULT'
  // The effect's cleanup also runs when new props replace the old ones under an open card, and
  // then nothing may be cleared. The identity check keeps props that were set for a later vote.
  if (isStillUp || appModalProps.payCreditForVoteResult !== own) return
  setAppModalProps({ ...appModalProps, payCreditForVoteResult: undefined })
}

/** For members who may not take part in a vote: they can buy its result. */
export const ConfirmPayCreditForVoteResultModal = () => {
  const given = useAppStore(state => state.appModalProps.payCreditForVoteResult)
  const credit = useDynamicVoteConstant(state => state.SHOW_VOTE_RESULT_CREDIT)
  const [paying, run] = useBusy()
  const isShown = useIsShown()
  const { setAppModalVisible } = useAppStore.getState()

  useEffect(() => {
    // Opened without a vote, the card hides the modal by itself; otherwise an empty modal would
    // stay up.
    if (!given) return setAppModalVisible(false)
    return () => forget(given)
  }, [given, setAppModalVisible])

  if (!given) return null
  const { vote } = given
  // The trailing space belongs to the title, so a vote without one leaves no gap in the sentence.
  const title = vote.title ? `[${vote.title}] ` : ''

  const pay = async () => {
    const paid = await useVoteStore.getState().payCreditAndRevealVoteResult(vote)
    // A failed payment leaves the card open for another try. The isShown check matters because the
    // card may have gone during the wait, and closing then could hide a different modal.
    if (paid && isShown()) setAppModalVisible(false)
  }

  return (
    <ModalContentContainer sending={paying} style={styles.card}>
      <H1 role="heading" style={styles.title}>
        투표 결과 조회
      </H1>
      <H2 style={styles.content}>
        {`투표에 참여할 수는 없지만 결과는 확인할 수 있어요!\n${credit}크레딧을 지불하고 ${title}투표 결과를 조회할까요?`}
      </H2>
      <View style={styles.buttons}>
        <RadiusButtonNew
          color="PURPLE"
          priority="SECONDARY"
          text="취소"
          disabled={paying}
          onPress={() => setAppModalVisible(false)}
          style={[styles.button, { flex: 2 }]}
        />
        <RadiusButtonNew
          color="PURPLE"
          priority="PRIMARY"
          text="확인하기"
          loading={paying}
          onPress={() => run(pay)}
          style={[styles.button, { flex: 5 }]}
        />
      </View>
    </ModalContentContainer>
  )
}

const { grey } = themeColors()
const styles = StyleSheet.create({
  card: { paddingBottom: moderateScale(20) },
  title: {
    marginBottom: moderateScale(16),
    ...font.bold,
    fontSize: moderateScale(16),
    color: grey.black,
  },
  content: { marginBottom: moderateScale(24), lineHeight: moderateScale(21), color: grey.deep },
  buttons: { flexDirection: 'row', gap: moderateScale(8) },
  button: { width: undefined, minHeight: moderateScale(48), paddingVertical: 0 },
})
