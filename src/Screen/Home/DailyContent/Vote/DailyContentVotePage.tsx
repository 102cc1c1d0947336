/*
 * Shows the vote of the day, with todayVote in the context as the one that is displayed. If
 * nothing has been answered today, the next open vote is put there; otherwise the answered one is
 * taken from the store or fetched. The member's choice stays in this page until it is cast, and
 * afterwards the recorded participation takes its place. OptionsPart and BottomPart work on the
 * same context and call back here to change the vote.
 */
import { useEffectEvent, useLayoutEffect, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { axiosGetVoteById } from '@/Api/votes'
import { EmptyGuide, ScrollViewPage, SectionContainer } from '@/Component/Container'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { showBlackToast } from '@/Helper/toast'
import { useIsShown } from '@/Helper/useIsShown'
import { BlankVote } from '@/Model/vote'
import { useReading } from '@/Store/useReading'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { useDailyContentContext } from '../DailyContentScreenProvider'
import { HomeDailyContentHeader } from '../HomeDailyContentHeader'
import { BottomPart } from './BottomPart'
import { findVoteOfToday } from './findVoteOfToday'
import { OptionsPart } from './OptionsPart'
import { VotInfoPart } from './VotInfoPart'

/** One vote a day: a new one to answer, or the one that the member has answered. */
export const DailyContentVotePage = () => {
  const { todayVote, setTodayVote, getNextVote } = useDailyContentContext()
  const participation = useReading(() => findVoteOfToday(useVoteStore.getState().voteParticipations))
  const isShown = useIsShown()
  // Positions in the options of the vote on display, so they must be cleared whenever another vote
  // takes its place.
  const [chosen, setChosen] = useState<number[]>([])
  const [voteLoading, setVoteLoading] = useState(false)
  // Stays false for the first render, before load has run, so that "no vote" isn't claimed too
  // early.
  const [started, setStarted] = useState(false)

  // Without another vote, the present one and the choice made in it stay.
  const refreshTodayVote = () => {
    const vote = getNextVote()
    if (!vote) return
    setChosen([])
    setTodayVote(vote)
  }

  // Unlike refreshTodayVote, this may not keep the present vote, so the blank one stands in when
  // no other is left.
  const leaveDeletedVote = () => {
    showBlackToast({ text1: '삭제된 투표입니다.' })
    setChosen([])
    setTodayVote(getNextVote() ?? BlankVote)
  }

  /** The vote that was answered; one that is kept counts only if it is that one. */
  const loadAnsweredVote = async (voteId?: string) => {
    if (!voteId) return
    const { todayFirstParticipatedVote, setTodayFirstParticipatedVote } = useVoteStore.getState()
    // The answered vote was fetched before; no request and no spinner are needed.
    if (todayFirstParticipatedVote?._id === voteId) return setTodayVote(todayFirstParticipatedVote)
    setVoteLoading(true)
    const vote = await axiosGetVoteById(voteId)
    // The member may have left during the request; then neither the store nor the context is
    // touched.
    if (!isShown()) return
    setVoteLoading(false)
    // The context keeps its former vote, hasVote stays false, and the page offers to try again.
    if (!vote || vote === 'DELETED') return
    setTodayFirstParticipatedVote(vote)
    setTodayVote(vote)
  }

  // As an effect event it sees the latest participation and todayVote without making them reasons
  // to run again. It is called from a layout effect, so the states it sets at once are in place
  // before the first paint.
  const load = useEffectEvent(() => {
    setStarted(true)
    // What an earlier page has left may be answered by now.
    if (!participation) setTodayVote(getNextVote() ?? BlankVote)
    else if (participation.voteId !== todayVote._id) loadAnsweredVote(participation.voteId)
  })
  // A vote cast on another screen is the day's vote, too.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another answered vote is a reason to load
  useLayoutEffect(() => load(), [participation?.voteId])

  // Once something has been answered, a different vote left in the context doesn't count. This
  // keeps it from being shown with the other vote's selected options while the right one is
  // loading.
  const hasVote = todayVote._id !== '' && (!participation || participation.voteId === todayVote._id)
  const getContent = () => {
    if (hasVote) {
      return (
        <SectionContainer style={styles.section}>
          <VotInfoPart />
          <OptionsPart
            selectedOptionIndexes={participation?.selectedOptionIndexes ?? chosen}
            setSelectedOptionIndexes={setChosen}
            refreshTodayVote={refreshTodayVote}
          />
        </SectionContainer>
      )
    }
    // Must come before the guides below: while a request runs, a participation without its vote
    // isn't a failure yet.
    if (voteLoading || !started)
      return <ActivityIndicator size="large" color={themeColors().purple.main} style={styles.spinner} />
    // Answered, but the vote couldn't be had. Without a voteId there is nothing to ask for, so no
    // button is offered.
    if (participation) {
      const { voteId } = participation
      return (
        <EmptyGuide
          title="투표를 불러오지 못했어요"
          button={voteId ? { text: '다시 시도', onPress: () => loadAnsweredVote(voteId) } : undefined}
        />
      )
    }
    return <EmptyGuide title="지금은 보여 드릴 투표가 없어요" text="새로운 투표가 올라오면 다시 만나요." />
  }

  return (
    <ScrollViewPage
      UpperPart={<HomeDailyContentHeader credit={10} />}
      PageContent={<View style={styles.page}>{getContent()}</View>}
      BottomPart={
        <BottomPart {...{ hasVote, voteLoading, selectedOptionIndexes: chosen, leaveDeletedVote }} />
      }
    />
  )
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: moderateScale(24) },
  section: { paddingHorizontal: moderateScale(20), paddingTop: moderateScale(8) },
  spinner: { marginTop: moderateScale(80) },
})
