import { StyleSheet } from 'react-native'
import { CreateIcon } from '@/Component/Container'
import { FloatingButtons } from '@/Component/List'
import { moderateScale } from '@/Helper/scale'
import { VOTE_LOGS } from '@/Model/logs/vote'
import { useAppNavigation } from '@/Navigation/navigation'
import { useAppStore } from '@/Store/appStore'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useCommunityLandingScreenStore } from '../communityLandingScreenStore'
import { VoteVideoTooltip } from './VoteVideoTooltip'

export const CommunityLandingCreateIconSection = () => {
  const navigation = useAppNavigation()
  const motion = useCommunityLandingScreenStore(state =>
    state.tab === 'RECENT' ? state.recentVoteListMotion : state.hotVoteListMotion,
  )

  const onPressTopIcon = () => {
    const { recentVoteListRef, hotVoteListRef } = useCommunityLandingScreenStore.getState()
    recentVoteListRef.current?.scrollToOffset({ offset: 0, animated: true })
    hotVoteListRef.current?.scrollToOffset({ offset: 0, animated: true })
  }

  const onPressCreateIcon = () => {
    if (!useAppStore.getState().checkLoginAndShowModal('VOTE_UPLOAD')) return
    makeFirebaseLogEvent(VOTE_LOGS.landing.start_upload)
    navigation.navigate('VoteUploadScreen')
  }

  return (
    <>
      <FloatingButtons
        motion={motion}
        onPressTopIcon={onPressTopIcon}
        CreateButton={<CreateIcon onPress={onPressCreateIcon} />}
      />
      <VoteVideoTooltip motion={motion} style={styles.tooltip} />
    </>
  )
}

const styles = StyleSheet.create({
  tooltip: { position: 'absolute', right: moderateScale(64), bottom: moderateScale(32) },
})
