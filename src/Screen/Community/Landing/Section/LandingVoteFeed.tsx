/*
 * Draws one list in which votes, advertisements and banners are mixed. The caller brings the
 * pages, rows, header, scroll motion and loader of older items, which go to EndlessList untouched;
 * how an item is drawn, keyed and classed is settled here, as are refreshing and the loading and
 * empty states. isBanner parts the items twice, once for drawing and once for their kind, and
 * leaves a plain vote for VoteFeedRow.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { BannerCarouselPage } from '@/Component/Banner'
import { CardOutlines, EndlessList } from '@/Component/List'
import type { VoteCardLogNames } from '@/Component/Vote'
import { moderateScale } from '@/Helper/scale'
import { VOTE_LOGS } from '@/Model/logs/vote'
import { useAppNavigation } from '@/Navigation/navigation'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { feedLook } from '../../feedLook'
import { VoteFeedRow } from '../../VoteFeedRow'
import { type FeedItem, isBanner } from '../assembleFeed'

type ListProps = ComponentProps<typeof EndlessList<FeedItem>>

/**
 * These are spread before the props written out in the JSX, so a prop picked here and also set
 * there would lose.
 */
interface Props extends Pick<ListProps, 'listRef' | 'motion' | 'pages' | 'rows' | 'Header' | 'onOlder'> {
  logNames: VoteCardLogNames
}

/**
 * The banner test has to come first: only after it is the item known to be a vote, with an
 * isAdvertisement to read.
 */
const getKind = (item: FeedItem) => {
  if (isBanner(item)) return 'banner'
  return item.isAdvertisement ? 'advertisement' : 'vote'
}

/** What both feeds of the community tab have in common. */
export const LandingVoteFeed = ({ logNames, ...list }: Props) => {
  const navigation = useAppNavigation()
  return (
    <EndlessList<FeedItem>
      {...feedLook}
      {...list}
      renderItem={({ item }) =>
        isBanner(item) ? (
          <View style={styles.banner}>
            <BannerCarouselPage
              banner={item}
              navigation={navigation}
              aspectRatio={3}
              firebaseLogEventName={VOTE_LOGS.landing.click_ad_banner}
              style={styles.wide}
            />
          </View>
        ) : (
          <VoteFeedRow vote={item} navigation={navigation} logNames={logNames} />
        )
      }
      keyExtractor={(item, index) => `${index}-${item._id}`}
      getItemType={getKind}
      onRefresh={useVoteStore.getState().refreshVotes}
      Loading={<CardOutlines text="투표를 불러오고 있습니다.." />}
      emptyText="아직 게시글이 없어요."
    />
  )
}

const styles = StyleSheet.create({
  banner: { paddingVertical: moderateScale(12), paddingHorizontal: moderateScale(16) },
  wide: { width: '100%' },
})
