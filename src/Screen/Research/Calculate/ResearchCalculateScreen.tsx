/*
 * Puts the cost calculator together: the provider wraps the whole screen, so the header, the
 * sections and the bottom area share one state that starts from the route's initialInput. The
 * sections change the conditions, the bottom area shows their price, and the right button hands
 * the input over to goOnToForm.
 */
import { StyleSheet } from 'react-native'
import { Screen } from '@/Component/Container'
import { TitleAndCloseIconScreenHeader } from '@/Component/Header'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import type { ScreenProps } from '@/Navigation/routes'
import { goOnToForm } from './goOnToForm'
import { ResearchCalculateBottomButtons } from './ResearchCalculateBottomButtons'
import { ResearchCalculateProvider, useCalculateContext } from './ResearchCalculateProvider'
import { ResearchCalculateSections } from './ResearchCalculateSections'
import { ResearchCalculateCostRowSection } from './Section/ResearchCalculateCostRowSection'

/**
 * May be undefined when the screen is opened without params; spreading it into goOnToForm then
 * adds nothing, and the upload branch is taken.
 */
type Opening = ScreenProps<'ResearchCalculateScreen'>['route']['params']

/** Tells what registering a project costs, before anybody writes it. */
export const ResearchCalculateScreen = ({ route: { params } }: ScreenProps<'ResearchCalculateScreen'>) => (
  <ResearchCalculateProvider initialInput={params?.initialInput}>
    <Screen
      ScreenHeader={<ResearchCalculateScreenHeader />}
      ScreenContent={<ResearchCalculateSections />}
      contentContainerStyle={styles.content}
      BottomButton={<BottomArea opening={params} />}
    />
  </ResearchCalculateProvider>
)

const ResearchCalculateScreenHeader = () => <TitleAndCloseIconScreenHeader title="등록 비용 계산기" />

/**
 * A component of its own because useCalculateContext works only below the provider, which
 * ResearchCalculateScreen itself renders.
 */
const BottomArea = ({ opening }: { opening: Opening }) => {
  const navigation = useAppNavigation()
  const input = useCalculateContext(state => state.input)
  return (
    <>
      <ResearchCalculateCostRowSection />
      <ResearchCalculateBottomButtons
        isNeedTwoButton
        onLeftPress={navigation.goBack}
        onRightPress={() => goOnToForm({ navigation, input, ...opening })}
      />
    </>
  )
}

const styles = StyleSheet.create({ content: { paddingBottom: moderateScale(56) } })
