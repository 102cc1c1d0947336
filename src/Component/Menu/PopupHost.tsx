import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react'
import { Animated, Pressable, StyleSheet, View, type ViewStyle } from 'react-native'
import { nativeDriver } from '@/Component/Motion/nativeDriver'
import { backKey } from '@/Device/backKey'
import { type Frame, placePopup } from './placePopup'

interface Popup {
  /** What was pressed. */
  trigger: View | null
  /** Draws the box; a menu may choose its width by the trigger's or the screen's. */
  draw: (room: { trigger: Frame; screen: Frame }) => ReactNode
  /** Starts at the trigger's lower edge instead of its upper one. */
  isBelow?: boolean
}

interface Popups {
  openPopup: (popup: Popup) => void
  closePopup: () => void
}

const PopupContext = createContext<Popups>({
  openPopup: () => {
    throw new Error('Menus open inside a PopupHost')
  },
  closePopup: () => {},
})

export const usePopups = () => useContext(PopupContext)

const measure = (view: View | null, then: (frame: Frame) => void) =>
  view?.measureInWindow((x, y, width, height) => then({ x, y, width, height }))

/** Stands around the whole app: menus and lists open over it, one at a time. */
export const PopupHost = ({ children }: { children: ReactNode }) => {
  const ground = useRef<View>(null)
  const [popup, setPopup] = useState<OpenPopup>()

  const popups: Popups = {
    openPopup: ({ trigger: view, ...asked }) =>
      measure(ground.current, screen =>
        measure(view, trigger => setPopup({ isBelow: false, ...asked, trigger, screen })),
      ),
    closePopup: () => setPopup(undefined),
  }

  return (
    <PopupContext value={popups}>
      <View ref={ground} style={styles.ground}>
        {children}
        {popup && <PopupBox {...popup} close={popups.closePopup} />}
      </View>
    </PopupContext>
  )
}

interface OpenPopup extends Omit<Popup, 'trigger'> {
  trigger: Frame
  screen: Frame
  isBelow: boolean
}

const PopupBox = ({ trigger, screen, isBelow, draw, close }: OpenPopup & { close: () => void }) => {
  const [box, setBox] = useState<{ width: number; height: number }>()
  const [opacity] = useState(() => new Animated.Value(0))
  const isPlaced = box !== undefined

  useEffect(() => {
    if (!isPlaced) return
    const fading = Animated.timing(opacity, { toValue: 1, duration: 120, useNativeDriver: nativeDriver })
    fading.start()
    return () => fading.stop()
  }, [isPlaced, opacity])

  useEffect(
    () =>
      backKey.onPress(() => {
        close()
        return true
      }),
    [close],
  )

  return (
    <View aria-modal style={styles.layer}>
      <Pressable accessible={false} tabIndex={-1} onPress={close} style={styles.outside} />
      <Animated.View
        onLayout={event => setBox(event.nativeEvent.layout)}
        style={[styles.box, { opacity }, box && placePopup({ trigger, screen, box, isBelow })]}
      >
        {draw({ trigger, screen })}
      </Animated.View>
    </View>
  )
}

/** Lifts a popup's box off whatever lies below it. */
export const popupShadow: ViewStyle = { boxShadow: '0 4px 20px rgba(31, 34, 51, 0.16)' }

const styles = StyleSheet.create({
  ground: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, zIndex: 1000 },
  outside: { ...StyleSheet.absoluteFill, outlineStyle: 'solid', outlineWidth: 0, cursor: 'auto' },
  box: { position: 'absolute', top: 0, left: 0, pointerEvents: 'box-none' },
})
