/*
 * Draws a list of the member's projects that loads older ones at its end. It holds no records
 * itself: the caller passes the rows, the loading state and the functions that fetch, and this
 * component hands them to EndlessList with a separator between the rows. Pulling to refresh is
 * turned off.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { EmptyGuide } from '@/Component/Container'
import { EndlessList } from '@/Component/List'
import { themeColors } from '@/Component/Theme/theme'
import type { Pages } from '@/Helper/pages'
import type { Research } from '@/Model/research'
import { useAppNavigation } from '@/Navigation/navigation'
import { ResearchFeedItem } from '@/Segment/Research/ResearchFeedItem'
import { OwnListFailed } from '../OwnListFailed'

interface Props {
  researches: Research[]
  /**
   * May name just the flags that the caller knows; the rest come from the defaults below.
   */
  state: Partial<Pages<Research>>
  getMore: () => void
  /** Asks for the first page again. */
  onRetry?: () => void
  /**
   * Serves twice: for a list that stayed empty, and above the spinner while loading.
   */
  emptyText: string
  logName: string
  /** For the member's own projects. */
  onPressPayForUpload?: (research: Research) => void
  /**
   * If left out, the item gets undefined and not a function that does nothing. If given, it is
   * wrapped so that the item needn't pass the research.
   */
  onPressExtend?: (research: Research) => void
}

/** Projects of the member, one below the other. */
export const ActivityResearchList = ({
  researches,
  state,
  getMore,
  onRetry = getMore,
  emptyText,
  logName,
  onPressPayForUpload,
  onPressExtend,
}: Props) => {
  const navigation = useAppNavigation()
  // The state is spread over these, so { loading: true } changes loading and leaves the other
  // values. A key that is present but undefined would still replace its default.
  const pages = { items: researches, loading: false, failed: false, gettingOlder: false, noMore: false }
  return (
    <EndlessList
      pages={{ ...pages, ...state }}
      rows={researches}
      keyExtractor={({ _id }) => _id}
      renderItem={({ item: research }) => (
        <ResearchFeedItem
          research={research}
          navigation={navigation}
          minimized
          firebaseLogNameOnGotoProjectDetail={logName}
          onPressPayForUpload={onPressPayForUpload && (() => onPressPayForUpload(research))}
          onPressExtend={onPressExtend && (() => onPressExtend(research))}
        />
      )}
      ItemSeparatorComponent={Separator}
      withoutPull
      onRefresh={onRetry}
      onOlder={getMore}
      spinnerColor={blue.main}
      emptyText={emptyText}
      Failed={<OwnListFailed onRetry={onRetry} />}
      Loading={
        <View>
          <EmptyGuide title={emptyText} />
          <ActivityIndicator size="large" color={blue.main} />
        </View>
      }
    />
  )
}

const Separator = () => <View style={styles.separator} />

const { grey, blue } = themeColors()
const styles = StyleSheet.create({ separator: { height: 6, backgroundColor: grey.inactive } })
