/*
 * Shows the event from the operation store, either as a picture over the whole screen or as a card
 * with buttons. AppEventModal logs the view and builds `follow`, which it hands to the chosen
 * layout; a press on the picture or on one of the event's own buttons goes through it. Closing the
 * modal, for now or for good, goes past `follow` and so counts as no conversion.
 */
import { useEffect, useState } from 'react'
import { Animated, StyleSheet, TouchableOpacity, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { axiosRecordEventConversion } from '@/Api/operation'
import { RadiusButtonNew } from '@/Component/Button'
import { FastImageContainer } from '@/Component/Container'
import { nativeDriver } from '@/Component/Motion/nativeDriver'
import { H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import type { Destination } from '@/Model/destination'
import { APP_LOGS } from '@/Model/logs/app'
import type { Event } from '@/Model/operation'
import { useAppStore } from '@/Store/appStore'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { getDemography } from '@/Store/Member/demography'
import { useUserStore } from '@/Store/Member/userStore'
import { useOperationStore } from '@/Store/operationStore'
import { closeAndFollow } from './closeAndFollow'
import { PictureCard } from './PictureCard'
import { FooterButton, PictureCardFooter } from './PictureCardFooter'

/**
 * Spoken by a screen reader in place of the picture in both layouts.
 */
const LABEL = '이벤트 자세히 보기'

/**
 * Someone without a user id is recorded with the event alone, since spreading an undefined
 * `member` adds no fields.
 */
const recordConversion = ({ _id: eventId, name: eventName }: Event) => {
  const { _id: userId } = useUserStore.getState().userProperty
  const member = userId ? { userId, ...getDemography() } : undefined
  // Nobody waits for the answer, and the empty catch keeps a failed request from becoming an
  // unhandled rejection while the app moves on.
  axiosRecordEventConversion({ eventId, eventName, ...member }).catch(() => {})
}

/**
 * The destination is optional because an event or a button may come without one; the press is
 * logged and recorded all the same.
 */
interface LayoutProps {
  event: Event
  follow: (destination?: Destination) => void
}

/** An operation event that the server wants every member to see. */
export const AppEventModal = () => {
  // The name is read below without a check, so the store must hold an event object by the time
  // this mounts.
  const event = useOperationStore(state => state.appModalEvent)

  // Tied to the name, so a re-render or a new object with the same name logs no second view; a
  // fresh mount does.
  useEffect(() => {
    makeFirebaseLogEvent(APP_LOGS.show_event_modal(event.name))
  }, [event.name])

  const follow = (destination?: Destination) => {
    makeFirebaseLogEvent(APP_LOGS.goto_event_through_modal(event.name))
    recordConversion(event)
    closeAndFollow(destination)
  }
  // Any modalType other than 'FULL', a missing one included, gets the card.
  const Layout = event.modalType === 'FULL' ? FullModal : CommonModal
  return <Layout event={event} follow={follow} />
}

const closeForever = () => useOperationStore.getState().onPressCloseEventModalForever()

const FullModal = ({ event, follow }: LayoutProps) => {
  // Added as padding inside the bar, so its buttons keep clear of the bottom edge while its white
  // ground still reaches it.
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor: event.backgroundColor }]}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={LABEL}
        activeOpacity={0.9}
        onPress={() => follow(event.destination)}
        style={styles.fullPicture}
      >
        <FastImageContainer source={{ uri: event.modalImageUrl }} />
      </TouchableOpacity>
      <View style={[styles.bar, { paddingBottom: bottom }]}>
        <BarButton text="다시 보지 않기" onPress={closeForever} />
        <View style={styles.barLine} />
        <BarButton text="닫기" onPress={() => useAppStore.getState().setAppModalVisible(false)} />
      </View>
    </View>
  )
}

const BarButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.barButton}>
    <H3 style={styles.barText}>{text}</H3>
  </TouchableOpacity>
)

/** Hardly to be seen, yet an iPhone takes no press on anything fainter. */
const FAINTEST = 0.02

const CommonModal = ({ event, follow }: LayoutProps) => {
  // The initializer runs once, so the value outlives re-renders; a new one each time would throw
  // the footer back to FAINTEST.
  const [opacity] = useState(() => new Animated.Value(FAINTEST))
  // In milliseconds: with 1000 the footer stays faint for a second after its layout and is fully
  // there at 1300. Without a duration the fade begins at once.
  const { modalButtons = [], forceExposureDuration = 0 } = event

  const showFooter = () =>
    Animated.timing(opacity, {
      toValue: 1,
      delay: forceExposureDuration,
      duration: 300,
      useNativeDriver: nativeDriver,
    }).start()

  // Buttons are keyed by text, so those of one event need different texts, and only one may rely
  // on the default. A colour that is left out passes no style override to the button.
  return (
    <>
      <PictureCard imageUrl={event.modalImageUrl} label={LABEL} onPress={() => follow(event.destination)}>
        {modalButtons.map(({ text = '확인', backgroundColor, textColor, destination }) => (
          <RadiusButtonNew
            key={text}
            text={text}
            onPress={() => follow(destination)}
            style={backgroundColor && { backgroundColor }}
            textStyle={textColor && { color: textColor }}
          />
        ))}
      </PictureCard>
      <Animated.View onLayout={showFooter} style={[styles.footer, { opacity }]}>
        <PictureCardFooter>
          <FooterButton text="다시 보지 않기" onPress={closeForever} />
        </PictureCardFooter>
      </Animated.View>
    </>
  )
}

const lineColor = '#a3a3a3'
const styles = StyleSheet.create({
  footer: { width: '80%' },
  fullPicture: { flex: 1, justifyContent: 'center' },
  bar: {
    flexDirection: 'row',
    borderTopWidth: 0.5,
    borderColor: lineColor,
    backgroundColor: themeColors().grey.white,
  },
  barLine: { width: 0.5, backgroundColor: lineColor },
  barButton: { flex: 1, alignItems: 'center', paddingVertical: moderateScale(16) },
  barText: { color: themeColors().grey.mild },
})
