import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { BackButtonAndTitleScreenHeader } from '@/Component/Header'
import { themeColors } from '@/Component/Theme/theme'
import type { ScreenProps } from '@/Navigation/routes'
import { VoteAdvertisementModal } from './VoteAdvertisementModal'
import { VoteAdvertisementWebView } from './VoteAdvertisementWebView'
import { useVoteAdvertisementScreenStore } from './voteAdvertisementScreenStore'

/** An advertiser's page, which pays for a look at it. */
export const VoteAdvertisementScreen = ({ route }: ScreenProps<'VoteAdvertisementScreen'>) => {
  // The answer to a visit may come when its screen has closed; the next one doesn't thank for it.
  const [isCleared, setIsCleared] = useState(false)
  useEffect(() => {
    useVoteAdvertisementScreenStore.getState().clearStates()
    setIsCleared(true)
  }, [])

  return (
    <View style={styles.page}>
      <VoteAdvertisementScreenHeader />
      <VoteAdvertisementWebView vote={route.params.voteDetail} />
      {isCleared && <VoteAdvertisementModal />}
    </View>
  )
}

const VoteAdvertisementScreenHeader = () => <BackButtonAndTitleScreenHeader title="광고 이벤트" />

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: themeColors().grey.white } })
