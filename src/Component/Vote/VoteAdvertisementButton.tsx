/*
 * Opens a vote's advertisement page on a press and logs that press. The label is worked out from
 * the vote and its standing, while the participating flag belongs to the parent, which hands in
 * both the value and its setter.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import type { Vote } from '@/Model/vote'
import type { AppNavigation } from '@/Navigation/navigation'
import { useAppStore } from '@/Store/appStore'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { getAdvertisementText } from './voteAction'
import { useVoteStanding } from './voteStanding'

interface Props {
  navigation: AppNavigation
  vote: Vote
  /** The advertisement is opening. */
  participating: boolean
  setParticipating: (participating: boolean) => void
  firebaseLogNameOnParticiapte: string
  style?: StyleProp<ViewStyle>
}

/** Leads to the advertisement's page, which pays its credit on the first visit. */
export const VoteAdvertisementButton = ({
  navigation,
  vote,
  participating,
  setParticipating,
  firebaseLogNameOnParticiapte,
  style,
}: Props) => {
  const text = getAdvertisementText(vote, useVoteStanding(vote))

  const onPressGoToAdvertisement = () => {
    // The login check stands first, so it runs even while participating is set. If it returns
    // false, nothing is logged and no page opens.
    if (!useAppStore.getState().checkLoginAndShowModal('VOTE_STAT') || participating) return
    setParticipating(true)
    makeFirebaseLogEvent(firebaseLogNameOnParticiapte)
    // The page receives the whole vote under the name voteDetail, not just an id.
    navigation.navigate('VoteAdvertisementScreen', { voteDetail: vote })
    setParticipating(false)
  }

  return (
    <RadiusButtonNew
      color="PURPLE"
      text={text}
      loadingText="이동 중.."
      loading={participating}
      onPress={onPressGoToAdvertisement}
      style={style}
    />
  )
}
