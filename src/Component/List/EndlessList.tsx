import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list'
import { type ReactElement, type Ref, useEffect, useEffectEvent, useRef, useState } from 'react'
import {
  ActivityIndicator,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  StyleSheet,
  Text,
  View,
} from 'react-native'
import { EmptyGuide } from '@/Component/Container/EmptyGuide'
import { themeColors } from '@/Component/Theme/theme'
import type { Pages } from '@/Helper/pages'
import { moderateScale } from '@/Helper/scale'
import { useIsStillOnTop } from '@/Navigation/useIsOnTop'
import { font } from '@/Resource/font'
import { CardOutlines } from './CardOutlines'
import { ListRow } from './ListRow'
import type { ListMotion } from './listMotion'
import { PullToRefresh } from './PullToRefresh'
import { noteScroll } from './stillness'

const { grey, purple } = themeColors()

interface Props<Row>
  extends Pick<
    FlashListProps<Row>,
    | 'renderItem'
    | 'keyExtractor'
    | 'getItemType'
    | 'ItemSeparatorComponent'
    | 'contentContainerStyle'
    | 'extraData'
    | 'stickyHeaderIndices'
    | 'keyboardShouldPersistTaps'
  > {
  listRef?: Ref<FlashListRef<Row>>
  /** The pages behind the list, as `createPages` keeps them. */
  pages: Pages<unknown>
  /** What is drawn of them: a filter may leave some out, and other rows may stand between. */
  rows: Row[]
  /** Loads the first page anew: by a pull, and by "다시 시도". */
  onRefresh: () => void
  onOlder?: () => void
  /** Somebody came to the end once more, though nothing older is left. */
  onEnd?: () => void
  /** How near the end the next page is asked for, in lengths of the visible list. */
  nearEnd?: number
  Header?: ReactElement | null
  Footer?: ReactElement | null
  /** In place of rows, each with a simple one of its own: while the first page loads, when it failed, when there is nothing. */
  Loading?: ReactElement | null
  Failed?: ReactElement | null
  Empty?: ReactElement | null
  emptyText?: string
  spinnerColor?: string
  /** For a list that doesn't reload by a pull. */
  withoutPull?: boolean
  /** For what floats over the list. */
  motion?: ListMotion
}

/** After a page that didn't come, scrolling asks again, but not at every step. */
const ASK_AGAIN_AFTER = 1000

const nothing = { loaded: 0, shown: 0 }

