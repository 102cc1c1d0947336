/*
 * Tells members when the fortune is renewed, how often they may take part and what it pays;
 * visitors see nothing.
 */
import { StyleSheet, View } from 'react-native'
import { H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useDynamicOperationConstant } from '@/Store/Constants/dynamicOperationConstant'

interface Props {
  loggedIn: boolean
}

export const OperationDailyContentGuideSection = ({ loggedIn }: Props) => {
  // Taken from the operation constants, so the amount in the text follows the store and isn't
  // written down here. The hook must stay above the early return.
  const credit = useDynamicOperationConstant(state => state.DAILY_CONTENT_CREDIT)
  if (!loggedIn) return null
  return (
    <View style={styles.guide}>
      {[
        '1일 1톨바네는 매일 오전 7시에 갱신됩니다.',
        '매일 1회 참여 가능합니다.',
        `참여 시 ${credit}크레딧이 지급됩니다.`,
      ].map(line => (
        <H3 key={line} style={styles.line}>{`•  ${line}`}</H3>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  guide: { gap: moderateScale(6), padding: moderateScale(16), borderRadius: 12, backgroundColor: '#F7F8FA' },
  line: { color: themeColors().grey.mild },
})
