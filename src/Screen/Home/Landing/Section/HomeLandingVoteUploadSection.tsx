/*
 * Shows up to three randomly picked hot votes in a card, with a button to write a new one. The
 * pick is made once when the card mounts and then kept in state, so redraws don't reshuffle it.
 * The section gives the card a key made of the sorted vote ids, and a change in that set mounts a
 * new card with a new pick. Each row opens its vote, and the button leads to the upload screen or
 * the login page.
 */
import { useState } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { SectionContainer } from '@/Component/Container'
import { CaretSymbolV2 } from '@/Component/Symbol'
import { shadowStyles } from '@/Component/Theme/globalStyles'
import { H2, H4 } from '@/Component/Theme/PlainText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { getShuffledArray } from '@/Helper/shuffle'
import { HOME_LANDING_LOGS } from '@/Model/logs/home'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { HotVotePicture } from '@/Resource/HotVotePicture'
import { useDynamicVoteConstant } from '@/Store/Constants/dynamicVoteConstant'
import { saveActionLog } from '@/Store/eventLogging'
import { useUserStore } from '@/Store/Member/userStore'
import { getParticipatableVoteCategories } from '@/Store/Vote/voteEligibility'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { HomeLandingIconTitle } from '../HomeLandingIconTitle'

const { grey, purple } = themeColors()

/**
 * An upper limit: with fewer suitable votes the card has fewer rows, and with none it has no rows.
 */
const PICKED_VOTES = 3

/** Some hot votes by chance, and the invitation to write one. */
export const HomeLandingVoteUploadSection = () => {
  const navigation = useAppNavigation()
  // A ballot or a comment changes the votes, but not which ones stand there.
  const hotVoteIds = useVoteStore(state =>
    state.hotVotes
      .map(({ _id }) => _id)
      .sort()
      .join(),
  )
  // Logged before the login is looked at, so presses by guests count too.
  const upload = () => {
    saveActionLog(HOME_LANDING_LOGS.vote.goto_vote_upload)
    navigation.navigate(useUserStore.getState().isLoggedIn() ? 'VoteUploadScreen' : 'AuthLandingScreen')
  }
  return (
    <SectionContainer>
      <HomeLandingIconTitle
        Icon={<HotVotePicture size={24} />}
        title="오늘의 핫투표"
        style={styles.heading}
      />
      <HotVotes key={hotVoteIds} />
      <RadiusButtonV3
        text="핫투표 도전하기"
        color="PURPLE"
        variant="SOLID"
        onPress={upload}
        style={styles.button}
      />
    </SectionContainer>
  )
}

/**
 * Reads the stores through getState because it runs as a state initializer, where hooks can't be
 * called. The result is a snapshot: a title or category name that changes later doesn't reach a
 * card that is already mounted.
 */
const pickHotVotes = () => {
  const { participatableVoteCategoryValues } = getParticipatableVoteCategories()
  const { getVoteCategoryName } = useDynamicVoteConstant.getState()
  const votes = useVoteStore
    .getState()
    .hotVotes.filter(({ category }) => participatableVoteCategoryValues.includes(category))
  // Shuffling comes before slicing, so chance decides which votes appear and not just their order.
  // Of 5 suitable votes any 3 may come up; sliced first, it would be the same 3 each time.
  return getShuffledArray(votes)
    .slice(0, PICKED_VOTES)
    .map(({ _id, category, title }) => ({ voteId: _id, tag: getVoteCategoryName(category), question: title }))
}

const HotVotes = () => {
  const navigation = useAppNavigation()
  // The function is passed, not called, so it runs on the first render only. The parent's key
  // decides when there is a new first render: ids b,a and a,b both give "a,b" and keep the pick,
  // while an added c gives "a,b,c" and draws again.
  const [votes] = useState(pickHotVotes)
  return (
    <View style={[styles.card, shadowStyles.default]}>
      {votes.map(({ voteId, tag, question }, index) => {
        // The logged index is the row's place in the pick, from 0 to 2, and not its place among
        // the hot votes.
        const open = () => {
          saveActionLog(HOME_LANDING_LOGS.vote.goto_hot_vote_detail({ index: `${index}` }))
          navigation.navigate('VoteDetailScreen', { voteId })
        }
        return (
          <TouchableOpacity key={voteId} role="link" onPress={open} style={styles.row}>
            <View style={styles.texts}>
              <H4 style={styles.tag}>{`#${tag}`}</H4>
              <H2 style={styles.question}>{question}</H2>
            </View>
            <CaretSymbolV2 size={24} color="#D2D6E1" />
          </TouchableOpacity>
        )
      })}
    </View>
  )
}

/**
 * The texts take all the width that is left, so a long question wraps and the caret stays at the
 * right edge.
 */
const styles = StyleSheet.create({
  heading: { marginBottom: 16 },
  card: { borderRadius: 16, backgroundColor: grey.white },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 14,
    paddingLeft: 16,
    paddingRight: 10,
  },
  texts: { flex: 1, gap: 2 },
  tag: { ...font.semibold, color: purple.main },
  question: { lineHeight: moderateScale(20), color: '#37373E' },
  button: { minHeight: 48, marginTop: 16 },
})
