import { useEffect } from 'react'
import { Screen } from '@/Component/Container'
import { backKey } from '@/Device/backKey'
import type { ScreenProps } from '@/Navigation/routes'
import { MultiAccountBottomButton } from './MultiAccountBottomButton'
import { MultiAccountHeaderSection } from './MultiAccountHeaderSection'
import { MultiAccountListSection } from './MultiAccountListSection'
import { useMultiAccountScreenStore } from './multiAccountScreenStore'

/** Somebody with several accounts chooses the one to go on with. */
export const MultiAccountScreen = ({ route }: ScreenProps<'MultiAccountScreen'>) => {
  const { jwt } = route.params

  useEffect(() => {
    const { getAccounts, handleBackButton } = useMultiAccountScreenStore.getState()
    getAccounts(jwt)
    return backKey.onPress(handleBackButton)
  }, [jwt])

  return (
    <Screen
      ScreenHeader={<MultiAccountHeaderSection />}
      ScreenContent={<MultiAccountListSection jwt={jwt} />}
      BottomButton={<MultiAccountBottomButton />}
    />
  )
}
