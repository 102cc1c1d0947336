/*
 * Shows the picture of a vote's credit event with one button, whose words, colours and destination
 * come from the vote's data. A press anywhere on the card does the same as the button.
 */
import { Pressable, StyleSheet } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import { FastImageContainer } from '@/Component/Container'
import { navigateInAppScreen } from '@/Navigation/navigateInAppScreen'
import { useAppNavigation } from '@/Navigation/navigation'
import { useVoteDetailContext, useVoteDetailStore } from '../VoteDetailProvider'

/** Thanks for a comment that earned credit. */
export const VoteDetailCreditEventModal = () => {
  const voteDetail = useVoteDetailContext(state => state.voteDetail)
  const { setModalVisible } = useVoteDetailStore().getState()
  const navigation = useAppNavigation()
  // A vote may have no event. The return has to stay below the hooks, which React needs in the
  // same order at every render.
  if (!voteDetail.creditEvent) return null
  const { modalImageUrl, modalButton } = voteDetail.creditEvent

  // The modal closes before the navigation starts. Without a modalButton the destination is
  // undefined.
  const onPress = () => {
    setModalVisible(false)
    navigateInAppScreen({ navigation, destination: modalButton?.destination })
  }

  // The card itself is kept out of accessibility and the tab order, so that one action isn't
  // offered twice there.
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={styles.card}>
      <FastImageContainer source={{ uri: modalImageUrl }} style={styles.picture} />
      <RadiusButtonNew
        text={modalButton?.text ?? '확인'}
        onPress={onPress}
        style={modalButton?.backgroundColor && { backgroundColor: modalButton.backgroundColor }}
        textStyle={modalButton?.textColor && { color: modalButton.textColor }}
      />
    </Pressable>
  )
}

/**
 * The picture fills the card behind the button, which flex-end puts at the lower edge.
 */
const styles = StyleSheet.create({
  card: {
    justifyContent: 'flex-end',
    width: '80%',
    aspectRatio: 7 / 10,
    padding: 16,
    borderRadius: 12,
    overflow: 'hidden',
  },
  picture: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0, height: '100%' },
})
