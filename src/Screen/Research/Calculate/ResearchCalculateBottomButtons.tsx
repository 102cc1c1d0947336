/*
 * Draws the calculator's bottom buttons and ties the right one to the shared calculator state: it
 * stays disabled until canGoOn accepts the conditions and no price is pending. What a press does
 * is left to the caller, while the readiness comes from ResearchCalculateProvider, so the
 * component has to be rendered below it.
 */
import { StyleSheet } from 'react-native'
import { BottomButton } from '@/Component/Button'
import { BottomButtonContainer } from '@/Component/Container'
import { themeColors } from '@/Component/Theme/theme'
import { canGoOn } from './calculatorRules'
import { useCalculateContext } from './ResearchCalculateProvider'

const { grey } = themeColors()

interface Props {
  /** Without it the right button stands alone. */
  isNeedTwoButton?: boolean
  leftButtonText?: string
  rightButtonText?: string
  onLeftPress?: () => void
  onRightPress?: () => void
  /** The smallest reward that the author may set. */
  MINIMUM_MANUAL_CREDIT?: number
}

export const ResearchCalculateBottomButtons = ({
  isNeedTwoButton = false,
  leftButtonText = '다음에 하기',
  rightButtonText = '이어서 등록하기',
  onLeftPress,
  onRightPress,
  MINIMUM_MANUAL_CREDIT = 300,
}: Props) => {
  // Without a minimum from the caller the rule judges the credit against 300;
  // ResearchCalculateScreen passes none.
  const isReady = useCalculateContext(state => canGoOn(state, MINIMUM_MANUAL_CREDIT))
  return (
    <BottomButtonContainer>
      {isNeedTwoButton && (
        <BottomButton
          color="GREY"
          priority="SECONDARY"
          text={leftButtonText}
          onPress={onLeftPress}
          style={styles.left}
        />
      )}
      <BottomButton text={rightButtonText} disabled={!isReady} onPress={onRightPress} />
    </BottomButtonContainer>
  )
}

// Two grey buttons side by side stay two.
const styles = StyleSheet.create({ left: { borderRightWidth: 2, borderRightColor: grey.white } })
