/*
 * Lets the member choose a gift card, adjust its message and open the share sheet. The chosen card
 * and the written words are local state and flow down to the tiles, the letter and the sheet. The
 * research and the modal's state live in a store outside the screen: an effect puts the research
 * from the route there, the bottom button opens the modal, and the sheet reads both back. Since
 * that store outlives the screen, the modal has to be closed on leaving.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { BottomButton } from '@/Component/Button'
import { BottomButtonContainer, Screen, SectionContainer } from '@/Component/Container'
import { ScreenHeader } from '@/Component/Header'
import { ScreenModal } from '@/Component/Modal'
import { H1 } from '@/Component/Theme/StyledText'
import { moderateScale } from '@/Helper/scale'
import { PROJECT_LOGS } from '@/Model/logs/project'
import type { ScreenProps } from '@/Navigation/routes'
import { font } from '@/Resource/font'
import { ShareModalSegment } from '@/Segment/Share/ShareModalSegment'
import { EditableMessageBox } from './EditableMessageBox'
import { GiftCardSelectionComponent } from './GiftCardSelectionComponent'
import { GiftPicture } from './GiftPicture'
import { type GiftCard, giftCards } from './giftCards'
import { LetterCard } from './LetterCard'
import { useResearchGiftScreenStore } from './researchGiftScreenStore'

/** Whoever has taken part gives the project to a friend, with a card and a few words. */
export const ResearchGiftScreen = ({ route: { params } }: ScreenProps<'ResearchGiftScreen'>) => {
  const { research } = params
  // Taken through `getState`, so the screen does not subscribe and is not drawn again when the
  // modal opens or closes.
  const { showModal, closeModal, setResearchDetail } = useResearchGiftScreenStore.getState()
  // Holds one of the array's own objects, because the tiles find the selected one with `each ===
  // card`; a copy would leave no tile selected.
  const [card, setCard] = useState(giftCards[0])
  /** The member's own words; until there are some, each card has its own. */
  const [written, setWritten] = useState<string>()
  // With `??` a cleared text stays cleared. Only `undefined` brings in the preset, so changing the
  // card changes the words until the first edit and leaves them alone afterwards.
  const message = written ?? card.presetMessage

  useEffect(() => {
    // Without a research in the route the store keeps what it had.
    if (research) setResearchDetail(research)
  }, [research, setResearchDetail])
  // Returns `closeModal` as the cleanup, so it runs when the screen goes; otherwise a sheet left
  // open would still be open on the next visit.
  useEffect(() => closeModal, [closeModal])

  return (
    <Screen
      ScreenHeader={<ScreenHeader LeftComponents="BACK_BUTTON" />}
      ScreenContent={
        <SectionContainer style={styles.section}>
          <H1 role="heading" style={styles.title}>
            선물 카드를 골라주세요
          </H1>
          <View role="radiogroup" style={styles.cards}>
            {giftCards.map(each => (
              <GiftCardSelectionComponent
                key={each.id}
                card={each}
                isSelected={each === card}
                onPress={() => setCard(each)}
              />
            ))}
          </View>
          <EditableMessageBox
            Picture={<LetterCard type={card.type} />}
            message={message}
            onMessageChange={setWritten}
            fontColor={card.messageColor}
          />
        </SectionContainer>
      }
      BottomButton={
        <BottomButtonContainer>
          <BottomButton color="BLUE" text="선물하기" onPress={() => showModal('GIFT_SHARE')} />
        </BottomButtonContainer>
      }
      Modal={<GiftShareModal card={card} message={message} />}
    />
  )
}

interface GiftShareProps {
  card: GiftCard
  message: string
}

const GiftShare = ({ card, message }: GiftShareProps) => {
  const research = useResearchGiftScreenStore(state => state.researchDetail)
  // The share segment needs an item, so nothing is drawn until a research is in the store.
  if (!research) return null
  return (
    <ShareModalSegment
      item={research}
      setModalVisible={useResearchGiftScreenStore.getState().closeModal}
      firebaseLogEventOnShare={PROJECT_LOGS.detail.share}
      isGiftModal
      selectedIconSource={<GiftPicture type={card.type} size={48} />}
      giftType={card.type}
      message={message}
    />
  )
}

const modals = {
  GIFT_SHARE: { name: '선물하기', Card: GiftShare, ground: { style: { justifyContent: 'flex-end' } } },
} as const

/**
 * Subscribes to the modal's state in place of the screen, and hands the current card and message
 * on to `GiftShare` through `modalProps`.
 */
const GiftShareModal = (gift: GiftShareProps) => {
  const modalVisible = useResearchGiftScreenStore(state => state.modalVisible)
  const modalType = useResearchGiftScreenStore(state => state.modalType)
  return (
    <ScreenModal
      modals={modals}
      modalType={modalType ?? undefined}
      modalVisible={modalVisible}
      setModalVisible={useResearchGiftScreenStore.getState().closeModal}
      modalProps={gift}
    />
  )
}

const styles = StyleSheet.create({
  section: { gap: moderateScale(24), paddingTop: moderateScale(12), paddingBottom: moderateScale(32) },
  title: { ...font.bold, fontSize: moderateScale(18), textAlign: 'center' },
  cards: { flexDirection: 'row', justifyContent: 'space-evenly' },
})
