/*
 * The receipt after credit was given, with the receiver, the amount and the movement on the
 * sender's side.
 */
import { StyleSheet, View } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { RewardBoxPicture } from '@/Resource/RewardBoxPicture'
import { SendReceipt } from '@/Segment/CreditSend/SendReceipt'
import { useMypageCreditSendState } from '../mypageCreditSendStore'

export const MypageCreditSendCompletePage = () => {
  // Name, email and amount are read from the store again, so they must not be cleared before this
  // page is left.
  const { name } = useMypageCreditSendState(state => state.receiver)
  const { email, creditAmount } = useMypageCreditSendState(state => state.input)
  return (
    <SendReceipt
      Picture={
        <View style={styles.circle}>
          <RewardBoxPicture size={56} />
        </View>
      }
      name={name}
      amount={`${creditAmount} 크레딧`}
      done=" 선물하기 완료"
      receiver={`${name} 님\n${email}`}
      movement={`- ${creditAmount} C`}
    />
  )
}

/**
 * The radius is half of the 100 by 100 box, which makes it a circle.
 */
const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 100,
    height: 100,
    borderRadius: 50,
    backgroundColor: themeColors().purple.mild,
  },
})
