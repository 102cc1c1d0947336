import { type ReactElement, useEffect, useEffectEvent, useRef } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { BannerCarouselPage } from '@/Component/Banner'
import { themeColors } from '@/Component/Theme/theme'
import type { VoteCardLogNames } from '@/Component/Vote'
import { moderateScale } from '@/Helper/scale'
import { VOTE_LOGS } from '@/Model/logs/vote'
import { useAppNavigation } from '@/Navigation/navigation'
import type { ScrollableList } from '@/Navigation/topView'
import { VoteFeed } from '../../VoteFeed'
import { VoteFeedRow } from '../../VoteFeedRow'
import { type FeedItem, isBanner } from '../assembleFeed'
import { useCommunityLandingScreenStore } from '../communityLandingScreenStore'

interface Props {
  listRef: (list: ScrollableList | null) => (() => void) | undefined
  items: FeedItem[]
  Header: ReactElement
  logNames: VoteCardLogNames
  /** How many votes have arrived; `items` may leave some out. */
  loaded: number
  noMore: boolean
  getOlder: () => void
}

const getKind = (item: FeedItem) => {
  if (isBanner(item)) return 'banner'
  return item.isAdvertisement ? 'advertisement' : 'vote'
}

/** What both feeds of the community tab have in common. */
export const LandingVoteFeed = ({ items, logNames, loaded, noMore, getOlder, ...list }: Props) => {
  const navigation = useAppNavigation()
  const refreshing = useCommunityLandingScreenStore(state => state.refreshing)
  const gettingOlder = useCommunityLandingScreenStore(state => state.gettingOlder)
  const { refreshVotes } = useCommunityLandingScreenStore.getState()

  // An empty list is at its end without saying so.
  const end = useRef({ shown: 0, loaded: -1 })
  const onEndReached = () => {
    if (gettingOlder || noMore) return
    end.current = { shown: items.length, loaded }
    getOlder()
  }
  // A page may hold nothing that this member is offered: the end then asks on, but repeats no failed request.
  const askOn = useEffectEvent(() => {
    if (items.length === end.current.shown && loaded !== end.current.loaded) onEndReached()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page that has arrived is a reason to look
  useEffect(() => askOn(), [loaded, gettingOlder])

  return (
    <VoteFeed<FeedItem>
      {...list}
      items={items}
      renderItem={({ item }) =>
        isBanner(item) ? (
          <View style={styles.banner}>
            <BannerCarouselPage
              banner={item}
              navigation={navigation}
              aspectRatio={3}
              firebaseLogEventName={VOTE_LOGS.landing.click_ad_banner}
            />
          </View>
        ) : (
          <VoteFeedRow vote={item} navigation={navigation} logNames={logNames} />
        )
      }
      keyExtractor={(item, index) => `${index}-${item._id}`}
      getItemType={getKind}
      Empty={
        <Text style={styles.empty}>
          {refreshing || gettingOlder ? '투표를 불러오고 있습니다..' : '아직 게시글이 없어요.'}
        </Text>
      }
      spinnerColor={themeColors().purple.main}
      refreshing={refreshing}
      onRefresh={refreshVotes}
      gettingOlder={gettingOlder}
      onEndReached={onEndReached}
    />
  )
}

const styles = StyleSheet.create({
  banner: { paddingVertical: moderateScale(12), paddingHorizontal: moderateScale(16) },
  empty: { fontFamily: 'Pretendard-Regular', fontSize: moderateScale(14), color: themeColors().grey.mild },
})
