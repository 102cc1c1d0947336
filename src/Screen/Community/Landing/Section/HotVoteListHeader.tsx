import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { VoteFeedItem } from '@/Component/Vote'
import { moderateScale } from '@/Helper/scale'
import { VOTE_LOGS } from '@/Model/logs/vote'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { HotVotePicture } from '@/Resource/HotVotePicture'
import { useDynamicVoteConstant } from '@/Store/Constants/dynamicVoteConstant'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { Rule } from '../../feedLook'
import { toLogNames } from '../../voteLogNames'
import { ADULT } from '../assembleFeed'
import { useTaste } from '../useTaste'
import { CommunityLandingCategoryRow } from './CommunityLandingCategoryRow'
import { HiddenTrendingVotePreview } from './HiddenTrendingVotePreview'

const logNames = toLogNames(VOTE_LOGS.landing.hot.trending)

/** The categories, and the vote that everybody talks about. */
export const HotVoteListHeader = () => {
  const navigation = useAppNavigation()
  const trendingVote = useVoteStore(state => state.trendingVote)
  const title = useDynamicVoteConstant(state => state.TRENDING_HOT_VOTE_TITLE)
  const { adult, deprioritizedCategories } = useTaste()
  const [shownAnyway, setShownAnyway] = useState(false)

  if (!adult && trendingVote?.category === ADULT) return null
  const hidden = trendingVote && deprioritizedCategories.includes(trendingVote.category) && !shownAnyway
  return (
    <>
      <CommunityLandingCategoryRow placement="HOT" style={styles.categories} />
      {trendingVote && (
        <>
          <View style={styles.title}>
            <HotVotePicture size={24} />
            <Text role="heading" style={styles.titleText}>
              {title}
            </Text>
          </View>
          <View style={styles.box}>
            {hidden ? (
              <HiddenTrendingVotePreview vote={trendingVote} onPressShow={() => setShownAnyway(true)} />
            ) : (
              <VoteFeedItem vote={trendingVote} navigation={navigation} {...logNames} style={styles.card} />
            )}
          </View>
          <Rule />
        </>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  categories: { marginBottom: moderateScale(6) },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(6),
    paddingHorizontal: moderateScale(16),
    paddingBottom: moderateScale(10),
  },
  titleText: {
    ...font.bold,
    fontSize: moderateScale(17),
    color: themeColors().red.warning,
  },
  box: {
    marginHorizontal: moderateScale(16),
    marginBottom: moderateScale(20),
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: '#F7F8FB',
  },
  card: {
    paddingHorizontal: moderateScale(16),
    paddingBottom: moderateScale(8),
  },
})
