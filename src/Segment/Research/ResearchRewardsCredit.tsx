/*
 * Shows the reward block, if there is one, beside the credit, which is drawn in either case. Once
 * the project is closed the reward text turns grey, and `CreditAmount` is told the same.
 */
import { StyleSheet, Text, View } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { toLocaleString } from '@/Helper/text'
import type { Research } from '@/Model/research'
import { font } from '@/Resource/font'
import { RewardBoxPicture } from '@/Resource/RewardBoxPicture'
import { CreditAmount } from './CreditAmount'

interface Props {
  research: Research
  closed: boolean
}

/** What a project gives: rewards for some or for all, and the credit of every participant. */
export const ResearchRewardsCredit = ({ research, closed }: Props) => {
  // The defaults stand in for missing fields: with neither set, the block is left out.
  // `rewardsForAll` outranks the number, so `rewardsNum` 5 together with `rewardsForAll` shows the
  // text for everyone and not the 5.
  const { rewardsNum = 0, rewardsForAll = false, credit } = research
  return (
    <View style={styles.row}>
      {(rewardsForAll || rewardsNum > 0) && (
        <View style={styles.block}>
          <RewardBoxPicture size={moderateScale(20)} forAll={rewardsForAll} />
          <Text style={[styles.text, closed && styles.closedText]}>
            {rewardsForAll ? '전원 보상' : `${toLocaleString(rewardsNum)}명`}
          </Text>
        </View>
      )}
      <CreditAmount credit={credit} closed={closed} />
    </View>
  )
}

const { blue, grey } = themeColors()
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: moderateScale(8) },
  block: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(4) },
  text: { ...font.bold, fontSize: moderateScale(14), color: blue.main },
  closedText: { color: grey.mild },
})
