import { expect, test } from 'vitest'
import { changeStoredList, getJsonStorage, getStorage, setStorage } from './storage'

test('two changes of a list at once are both kept, also when nobody can read what was there', async () => {
  await setStorage('VOTE_PARTICIPATIONS', 'no list')
  const add = (item: number) => changeStoredList<number>('VOTE_PARTICIPATIONS', items => [...items, item])
  await Promise.all([add(1), add(2)])
  expect(await getJsonStorage('VOTE_PARTICIPATIONS')).toEqual([1, 2])
  expect(await getStorage('never written')).toBeNull()
})
