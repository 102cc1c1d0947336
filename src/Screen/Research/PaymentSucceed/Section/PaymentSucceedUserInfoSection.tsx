/*
 * Shows the user's nickname and email in a bordered box on the payment-success screen. Both come
 * from the user store and go through the local Row helper, which sets label and value side by
 * side. The shared look is taken from succeedStyles.
 */
import { StyleSheet, Text, View } from 'react-native'
import { moderateScale } from '@/Helper/scale'
import { useUserStore } from '@/Store/Member/userStore'
import { succeedStyles } from './succeedStyles'

export const PaymentSucceedUserInfoSection = () => {
  const nickname = useUserStore(state => state.user.nickname)
  const email = useUserStore(state => state.user.email)
  return (
    <View style={succeedStyles.box}>
      <Text role="heading" style={succeedStyles.title}>
        톨바너 정보
      </Text>
      <View style={succeedStyles.rule} />
      <Row label="닉네임" value={nickname} />
      <Row label="이메일" value={email} />
    </View>
  )
}

const Row = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.row}>
    <Text style={[succeedStyles.label, styles.label]}>{label}</Text>
    <Text style={succeedStyles.value}>{value}</Text>
  </View>
)

/**
 * The label's fixed share of the width lines both values up in one column.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: moderateScale(8) },
  label: { width: '20%' },
})
