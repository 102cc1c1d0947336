import { StyleSheet, Text, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { themeColors } from '@/Component/Theme/theme'
import { countVoters } from '@/Component/Vote/voteResult'
import { moderateScale } from '@/Helper/scale'
import type { Vote } from '@/Model/vote'
import { CategoryBotPicture } from '@/Resource/CategoryBotPicture'
import { font } from '@/Resource/font'

interface Props {
  vote: Vote
  onPressShow: () => void
}

/** In place of a trending vote of a kind that the member would rather not see. */
export const HiddenTrendingVotePreview = ({ vote, onPressShow }: Props) => (
  <View style={styles.box}>
    <View style={styles.row}>
      <CategoryBotPicture size={20} />
      <Text lineBreakStrategyIOS="hangul-word" style={styles.text}>
        톨바너 님이 보고 싶어하지 않을 유형의 콘텐츠예요
      </Text>
    </View>
    <Text style={styles.participants}>{`참여 ${countVoters(vote)}명`}</Text>
    <RadiusButtonV3 text="그래도 한 번 볼게요" onPress={onPressShow} />
  </View>
)

const styles = StyleSheet.create({
  box: {
    gap: moderateScale(10),
    padding: moderateScale(16),
    borderWidth: 1,
    borderColor: '#E4E7EE',
    borderRadius: 16,
  },
  row: { flexDirection: 'row', gap: moderateScale(8) },
  text: {
    flex: 1,
    ...font.medium,
    fontSize: moderateScale(14),
    lineHeight: moderateScale(20),
    color: themeColors().grey.deep,
  },
  participants: {
    ...font.regular,
    fontSize: moderateScale(13),
    color: themeColors().grey.mild,
  },
})
