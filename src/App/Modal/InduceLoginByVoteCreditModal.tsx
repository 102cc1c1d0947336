/*
 * Fills the shared login card with the coins and the credit for a daily vote. The amount comes
 * from the dynamic vote constants, so the text follows when they change. No callbacks are passed,
 * so neither button logs anything from here.
 */
import { StyleSheet, View } from 'react-native'
import { moderateScale } from '@/Helper/scale'
import { StackedCoinsPicture } from '@/Resource/StackedCoinsPicture'
import { useDynamicVoteConstant } from '@/Store/Constants/dynamicVoteConstant'
import { InduceLoginCard } from './InduceLoginCard'

/** After a visitor's first vote of the day: a member would have earned a credit. */
export const InduceLoginByVoteCreditModal = () => {
  const credit = useDynamicVoteConstant(state => state.DAILY_VOTE_PARTICIPATION_CREDIT)
  return (
    <InduceLoginCard
      Picture={
        <View style={styles.picture}>
          <StackedCoinsPicture height={moderateScale(88)} />
        </View>
      }
      title={'지금 바로 로그인하고\n크레딧 받아가세요!'}
      content={`${credit} 크레딧을 받을 수 있어요`}
    />
  )
}

/**
 * The coins are drawn at 88 in a box of 72 and aligned to its bottom, so the surplus of 16 reaches
 * upwards.
 */
const styles = StyleSheet.create({
  picture: { alignItems: 'center', justifyContent: 'flex-end', width: '56%', height: moderateScale(72) },
})
