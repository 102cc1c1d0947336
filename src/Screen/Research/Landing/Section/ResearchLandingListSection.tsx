/*
 * Renders the scrolling list of the tab: the banner, the filter row, then projects and
 * advertisements, with the empty panel as footer. The rows come ready from useProjectListData,
 * while `pages` describes the loaded source behind them and how its paging stands. That source is
 * the chosen type's own pages or, without a type, the open and finished projects of the shared
 * research store. Pulling down and reaching the end call the landing store, which decides what is
 * loaded.
 */
import { StyleSheet, View } from 'react-native'
import { EndlessList } from '@/Component/List'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { PROJECT_LOGS } from '@/Model/logs/project'
import type { Research } from '@/Model/research'
import { useAppNavigation } from '@/Navigation/navigation'
import { PincruxAdvertisementFeedItem } from '@/Segment/Research/PincruxAdvertisementFeedItem'
import { ResearchFeedItem } from '@/Segment/Research/ResearchFeedItem'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useResearchStore } from '@/Store/Research/researchStore'
import { isAdvertisement, type ProjectRow } from '../assembleProjectList'
import {
  isOutsideType,
  useResearchLandingContext,
  useResearchLandingStore,
} from '../ResearchLandingScreenProvider'
import { useResearchLandingScreenStore } from '../researchLandingScreenStore'
import { useProjectListData } from '../useProjectListData'
import { ResearchLandingBannerSection } from './ResearchLandingBannerSection'
import { ResearchLandingEmptyPanel } from './ResearchLandingEmptyPanel'
import { ResearchLandingHeaderSection } from './ResearchLandingHeaderSection'

/**
 * The filter row is at index 0 in whatever useProjectListData returns, and advertisements are
 * mixed in at place 1 at the earliest. Anything put before it would become the sticky row instead.
 */
const stickyRows = [0]

/** The gateway, the payment order and the finished wizard leave: going back must not lead into them. */
const afterExtension = { pop: 3, navigateAction: 'GO_TO_RESEARCH' } as const

/**
 * The place is part of the key, so a project that stands twice, say as welcome project and in its
 * usual order, still gets two keys: id 'a' at places 1 and 4 gives 'a1' and 'a4'. A row that moves
 * therefore changes its key.
 */
const getKey = (row: ProjectRow, place: number) => (row === 'STICKY_HEADER' ? row : `${row._id}${place}`)
/**
 * Separates the three layouts, so that a cell of one kind need not be reused for another.
 */
const getKind = (row: ProjectRow) => {
  if (row === 'STICKY_HEADER') return 'filter'
  return isAdvertisement(row) ? 'advertisement' : 'project'
}

export const ResearchLandingListSection = () => {
  const navigation = useAppNavigation()
  const { rows, isEmpty } = useProjectListData()
  const store = useResearchLandingStore()
  // The actions are made once with the store and stay the same, so they are taken without a
  // subscription.
  const { getRecentResearches, loadMoreResearches } = store.getState()
  const type = useResearchLandingContext(state => state.selectedProjectType)
  const typeProjects = useResearchLandingContext(state => state.selectedTypeProjects)
  const refreshing = useResearchLandingContext(state => state.refreshing)
  const gettingFinished = useResearchLandingContext(state => state.gettingOlder)
  const researches = useResearchStore(state => state.researches)
  const finishedResearches = useResearchStore(state => state.finishedResearches)
  const noMoreFinished = useResearchStore(state => state.noMoreOlderResearches)
  // The same condition under which loadMoreResearches would return without loading. The two must
  // agree, or the list would offer older pages that never come.
  const hasPages = useResearchLandingContext(
    state => !state.showParticipatable && !isOutsideType(state.selectedProjectType),
  )

  // The payment props travel with the project, so that the screens opened from here know how to
  // return.
  const extend = (research: Research) => {
    makeFirebaseLogEvent(PROJECT_LOGS.landing.extend_research)
    navigation.navigate('ResearchExtendScreen', { research, onSucceedPaymentProps: afterExtension })
  }

  // After the checks for the text and for an advertisement only a Research is left, which the last
  // branch relies on for its type.
  const renderItem = ({ item: row }: { item: ProjectRow }) => {
    if (row === 'STICKY_HEADER') return <ResearchLandingHeaderSection />
    if (isAdvertisement(row))
      return <PincruxAdvertisementFeedItem navigation={navigation} pincruxAdvertisement={row} />
    return (
      <ResearchFeedItem
        navigation={navigation}
        research={row}
        firebaseLogNameOnGotoProjectDetail={PROJECT_LOGS.landing.goto_proj_detail}
        onPressExtend={() => extend(row)}
      />
    )
  }

  // These are the same two objects that the floating buttons use: their button to the top reaches
  // this list through the bound ref.
  const { researchListRef, researchListMotion } = useResearchLandingScreenStore.getState()
  // `rows` and `pages.items` differ on purpose: rows are filtered, sorted and mixed with
  // advertisements, while items are what has been loaded. A failed type is not passed on as
  // `failed`, because the empty panel in the footer shows it together with a retry.
  return (
    <EndlessList
      listRef={researchListRef.bind}
      motion={researchListMotion}
      pages={{
        // The finished ones follow also where nothing else runs.
        items: type ? typeProjects.items : ['STICKY_HEADER', ...researches, ...finishedResearches],
        // A type's first page too: what was asked for behind the former type's list counts no more.
        loading: refreshing || (type !== undefined && typeProjects.loading),
        failed: false,
        gettingOlder: type ? typeProjects.gettingOlder : gettingFinished,
        noMore: type ? typeProjects.noMore : noMoreFinished,
      }}
      rows={rows}
      renderItem={renderItem}
      keyExtractor={getKey}
      getItemType={getKind}
      stickyHeaderIndices={stickyRows}
      onRefresh={getRecentResearches}
      onOlder={hasPages ? loadMoreResearches : undefined}
      onEnd={hasPages ? loadMoreResearches : undefined}
      nearEnd={1}
      Header={<ResearchLandingBannerSection />}
      Footer={isEmpty ? <ResearchLandingEmptyPanel /> : null}
      ItemSeparatorComponent={Rule}
      spinnerColor={themeColors().blue.main}
      contentContainerStyle={styles.content}
    />
  )
}

/**
 * Declared outside the section so that it stays the same component between renders; made inside,
 * each render would mount the separators anew.
 */
const Rule = () => <View style={styles.rule} />

const styles = StyleSheet.create({
  // The floating buttons cover nothing of the last card.
  content: { paddingBottom: moderateScale(60) },
  rule: { borderBottomWidth: 2, borderBottomColor: '#EDF5FD' },
})
