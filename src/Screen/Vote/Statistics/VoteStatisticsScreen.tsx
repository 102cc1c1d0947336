/*
 * Loads the participations of one vote, counts them by gender and by age in one go, and shows the
 * table of the chosen breakdown. A single state holds either a marker string or both tables, so a
 * check for a string decides between spinner or retry and the sections. Changing the tab only
 * picks the other table and asks the server nothing.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { axiosGetVoteParticipations } from '@/Api/votes'
import { Screen } from '@/Component/Container'
import { ScreenHeader } from '@/Component/Header'
import { ListFailed } from '@/Component/List'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useIsShown } from '@/Helper/useIsShown'
import type { ScreenProps } from '@/Navigation/routes'
import { countParticipations } from './countParticipations'
import { VoteStatisticsGuideSection } from './Section/VoteStatisticsGuideSection'
import { type Standard, VoteStatisticsHeaderSection } from './Section/VoteStatisticsHeaderSection'
import { VoteStatisticsResultSection } from './Section/VoteStatisticsResultSection'
import { VoteStatisticsSummarySection } from './Section/VoteStatisticsSummarySection'

type Counts = ReturnType<typeof countParticipations>

/** How men and women, young and old voted. Whoever opens it has the right to see it. */
export const VoteStatisticsScreen = ({ route: { params } }: ScreenProps<'VoteStatisticsScreen'>) => {
  // Missing options become an empty list. Every row of the tables is then empty and the result
  // section draws nothing.
  const { voteId, options = [] } = params
  const isShown = useIsShown()
  const [standard, setStandard] = useState<Standard>('GENDER')
  // Starts as LOADING so that the first render already shows the spinner, before the effect has
  // run.
  const [counts, setCounts] = useState<Counts | 'LOADING' | 'FAILED'>('LOADING')

  // Serves the first load and the retry button alike, which is why it puts the spinner back before
  // it asks again.
  const load = async () => {
    setCounts('LOADING')
    const participations = await axiosGetVoteParticipations(voteId)
    // The check comes after the wait because the screen's state may have changed meanwhile; a late
    // answer is then dropped. An empty list is truthy, so it counts as a result full of zeros and
    // not as a failure.
    if (isShown()) setCounts(participations ? countParticipations(participations, options.length) : 'FAILED')
  }
  // Lets the effect call load with an empty dependency list, so loading starts on mount and not
  // again at each render.
  const start = useEffectEvent(load)
  useEffect(() => {
    start()
  }, [])

  return (
    <Screen
      ScreenHeader={<ScreenHeader title="통계 결과 분석" LeftComponents="BACK_BUTTON" />}
      fullScreen={typeof counts === 'string'}
      ScreenContent={
        typeof counts === 'string' ? (
          <View style={styles.middle}>
            {counts === 'LOADING' ? (
              <ActivityIndicator size="large" color={themeColors().purple.main} />
            ) : (
              <ListFailed onRetry={load} />
            )}
          </View>
        ) : (
          <>
            <VoteStatisticsHeaderSection standard={standard} setStandard={setStandard} />
            <VoteStatisticsSummarySection result={counts[standard]} />
            <VoteStatisticsGuideSection />
            <VoteStatisticsResultSection standard={standard} options={options} result={counts[standard]} />
          </>
        )
      }
      contentContainerStyle={styles.content}
    />
  )
}

const styles = StyleSheet.create({
  content: { paddingBottom: moderateScale(32) },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