/** Asks for older pages: each once, and none is forgotten because the list was busy when its end came. */
const useOlderPages = ({
  pages,
  shown,
  onOlder,
}: {
  pages: Pages<unknown>
  shown: number
  onOlder?: () => void
}) => {
  const busy = pages.loading || pages.gettingOlder
  const loaded = pages.items.length
  const hasOlder = Boolean(onOlder) && !pages.noMore && loaded > 0
  /** How much was there when an older page was last asked for. */
  const [before, setBefore] = useState(nothing)
  const isAsked = loaded === before.loaded
  const last = useRef({ at: 0, missed: false })

  const ask = () => {
    if (!hasOlder) return
    if (busy) {
      last.current.missed = true
      return
    }
    last.current = { at: Date.now(), missed: false }
    setBefore({ loaded, shown })
    onOlder?.()
  }

  const askOn = useEffectEvent(() => {
    // Whatever comes behind a new first page is to be asked for anew.
    if (pages.loading) return setBefore(nothing)
    if (busy) return
    // One that failed isn't asked for again by itself.
    if (isAsked) return
    // A page may hold nothing that is drawn.
    const showsNothingNew = shown === 0 || (loaded > before.loaded && shown <= before.shown)
    if (last.current.missed || showsNothingNew) ask()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page that has arrived is a reason to look, and an empty list
  useEffect(() => askOn(), [busy, pages.loading, loaded, shown === 0])

  const askAgain = () => {
    if (!busy && Date.now() - last.current.at > ASK_AGAIN_AFTER) ask()
  }
  return {
    ask,
    askAgain,
    /** The next page was asked for and didn't come. */
    isLost: hasOlder && !busy && isAsked,
    /** A list that shows nothing is about to ask for the next page. */
    isAboutToAsk: hasOlder && !isAsked,
  }
}

/** A list without an end: pull for what is new, scroll for what is older. */
export const EndlessList = <Row,>({
  listRef,
  pages,
  rows,
  onRefresh,
  onOlder,
  onEnd,
  nearEnd = 0.5,
  Header,
  Footer,
  Loading = <CardOutlines />,
  Failed = <ListFailed onRetry={onRefresh} />,
  emptyText = '아직 아무것도 없어요.',
  Empty = <EmptyGuide title={emptyText} />,
  spinnerColor = purple.main,
  withoutPull = false,
  motion,
  contentContainerStyle,
  ...list
}: Props<Row>) => {
  const isStillOnTop = useIsStillOnTop()
  const { ask, askAgain, isLost, isAboutToAsk } = useOlderPages({ pages, shown: rows.length, onOlder })

  const getPlaceholder = () => {
    if (pages.loading || pages.gettingOlder || isAboutToAsk) return Loading
    if (pages.failed) return Failed
    // The first page, which shows nothing, would only come again.
    return isLost ? <ListFailed onRetry={ask} /> : Empty
  }
  const inPlaceOfRows = getPlaceholder()

  // Changed rows bring the end near without anybody having scrolled, perhaps below another screen, and so does a page
  // that failed, which waits for a hand.
  const reachEnd = () => {
    if (!pages.noMore && !isLost) ask()
    if (pages.noMore && isStillOnTop()) onEnd?.()
  }

  // The list that it followed before may have ended far down.
  useEffect(() => motion?.follow({ offset: 0, height: 0 }), [motion])
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    noteScroll()
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent
    motion?.follow({ offset: contentOffset.y, height: layoutMeasurement.height })
    const left = contentSize.height - contentOffset.y - layoutMeasurement.height
    if (left < nearEnd * layoutMeasurement.height) askAgain()
  }

  return (
    <View style={styles.ground}>
      <FlashList
        {...list}
        ref={listRef}
        data={rows}
        CellRendererComponent={ListRow}
        ListHeaderComponent={Header}
        ListEmptyComponent={inPlaceOfRows && <View style={styles.empty}>{inPlaceOfRows}</View>}
        ListFooterComponent={
          <>
            {pages.gettingOlder && rows.length > 0 && (
              <ActivityIndicator size="large" color={spinnerColor} style={styles.spinner} />
            )}
            {isLost && rows.length > 0 && (
              <Pressable role="button" onPress={ask} style={styles.askAgain}>
                <Text style={styles.askAgainText}>다시 시도</Text>
              </Pressable>
            )}
            {Footer}
          </>
        }
        onScroll={onScroll}
        onEndReached={reachEnd}
        onEndReachedThreshold={nearEnd}
        // What comes on top shall be seen.
        maintainVisibleContentPosition={{ disabled: true }}
        refreshControl={
          withoutPull ? undefined : (
            <PullToRefresh refreshing={pages.loading && rows.length > 0} onRefresh={onRefresh} />
          )
        }
        showsVerticalScrollIndicator={false}
        contentContainerStyle={StyleSheet.flatten([styles.content, contentContainerStyle])}
      />
    </View>
  )
}

/** Says that a list didn't come, and asks for it again. */
export const ListFailed = ({ onRetry }: { onRetry: () => void }) => (
  <EmptyGuide
    title="불러오지 못했어요"
    text="인터넷 연결을 확인하고 다시 시도해 주세요."
    button={{ text: '다시 시도', onPress: onRetry }}
  />
)

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: grey.white },
  content: { flexGrow: 1 },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: moderateScale(24) },
  spinner: { marginVertical: moderateScale(16) },
  askAgain: { alignItems: 'center', justifyContent: 'center', minHeight: moderateScale(68) },
  askAgainText: {
    ...font.medium,
    fontSize: moderateScale(13),
    color: grey.mild,
    textDecorationLine: 'underline',
  },
})
