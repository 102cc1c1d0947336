/*
 * Draws a project as one of three rows, picked from its `confirmed` and `paid` flags. Each variant
 * hands the props on to `ResearchMypageListRow`, which owns the layout and the press, and adds its
 * own thumbnail and right end. Just the last variant reads stores, to learn whether the viewer
 * took part and whether the project is still open to them.
 */
import { StyleSheet, Text, View } from 'react-native'
import { ResearchThumbnailIcon } from '@/Component/Icon'
import { QuillSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { didDatePassed } from '@/Helper/serviceDay'
import { font } from '@/Resource/font'
import { useResearchStore } from '@/Store/Research/researchStore'
import { useReading } from '@/Store/useReading'
import { ResearchDday } from './ResearchDday'
import { type ResearchMypageListItemProps, ResearchMypageListRow } from './ResearchMypageListRow'

/** One line of a list of projects: how far the author's own has come, or how long it runs. */
export const ResearchMypageListItem = (props: ResearchMypageListItemProps) => {
  // `confirmed` is asked first, so an unconfirmed project shows the dashed row even if `paid` is
  // set. The choice falls between components, which lets the last one call hooks without a
  // condition around them.
  if (!props.research.confirmed) return <ResearchMypageListItemBeforeConfirm {...props} />
  if (props.research.paid) return <ResearchMypageListItemAvailable {...props} />
  return <ResearchMypageListItemBeforePaid {...props} />
}

const ResearchMypageListItemBeforeConfirm = (props: ResearchMypageListItemProps) => (
  <ResearchMypageListRow
    {...props}
    rowStyle={styles.dashed}
    Thumbnail={
      <View style={styles.circle}>
        <QuillSymbol size={moderateScale(20)} color={blue.main} />
      </View>
    }
  >
    <Text style={styles.rightText}>검수 중</Text>
  </ResearchMypageListRow>
)

/**
 * `fullCircle` adds just the ground, so `circle` has to stay in the list for the size and the
 * centring.
 */
const ResearchMypageListItemBeforePaid = (props: ResearchMypageListItemProps) => (
  <ResearchMypageListRow
    {...props}
    Thumbnail={
      <View style={[styles.circle, styles.fullCircle]}>
        <QuillSymbol size={moderateScale(20)} color={grey.white} />
      </View>
    }
  >
    <Text style={styles.rightText}>검수 완료</Text>
  </ResearchMypageListRow>
)

const ResearchMypageListItemAvailable = (props: ResearchMypageListItemProps) => {
  const { _id, closed, deadline } = props.research
  const participated = useResearchStore(state => state.isParticipatedResearch(_id))
  // One reason is enough to grey the row out: a project that is open until next week is still
  // unavailable to somebody who has taken part.
  const available = useReading(() => !participated && !closed && !didDatePassed(deadline))
  return (
    <ResearchMypageListRow
      {...props}
      rowStyle={!available && styles.unavailable}
      titleStyle={available && styles.availableTitle}
      Thumbnail={<ResearchThumbnailIcon available={available} />}
    >
      <ResearchDday deadline={deadline} closed={closed} participated={participated} useUnderline={false} />
    </ResearchMypageListRow>
  )
}

/**
 * Declared below the components that use it, which works because they read it when they render,
 * after the module has been evaluated.
 */
const { blue, grey } = themeColors()
const styles = StyleSheet.create({
  dashed: { borderStyle: 'dashed' },
  unavailable: { borderColor: '#C4C4C4' },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: moderateScale(38),
    height: moderateScale(38),
    borderWidth: 1.2,
    borderColor: blue.main,
    borderRadius: 100,
  },
  fullCircle: { backgroundColor: blue.main },
  availableTitle: { color: grey.deep },
  rightText: { ...font.medium, fontSize: moderateScale(12), color: grey.mild },
})
