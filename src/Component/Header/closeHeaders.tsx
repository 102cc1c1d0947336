// The headers of flows that are closed rather than left.
import { StyleSheet } from 'react-native'
import { H3 } from '@/Component/Theme/StyledText'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { CaretLeftIcon } from './CaretLeftIcon'
import { CloseIcon } from './CloseIcon'
import { HeaderButton } from './HeaderButtons'
import { HeaderTitle } from './HeaderTitle'
import { HeaderColumn, ScreenHeader__Container } from './ScreenHeader__Container'

interface StepProps {
  title: string
  /**
   * Has no fallback, unlike onPressClose: the wizard itself must move to its previous step, since
   * going back would leave the whole screen.
   */
  onPressBack?: () => void
  onPressClose?: () => void
}

/** For wizards: a step back on the left, the way out on the right. */
export const StepScreenHeader = ({ title, onPressBack, onPressClose }: StepProps) => {
  // Serves only the close button. The back control needs no label, because its visible text names
  // it.
  const { goBack } = useAppNavigation()
  return (
    <ScreenHeader__Container>
      <HeaderButton onPress={onPressBack} style={styles.stepControl}>
        <CaretLeftIcon />
        <H3 style={styles.bold}>이전</H3>
      </HeaderButton>
      <HeaderColumn flex={3} style={styles.middle}>
        <HeaderTitle title={title} />
      </HeaderColumn>
      <HeaderButton label="닫기" onPress={onPressClose ?? goBack} style={[styles.stepControl, styles.atEnd]}>
        <CloseIcon />
      </HeaderButton>
    </ScreenHeader__Container>
  )
}

interface TitleAndCloseProps {
  title: string
  onPressClose?: () => void
}

/**
 * Shares of 1 : 5 : 1 leave more room for the title than the wizard's header does; the empty first
 * column balances the one with the close button.
 */
export const TitleAndCloseIconScreenHeader = ({ title, onPressClose }: TitleAndCloseProps) => {
  const { goBack } = useAppNavigation()
  return (
    <ScreenHeader__Container>
      <HeaderColumn flex={1} />
      <HeaderColumn flex={5} style={styles.middle}>
        <HeaderTitle title={title} />
      </HeaderColumn>
      <HeaderColumn flex={1} style={styles.right}>
        <HeaderButton label="닫기" onPress={onPressClose ?? goBack} style={styles.right}>
          <CloseIcon />
        </HeaderButton>
      </HeaderColumn>
    </ScreenHeader__Container>
  )
}

/**
 * stepControl's flex of 1 takes over from the button's fixed width, so both controls get one fifth
 * of the row and the title three. As the direction becomes a row, justifyContent now places the
 * content horizontally, and atEnd must follow stepControl in the list to win.
 */
const styles = StyleSheet.create({
  stepControl: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start' },
  atEnd: { justifyContent: 'flex-end' },
  middle: { alignItems: 'center' },
  right: { alignItems: 'flex-end' },
  bold: { ...font.bold },
})
