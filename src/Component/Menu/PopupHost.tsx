import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { navigationRef } from '@/Navigation/navigation'
import { type OpenPopup, PopupBox } from './PopupBox'
import type { Frame } from './placePopup'

interface Popup extends Pick<OpenPopup, 'draw'> {
  /** What was pressed. */
  trigger: View | null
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

  // A popup belongs to the screen below it, and a pressed message leads elsewhere at any time.
  useEffect(() => {
    let shown: string | undefined
    return navigationRef.addListener('state', () => {
      const screen = navigationRef.getCurrentRoute()?.key
      if (screen !== shown) setPopup(undefined)
      shown = screen
    })
  }, [])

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

/** Lifts a popup's box off whatever lies below it. */
export const popupShadow: ViewStyle = { boxShadow: '0 4px 20px rgba(31, 34, 51, 0.16)' }

const styles = StyleSheet.create({
  ground: { flex: 1 },
})
