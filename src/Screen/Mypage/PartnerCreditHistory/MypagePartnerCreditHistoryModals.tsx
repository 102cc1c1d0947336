/*
 * Holds the two modals for paying partner credit in and taking it out. Both are thin shells around
 * one common form and differ in texts, visibility flag, log event and the action they call. What
 * is typed goes straight into the screen's store, and the action is then called on that same
 * store, so the form passes no values upwards.
 */
import { StyleSheet, View } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import { BlackTextInput, growing, NewLinedTextInput } from '@/Component/Input'
import { BlackBackgroundModal, ModalContentContainer } from '@/Component/Modal'
import { H1 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { MYPAGE_LOGS } from '@/Model/logs/mypage'
import { font } from '@/Resource/font'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import {
  useMypagePartnerCreditHistoryScreenState,
  useMypagePartnerCreditHistoryScreenStore,
} from './mypagePartnerCreditHistoryScreenStore'

const logs = MYPAGE_LOGS.partner_credit_history_list

export const MypagePartnerCreditHistoryDepositModal = () => {
  // Only functions are taken here, without a subscription; the visibility below goes through a
  // selector because it must redraw the modal.
  const { setDepositModalVisible, depositPartnerCredit } =
    useMypagePartnerCreditHistoryScreenStore().getState()
  return (
    <MypagePartnerCreditHistoryCommonModal
      title="크레딧을 얼마나 입금할까요?"
      visible={useMypagePartnerCreditHistoryScreenState(state => state.depositModalVisible)}
      setVisible={setDepositModalVisible}
      buttonText="입금하기"
      onPress={() => {
        makeFirebaseLogEvent(logs.click_partner_credit_deposit_btn)
        // Called without arguments, since setCredit and setReason have already put the amount and
        // the reason into this store as they were typed.
        depositPartnerCredit()
      }}
    />
  )
}

export const MypagePartnerCreditHistoryWithdrawModal = () => {
  const { setWithdrawModalVisible, withdrawPartnerCredit } =
    useMypagePartnerCreditHistoryScreenStore().getState()
  return (
    <MypagePartnerCreditHistoryCommonModal
      title="크레딧을 얼마나 출금할까요?"
      visible={useMypagePartnerCreditHistoryScreenState(state => state.withdrawModalVisible)}
      setVisible={setWithdrawModalVisible}
      buttonText="출금하기"
      onPress={() => {
        // The press is logged before the withdrawal starts, so the log counts attempts, whatever
        // comes of them.
        makeFirebaseLogEvent(logs.click_partner_credit_withdraw_btn)
        withdrawPartnerCredit()
      }}
    />
  )
}

interface Props {
  /**
   * Serves twice, as the heading and as the name given to the modal.
   */
  title: string
  visible: boolean
  /**
   * Handed to the modal itself, so that it can change its own visibility; the form below never
   * calls it.
   */
  setVisible: (visible: boolean) => void
  buttonText: string
  onPress: () => void
}

/** Asks for an amount and a reason. */
const MypagePartnerCreditHistoryCommonModal = ({
  title,
  visible,
  setVisible,
  buttonText,
  onPress,
}: Props) => {
  // Text and not a number, as the input needs. A 5 typed ahead of a standing 0 would give '50', so
  // '0' is drawn as an empty field with the placeholder in its place, and the same key gives '5'.
  // Both modals read this one field and the one for the reason, so they share what has been typed.
  const credit = useMypagePartnerCreditHistoryScreenState(state => state.credit)
  const reason = useMypagePartnerCreditHistoryScreenState(state => state.reason)
  // While this is true both inputs are locked, so the amount and reason can't be edited under a
  // running request. The card and the button are told of it as well.
  const loading = useMypagePartnerCreditHistoryScreenState(state => state.loading)
  const { setCredit, setReason } = useMypagePartnerCreditHistoryScreenStore().getState()
  return (
    <BlackBackgroundModal name={title} modalVisible={visible} setModalVisible={setVisible}>
      <ModalContentContainer sending={loading} style={styles.card}>
        <H1 role="heading" style={styles.title}>
          {title}
        </H1>
        <View>
          <NewLinedTextInput
            active
            activeBorderColor={blue.main}
            style={[styles.field, styles.amount]}
            props={{
              accessibilityLabel: '크레딧',
              placeholder: '0',
              placeholderTextColor: blue.text,
              keyboardType: 'number-pad',
              editable: !loading,
              // The caret would stand before a 0, and what is typed there would count ten times.
              value: credit === '0' ? '' : credit,
              onChangeText: setCredit,
            }}
          />
          <H1 style={styles.unit}>C</H1>
        </View>
        <BlackTextInput
          accessibilityLabel="사유"
          placeholder="사유 입력란"
          placeholderTextColor={grey.mild}
          multiline
          editable={!loading}
          value={reason}
          onChangeText={setReason}
          {...growing}
          style={[styles.field, growing.style, styles.reason]}
        />
        <RadiusButtonNew text={buttonText} loading={loading} onPress={onPress} />
      </ModalContentContainer>
    </BlackBackgroundModal>
  )
}

const { blue, grey } = themeColors()
/**
 * The unit C lies over the amount field at its right edge. The amount's right padding of 28 keeps
 * the digits from running under it, and pointerEvents 'none' lets a tap on the C through to the
 * input. For the reason field, its own style comes last in the list, so its maxHeight holds over
 * whatever growing.style sets.
 */
const styles = StyleSheet.create({
  card: { gap: moderateScale(16), paddingVertical: moderateScale(24) },
  title: { ...font.bold },
  field: { minHeight: 44, ...font.medium, fontSize: 20, textAlign: 'right' },
  amount: { paddingRight: moderateScale(28), fontStyle: 'normal', color: blue.text },
  // A longer one scrolls, and the button stays on the screen.
  reason: { maxHeight: moderateScale(112) },
  unit: {
    position: 'absolute',
    right: moderateScale(4),
    bottom: 10,
    ...font.bold,
    fontSize: 20,
    color: blue.text,
    pointerEvents: 'none',
  },
})
