/*
 * Loads the accounts for the `jwt` in the route and puts the header, the list and the button
 * together. The parts share their state through the screen's store, not through props.
 */
import { useEffect } from 'react'
import { Screen } from '@/Component/Container'
import type { ScreenProps } from '@/Navigation/routes'
import { useBackKey } from '@/Navigation/useBackKey'
import { MultiAccountBottomButton } from './MultiAccountBottomButton'
import { MultiAccountHeaderSection } from './MultiAccountHeaderSection'
import { MultiAccountListSection } from './MultiAccountListSection'
import { useMultiAccountScreenStore } from './multiAccountScreenStore'

/** Somebody with several accounts chooses the one to go on with. */
export const MultiAccountScreen = ({ route }: ScreenProps<'MultiAccountScreen'>) => {
  const { jwt } = route.params

  // Runs on mount, and again if the route brings another `jwt`.
  useEffect(() => {
    useMultiAccountScreenStore.getState().getAccounts(jwt)
  }, [jwt])
  // The store decides what a back press does; its answer is returned.
  useBackKey(() => useMultiAccountScreenStore.getState().handleBackButton())

  return (
    <Screen
      ScreenHeader={<MultiAccountHeaderSection />}
      ScreenContent={<MultiAccountListSection jwt={jwt} />}
      BottomButton={<MultiAccountBottomButton />}
    />
  )
}
