// The headers of screens that are left by going back. Without a handler of their own they go back one screen.
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useAppNavigation } from '@/Navigation/navigation'
import { ScreenHeaderBackButton } from './HeaderButtons'
import { HeaderTitle } from './HeaderTitle'
import { HeaderColumn, ScreenHeader__Container } from './ScreenHeader__Container'

interface BackButtonAndTitleProps {
  /**
   * A string becomes a heading, or nothing when empty; any other node is rendered as given and has
   * to bring its own heading role.
   */
  title: ReactNode
  onPressBackButton?: () => void
}

/**
 * The shares 1 : 3 : 1 include an empty last column. Without it the title would be centred in the
 * space beside the button and not in the bar.
 */
export const BackButtonAndTitleScreenHeader = ({ title, onPressBackButton }: BackButtonAndTitleProps) => {
  const { goBack } = useAppNavigation()
  return (
    <ScreenHeader__Container>
      <HeaderColumn flex={1}>
        <ScreenHeaderBackButton onPress={onPressBackButton ?? goBack} />
      </HeaderColumn>
      <HeaderColumn flex={3} style={styles.middle}>
        {typeof title === 'string' ? <HeaderTitle title={title} /> : title}
      </HeaderColumn>
      <HeaderColumn flex={1} />
    </ScreenHeader__Container>
  )
}

interface BackButtonAndFunctionProps {
  rightComponents?: ReactNode
  onPressBackIcon?: () => void
}

/**
 * Has no title, so two children pushed to the ends are enough and no columns are needed. The View
 * around the right side remains even when it is empty.
 */
export const BackButtonAndFunctionScreenHeader = ({
  rightComponents,
  onPressBackIcon,
}: BackButtonAndFunctionProps) => {
  const { goBack } = useAppNavigation()
  return (
    <ScreenHeader__Container style={styles.bothEnds}>
      <ScreenHeaderBackButton onPress={onPressBackIcon ?? goBack} />
      <View>{rightComponents}</View>
    </ScreenHeader__Container>
  )
}

interface BackButtonProps {
  /**
   * Reaches the bar itself, where it also takes part in the height calculation.
   */
  style?: StyleProp<ViewStyle>
  onPressBackIcon?: () => void
}

export const BackButtonScreenHeader = ({ style, onPressBackIcon }: BackButtonProps) => {
  const { goBack } = useAppNavigation()
  return (
    <ScreenHeader__Container style={style}>
      <ScreenHeaderBackButton onPress={onPressBackIcon ?? goBack} />
    </ScreenHeader__Container>
  )
}

interface FullOptionProps {
  title: string
  rightComponents?: ReactNode
}

/**
 * Takes no handler for the back button, which therefore goes back one screen. The right components
 * lie outside the row's flow, so their width never moves the title; wide ones can reach over it.
 */
export const FullOptionScreenHeader = ({ title, rightComponents }: FullOptionProps) => {
  const { goBack } = useAppNavigation()
  return (
    <ScreenHeader__Container style={styles.bothEnds}>
      <HeaderColumn flex={1}>
        <ScreenHeaderBackButton onPress={goBack} />
      </HeaderColumn>
      <HeaderColumn flex={3} style={styles.middle}>
        <HeaderTitle title={title} />
      </HeaderColumn>
      <HeaderColumn flex={1} />
      <View style={styles.rightEdge}>{rightComponents}</View>
    </ScreenHeader__Container>
  )
}

/**
 * rightEdge is measured from the bar's edge and not from its padding, as absolute placement
 * ignores the padding.
 */
const styles = StyleSheet.create({
  bothEnds: { justifyContent: 'space-between' },
  middle: { alignItems: 'center' },
  rightEdge: { position: 'absolute', right: 10 },
})
