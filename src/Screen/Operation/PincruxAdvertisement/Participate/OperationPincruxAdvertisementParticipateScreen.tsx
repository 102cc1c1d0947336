/*
 * Tells the member that the browser is about to open, opens the advertiser's link after two
 * seconds, and from then on offers a button that asks whether the task is complete. Three sources
 * meet here: the link comes from the route, the advertisement from the store of the detail screen,
 * and the check and the modal's state from a store of this screen's own. The success card leads
 * back to the screen before.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import { ScreenHeader } from '@/Component/Header'
import { ModalContentContainer, ScreenModal } from '@/Component/Modal'
import { H1, H2, H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { addresses } from '@/Device/addresses'
import { moderateScale } from '@/Helper/scale'
import { useBusy } from '@/Helper/useBusy'
import { PROJECT_LOGS } from '@/Model/logs/project'
import { useAppNavigation } from '@/Navigation/navigation'
import type { ScreenProps } from '@/Navigation/routes'
import { font } from '@/Resource/font'
import { StackedCoinsPicture } from '@/Resource/StackedCoinsPicture'
import { PincruxAdvertisementImage } from '@/Segment/Research/PincruxAdvertisementImage'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useOperationPincruxAdvertisementDetailScreenStore } from '../Detail/operationPincruxAdvertisementDetailScreenStore'
import { useOperationPincruxAdvertisementParticipateScreenStore } from './operationPincruxAdvertisementParticipateScreenStore'

/**
 * In milliseconds: long enough to read the notice before the app goes to the background.
 */
const MOVING_TIME = 2000
const moving = '외부 브라우저로 이동 중입니다.'

/** Stays open while the member does outside what the advertisement asks for. */
export const OperationPincruxAdvertisementParticipateScreen = ({
  route: { params },
}: ScreenProps<'OperationPincruxAdvertisementParticipateScreen'>) => {
  // Loaded by the detail screen, which clears it when it unmounts; this screen never asks for it
  // itself. Spreading an absent advertisement into the image is allowed and passes no props.
  const advertisement = useOperationPincruxAdvertisementDetailScreenStore(state => state.pincruxAdvertisement)
  // True for the first two seconds only. It sets the heading and the label of the button, and
  // keeps the button disabled.
  const [loadingToExternalLink, setLoadingToExternalLink] = useState(true)
  const [checking, run] = useBusy()

  const openLink = useEffectEvent(async () => {
    // Comes before the link is tried, so the button is freed even when the link can't be opened.
    setLoadingToExternalLink(false)
    // A rejection of canOpen counts as a no, so it doesn't surface as an unhandled error.
    if (await addresses.canOpen(params.custom_url).catch(() => false)) addresses.open(params.custom_url)
  })
  // Runs once per opening, so coming back from the browser doesn't send the member out again.
  useEffect(() => {
    const timer = setTimeout(() => openLink(), MOVING_TIME)
    return () => {
      // Whoever goes back within the two seconds isn't sent to the browser any more. Once the
      // timer has fired, this does nothing.
      clearTimeout(timer)
      // The store outlives the screen; a modal left open in it would otherwise greet the next
      // advertisement.
      useOperationPincruxAdvertisementParticipateScreenStore.getState().clearStates()
    }
  }, [])

  // The promise is returned to run, so that it can tell when the check has ended; until then
  // `checking` shows on the button.
  const check = () =>
    run(() => {
      makeFirebaseLogEvent(PROJECT_LOGS.participate.check_pincrux_complete)
      return useOperationPincruxAdvertisementParticipateScreenStore
        .getState()
        .checkPincruxAdvertisementParticipationComplete()
    })

  return (
    <View style={styles.screen}>
      <ScreenHeader LeftComponents="BACK_BUTTON" />
      <View style={styles.content}>
        <H1 role="heading" style={styles.status}>
          {loadingToExternalLink ? moving : '프로젝트 참여 중입니다.'}
        </H1>
        <PincruxAdvertisementImage {...advertisement} />
        <View style={styles.info}>
          <H2 style={styles.bold}>안내사항</H2>
          <H3 style={styles.line}>
            · 참여 보상은 상세 페이지에 고지된 내용을 모두 수행하신 경우, 자동 지급됩니다.
          </H3>
          <H3 style={styles.line}>
            · 보상 지급 내역이 확인되지 않는 경우, 톨바네 고객센터로 문의 부탁드립니다.
          </H3>
        </View>
      </View>
      <RadiusButtonNew
        text={loadingToExternalLink ? moving : '참여 완료 확인하기'}
        disabled={loadingToExternalLink}
        loading={checking}
        onPress={check}
        style={styles.button}
        textStyle={styles.buttonText}
      />
      <OperationPincruxAdvertisementParticipateModal />
    </View>
  )
}

const OperationPincruxAdvertisementParticipateSuccessModal = () => {
  // Without a credit, or with one of 0, the card speaks of a finished mission and names no amount.
  // With 500 it reads '500 크레딧이 지급되었어요!'.
  const credit = useOperationPincruxAdvertisementDetailScreenStore(
    state => state.pincruxAdvertisement?.credit,
  )
  // Leaves the whole screen, not just the card. The detail screen then regains focus and loads the
  // advertisement again.
  const { goBack } = useAppNavigation()
  return (
    <ModalContentContainer style={styles.card}>
      <StackedCoinsPicture height={84} />
      <H1 role="heading" style={styles.done}>
        {credit ? '참여 완료' : '미션 수행 완료'}
      </H1>
      {credit ? <H1 style={styles.bold}>{`${credit} 크레딧이 지급되었어요!`}</H1> : null}
      <RadiusButtonNew text="확인" onPress={goBack} style={styles.confirm} />
    </ModalContentContainer>
  )
}

/**
 * Keyed by the store's modalType: a further type needs an entry here before it has a card to show.
 */
const modals = {
  SUCCESS: {
    name: '참여 완료',
    Card: OperationPincruxAdvertisementParticipateSuccessModal,
    ground: { allowIgnore: false },
  },
}

const OperationPincruxAdvertisementParticipateModal = () => {
  const modalVisible = useOperationPincruxAdvertisementParticipateScreenStore(state => state.modalVisible)
  // An empty or null type is passed on as undefined, which stands for no card.
  const modalType = useOperationPincruxAdvertisementParticipateScreenStore(state => state.modalType)
  return (
    <ScreenModal
      modals={modals}
      modalType={modalType || undefined}
      modalVisible={modalVisible}
      setModalVisible={useOperationPincruxAdvertisementParticipateScreenStore.getState().setModalVisible}
    />
  )
}

const { grey, blue } = themeColors()
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: grey.white },
  content: { flex: 1, paddingHorizontal: moderateScale(20) },
  status: {
    marginVertical: moderateScale(24),
    ...font.bold,
    fontSize: moderateScale(20),
    textAlign: 'center',
  },
  info: { gap: moderateScale(8), padding: moderateScale(16), borderRadius: 10, backgroundColor: '#F5F5F5' },
  bold: { ...font.bold, color: grey.deep },
  line: { lineHeight: moderateScale(20), color: grey.main },
  button: { width: 'auto', marginHorizontal: 24, marginBottom: 20 },
  buttonText: { ...font.bold, fontSize: moderateScale(16) },
  card: { alignItems: 'center', gap: moderateScale(12), paddingVertical: moderateScale(24) },
  done: { ...font.bold, color: blue.text },
  confirm: { marginTop: moderateScale(8) },
})
