/*
 * Checks the path on which the server books a visit but its answer gets lost: the store has no
 * reply, refreshes the balance and opens no modal.
 */
import { expect, test } from 'vitest'
import { useUserStore } from '@/Store/Member/userStore'
import { startPlatform } from '@/Store/testPlatform'
import { useVoteAdvertisementScreenStore } from './voteAdvertisementScreenStore'

const platform = startPlatform()

test('the balance follows a visit whose answer was lost, without thanks for it', async () => {
  await platform.logIn('newcomer')
  // Kept from before the visit, so the check holds whatever the newcomer starts with.
  const { credit } = useUserStore.getState().user
  platform.loseAnswer('POST votes/advertisement/participate')
  await useVoteAdvertisementScreenStore.getState().participateAdvertisementVote({ voteId: 'vote-cafe-ad' })
  await platform.calm()
  expect(useUserStore.getState().user.credit).toBe(credit + 30)
  expect(useVoteAdvertisementScreenStore.getState().modalVisible).toBe(false)
})
