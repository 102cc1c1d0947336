/*
 * Lets the sender type how many credits go to the chosen account. The amount passes through the
 * store's `setCreditInput`, which strips whatever isn't a digit, and comes back as `creditInput`.
 * While the store is sending, the field is told so.
 */
import { StyleSheet, View } from 'react-native'
import { H1 } from '@/Component/Theme/StyledText'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { AmountField } from '@/Segment/CreditSend/AmountField'
import { SendTitle, Strong } from '@/Segment/CreditSend/SendTitle'
import { useCreditSendScreenState, useCreditSendScreenStore } from '../creditSendScreenStore'

export const PartnerCreditSendCreditPage = () => {
  // `||` rather than `??`, so an empty nickname also becomes '회원', as does a missing account.
  const nickname = useCreditSendScreenState(state => state.targetAccount?.nickname || '회원')
  const creditInput = useCreditSendScreenState(state => state.creditInput)
  const sending = useCreditSendScreenState(state => state.loading)
  const { setCreditInput } = useCreditSendScreenStore().getState()
  return (
    <View style={styles.page}>
      <SendTitle>
        {`${nickname} 님에게,\n`}
        <Strong>몇 크레딧ⓒ</Strong>
        {' 을 보내시겠어요?'}
      </SendTitle>
      <AmountField
        value={creditInput}
        onChange={setCreditInput}
        sending={sending}
        Unit={<H1 style={styles.unit}>ⓒ</H1>}
        unitText="C"
        hintColor="BLUE"
      />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { gap: moderateScale(24), paddingHorizontal: 24 },
  unit: { ...font.bold },
})
