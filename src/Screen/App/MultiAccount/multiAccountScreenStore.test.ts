/*
 * Runs the store against a test platform: one merge that fails, then the same merge again, which
 * succeeds.
 */
import { expect, test } from 'vitest'
import { useUserStore } from '@/Store/Member/userStore'
import { shownText, startPlatform } from '@/Store/testPlatform'
import { useMultiAccountScreenStore } from './multiAccountScreenStore'

const platform = startPlatform()
const screen = useMultiAccountScreenStore.getState

test('a refused merge keeps the choice; one into the own account keeps the member', async () => {
  await platform.logIn('linked')
  const { jwt, user } = useUserStore.getState()
  await screen().getAccounts(jwt)
  expect(screen().accounts).toHaveLength(2)

  // The member's own account is chosen, so the later success must leave them logged in.
  screen().setSelectedAccountId(user._id)
  // Fails one call only, so the second try below gets through without choosing again.
  platform.operate('fail-calls', { kind: 'ERROR', calls: 1, path: 'choose-account' })
  expect(await screen().chooseAccount()).toBe(false)
  expect(screen()).toMatchObject({ selectedAccountId: user._id, loading: false })

  expect(await screen().chooseAccount()).toBe(true)
  expect(shownText()).toBe('계정 통합 요청이 완료되었습니다.')
  expect(useUserStore.getState().isLoggedIn()).toBe(true)
})
