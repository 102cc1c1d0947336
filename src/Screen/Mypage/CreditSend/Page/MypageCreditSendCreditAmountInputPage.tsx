/*
 * Asks how much credit the found receiver should get. The amount lives in the store as text, where
 * the bottom button and the confirmation read it too.
 */
import { StyleSheet, View } from 'react-native'
import { CreditSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { AmountField } from '@/Segment/CreditSend/AmountField'
import { SendTitle, Strong } from '@/Segment/CreditSend/SendTitle'
import { useMypageCreditSendState, useMypageCreditSendStore } from '../mypageCreditSendStore'

export const MypageCreditSendCreditAmountInputPage = () => {
  const name = useMypageCreditSendState(state => state.receiver.name)
  const creditAmount = useMypageCreditSendState(state => state.input.creditAmount)
  const sending = useMypageCreditSendState(state => state.inProgress)
  const { setInput } = useMypageCreditSendStore().getState()
  // The field counts as active once its text is a number other than 0: both an empty text and '0'
  // give 0, while '500' turns it on. The progress flag is passed on so that the field knows when a
  // sending runs.
  return (
    <View style={styles.page}>
      <SendTitle>
        {`${name} 님에게,\n`}
        <Strong>몇 크레딧</Strong>
        {' 을 보내시겠어요?'}
      </SendTitle>
      <AmountField
        value={creditAmount}
        onChange={text => setInput({ creditAmount: text })}
        active={Number(creditAmount) !== 0}
        sending={sending}
        Unit={<CreditSymbol size={20} color={themeColors().purple.main} />}
        unitText="크레딧"
        hintColor="PURPLE"
      />
    </View>
  )
}

const styles = StyleSheet.create({ page: { gap: moderateScale(24), paddingHorizontal: 24 } })
