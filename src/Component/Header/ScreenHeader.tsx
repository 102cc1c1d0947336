/*
 * Builds a bar of three columns with flex shares 2, 7 and 2: left control, title, right control.
 * Each side takes either a keyword, which yields a ready-made button, or an element, which is
 * rendered as it is. The side columns stay in place even when empty, so the title keeps its
 * position. It uses the plain bar rather than the raised one, so it brings no zIndex of its own.
 */
import type { ReactElement, ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { H1 } from '@/Component/Theme/StyledText'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { CaretLeftIcon } from './CaretLeftIcon'
import { CloseIcon } from './CloseIcon'
import { HeaderButton } from './HeaderButtons'
import { HeaderBar, HeaderColumn } from './ScreenHeader__Container'

interface Props {
  title?: string
  /**
   * Null and false render nothing, which allows a condition such as isFirst && element.
   */
  LeftComponents?: 'BACK_BUTTON' | ReactElement | null | false
  /**
   * Used only with 'BACK_BUTTON'; an element has to handle its own presses.
   */
  onPressLeftComponent?: () => void
  RightComponents?: 'CLOSE_BUTTON' | ReactElement | null | false
  /**
   * Used only with 'CLOSE_BUTTON', and like the left one it replaces going back rather than
   * running before it.
   */
  onPressRightComponent?: () => void
  /** Places itself out of the bar's flow. */
  RelativePositionComponent?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** The general header. Its buttons go back unless they are told otherwise. */
export const ScreenHeader = ({
  title,
  LeftComponents,
  onPressLeftComponent,
  RightComponents,
  onPressRightComponent,
  RelativePositionComponent,
  style,
}: Props) => {
  // Passed on as the fallback handler; HeaderButton calls its handler without arguments, so no
  // press event reaches goBack.
  const { goBack } = useAppNavigation()
  return (
    <HeaderBar style={style}>
      <HeaderColumn flex={2} style={styles.side}>
        {LeftComponents === 'BACK_BUTTON' ? (
          <HeaderButton fades label="이전 화면" onPress={onPressLeftComponent ?? goBack}>
            <CaretLeftIcon />
          </HeaderButton>
        ) : (
          LeftComponents
        )}
      </HeaderColumn>
      <HeaderColumn flex={7} style={styles.middle}>
        {title ? (
          <H1 role="heading" style={styles.title}>
            {title}
          </H1>
        ) : null}
      </HeaderColumn>
      <HeaderColumn flex={2} style={[styles.side, styles.right]}>
        {RightComponents === 'CLOSE_BUTTON' ? (
          <HeaderButton fades label="닫기" onPress={onPressRightComponent ?? goBack} style={styles.close}>
            <CloseIcon />
          </HeaderButton>
        ) : (
          RightComponents
        )}
      </HeaderColumn>
      {RelativePositionComponent}
    </HeaderBar>
  )
}

/**
 * With 330 units inside the padding, the shares 2 : 7 : 2 give 60, 210 and 60, which centres the
 * title in the bar.
 */
const styles = StyleSheet.create({
  side: { flexDirection: 'row', alignItems: 'center' },
  right: { justifyContent: 'flex-end' },
  close: { alignItems: 'flex-end' },
  middle: { alignItems: 'center', justifyContent: 'center' },
  title: { ...font.bold, textAlign: 'center' },
})
