/*
 * Leads a member from entering a code to the welcome page, both fed by one store that lives in the
 * provider. `partnerRegistrationStep` selects the page and the button together, and a successful
 * registration is what sets it to 'COMPLETE'. The modal is mounted at both steps and opens when
 * the store says so.
 */
import { StyleSheet } from 'react-native'
import { BottomButton } from '@/Component/Button'
import { BottomButtonContainer, Screen } from '@/Component/Container'
import { BackButtonAndTitleScreenHeader } from '@/Component/Header'
import { StepButtons } from '@/Component/Motion/StepButtons'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import { PartnerRegistrationCodePage } from './PartnerRegistrationCodePage'
import { PartnerRegistrationCompletePage } from './PartnerRegistrationCompletePage'
import { PartnerRegistrationModal } from './PartnerRegistrationModal'
import {
  PartnerRegistrationProvider,
  SHORTEST_ASSOCIATION_CODE,
  usePartnerRegistrationState,
  usePartnerRegistrationStore,
} from './partnerRegistrationStore'

/** A member joins a partner association by its code. */
export const PartnerRegistrationScreen = () => (
  <PartnerRegistrationProvider opening={undefined}>
    <PartnerRegistration />
  </PartnerRegistrationProvider>
)

/**
 * Needs the provider around it, since the step comes from the store. That step is also the `key`
 * of `StepButtons`, which is mounted anew when the registration completes.
 */
const PartnerRegistration = () => {
  const step = usePartnerRegistrationState(state => state.partnerRegistrationStep)
  const isComplete = step === 'COMPLETE'
  return (
    <Screen
      ScreenHeader={<PartnerRegistrationScreenHeader />}
      ScreenContent={isComplete ? <PartnerRegistrationCompletePage /> : <PartnerRegistrationCodePage />}
      BottomButton={
        <BottomButtonContainer>
          <StepButtons key={step} style={styles.buttons}>
            {isComplete ? <CompleteButton /> : <CodeButton />}
          </StepButtons>
        </BottomButtonContainer>
      }
      Modal={<PartnerRegistrationModal />}
      contentContainerStyle={styles.content}
    />
  )
}

const PartnerRegistrationScreenHeader = () => <BackButtonAndTitleScreenHeader title="파트너 등록" />

/**
 * Goes straight to the registration with an association, so a code that is too short for one must
 * not get through.
 */
const CodeButton = () => {
  // Counts the characters as typed, without trimming: 9 keep the button disabled, 10 enable it.
  const isLongEnough = usePartnerRegistrationState(
    state => state.input.code.length >= SHORTEST_ASSOCIATION_CODE,
  )
  const inProgress = usePartnerRegistrationState(state => state.inProgress)
  const { registerAsAssociationUser } = usePartnerRegistrationStore().getState()
  return (
    <BottomButton
      text="등록하기"
      disabled={!isLongEnough}
      loading={inProgress}
      onPress={registerAsAssociationUser}
    />
  )
}

/**
 * Resets the navigation to the main tabs instead of going back, as the registration is done and
 * its pages have no further use.
 */
const CompleteButton = () => {
  const navigation = useAppNavigation()
  return (
    <BottomButton
      text="톨바네 이용하기"
      onPress={() => navigation.reset([{ screen: 'LandingBottomTabNavigator', params: {} }])}
    />
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: moderateScale(40) },
  buttons: { flex: 1, flexDirection: 'row' },
})
