/*
 * Thanks the member once a visit to an advertiser's page has been answered. The card takes its
 * amount from the screen's store, which sets credit before it calls showModal, so the right amount
 * is there when the card opens. The button closes the card through that same store.
 */
import { StyleSheet, Text } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import { ModalContentContainer, StoreModal } from '@/Component/Modal'
import { H1, H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { StackedCoinsPicture } from '@/Resource/StackedCoinsPicture'
import { useVoteAdvertisementScreenStore } from './voteAdvertisementScreenStore'

const VoteAdvertisementSuccessModal = () => {
  // With 30 the card says "30 크레딧"; with 0 it keeps the title and the thanks for the click but
  // drops the two lines about a gift. The explicit comparison with 0 matters, since a bare 0 would
  // be rendered as a child outside a Text.
  const credit = useVoteAdvertisementScreenStore(state => state.credit)
  const { setModalVisible } = useVoteAdvertisementScreenStore.getState()
  return (
    <ModalContentContainer style={styles.card}>
      <H1 role="heading" style={styles.title}>
        참여 완료!
      </H1>
      <H2 style={styles.text}>소중한 클릭 감사합니다.</H2>
      <StackedCoinsPicture height={moderateScale(180)} />
      {credit > 0 && (
        <>
          <H2 style={styles.text}>감사한 마음을 담아</H2>
          <Text style={styles.gift}>
            <Text style={styles.credit}>{`${credit} 크레딧`}</Text>을 드려요!
          </Text>
        </>
      )}
      <RadiusButtonNew
        color="PURPLE"
        text="확인"
        onPress={() => setModalVisible(false)}
        style={styles.button}
      />
    </ModalContentContainer>
  )
}

/**
 * The key has to match the modalType that the store passes to showModal; SUCCESS is the one its
 * type admits.
 */
const modals = {
  SUCCESS: { name: '참여 완료', Card: VoteAdvertisementSuccessModal, ground: { allowIgnore: false } },
}

export const VoteAdvertisementModal = () => (
  <StoreModal modals={modals} store={useVoteAdvertisementScreenStore} />
)

const { grey, purple } = themeColors()
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: moderateScale(8), paddingBottom: moderateScale(20) },
  title: { marginTop: moderateScale(8), ...font.bold, fontSize: moderateScale(20) },
  text: { color: grey.main },
  gift: { ...font.bold, fontSize: moderateScale(17), color: grey.black },
  credit: { color: purple.text },
  button: { marginTop: moderateScale(16) },
})
