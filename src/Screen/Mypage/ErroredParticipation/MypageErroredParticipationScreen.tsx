/*
 * Lists the present member's submissions that failed, and lets a press send one again. The store
 * reads them from the device when the screen opens; a row hands its submission to `resubmit`,
 * which takes it off the list once it is settled, and the row disappears with it. All rows watch
 * the same `submittingResearchId`, so one sending blocks the others.
 */
import { useEffect } from 'react'
import { ActivityIndicator, FlatList, StyleSheet, TouchableOpacity, View } from 'react-native'
import { H2, H3, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { convertTimeToMMDDHHMM } from '@/Helper/timeText'
import type { ErroredParticipation } from '@/Model/research'
import { font } from '@/Resource/font'
import { useUserStore } from '@/Store/Member/userStore'
import { MypageScreen } from '../MypageScreen'
import { useMypageErroredParticipationStore } from './mypageErroredParticipationStore'

/** Submissions that the platform didn't take: each can be sent again, so that no credit is lost. */
export const MypageErroredParticipationScreen = () => {
  const userId = useUserStore(state => state.user._id)
  const participations = useMypageErroredParticipationStore(state => state.erroredParticipations)
  // Actions are taken without subscribing, as they stay the same while the state changes. That
  // also keeps the effect below to a single run for each mount.
  const { loadErroredParticipations } = useMypageErroredParticipationStore.getState()
  useEffect(() => {
    loadErroredParticipations()
  }, [loadErroredParticipations])
  // The stored list covers everybody who used this device, hence the filter by `userId`. A project
  // can occur more than once, so the key joins its id with the time of the submission.
  return (
    <MypageScreen title="비정상 종료 프로젝트 참여 정보">
      <FlatList
        data={participations.filter(participation => participation.userId === userId)}
        keyExtractor={({ researchId, createdAt }) => `${researchId} ${createdAt}`}
        renderItem={({ item }) => <Row participation={item} />}
        contentContainerStyle={styles.list}
      />
    </MypageScreen>
  )
}

const Row = ({ participation }: { participation: ErroredParticipation }) => {
  // Empty means that every row can be pressed and shows its label. During a sending all rows are
  // disabled: those of that project show the spinner, the others neither spinner nor label.
  const submittingId = useMypageErroredParticipationStore(state => state.submittingResearchId)
  const { resubmit } = useMypageErroredParticipationStore.getState()
  return (
    <TouchableOpacity
      role="button"
      activeOpacity={0.8}
      disabled={submittingId !== ''}
      onPress={() => resubmit(participation)}
      style={styles.row}
    >
      <View style={styles.texts}>
        <H2 numberOfLines={1} style={styles.title}>
          {participation.title}
        </H2>
        <H4 style={styles.time}>{convertTimeToMMDDHHMM(participation.createdAt)}</H4>
      </View>
      {submittingId === '' && <H3 style={styles.action}>크레딧 받기</H3>}
      {submittingId === participation.researchId && <ActivityIndicator size="small" color={blue.main} />}
    </TouchableOpacity>
  )
}

/**
 * Declared below the components that use it, which works because they read it when they render,
 * after the module has run.
 */
const { grey, blue } = themeColors()
const styles = StyleSheet.create({
  list: { paddingHorizontal: 20 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: moderateScale(68),
    borderBottomWidth: 1,
    borderBottomColor: grey.disabled,
  },
  texts: { flex: 1, gap: 4 },
  title: { ...font.bold },
  time: { color: grey.mild },
  action: { ...font.bold, color: blue.text },
})
