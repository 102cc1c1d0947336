/*
 * Drives the landing store against the test platform without any screen: overtaking requests,
 * paging to the end, and offers from outside. The platform is started once, while each test makes
 * a landing store of its own.
 */
import { expect, test } from 'vitest'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { shownText, startPlatform } from '@/Store/testPlatform'
import { createResearchLanding } from './ResearchLandingScreenProvider'

const platform = startPlatform()
const typeOf = (value: string) => useDynamicResearchConstant.getState().getResearchTypeInfo(value)
const idsOf = (landing: ReturnType<typeof createResearchLanding>) =>
  landing.getState().selectedTypeProjects.items.map(({ _id }) => _id)

test('a late answer for one type never fills the list of another', async () => {
  const landing = createResearchLanding()
  const late = platform.slowDown('GET researches')
  const first = landing.getState().setSelectedProjectType(typeOf('SURVEY'))
  // Waits until the first request is really out; otherwise the second choice might not overtake
  // it.
  await late.asked
  await landing.getState().setSelectedProjectType(typeOf('UIUX'))
  const shown = idsOf(landing)
  // The late answer is let go only after the second list was noted down. Awaiting `first` then
  // gives it the chance to do harm before the comparison.
  late.deliver()
  await first
  expect(idsOf(landing)).toEqual(shown)
  // Equal lists alone could both be empty, so one project of the second type must be there.
  expect(shown.map(id => platform.world.researches.get(id)?.type)).toContain('UIUX')
  expect(shown.map(id => platform.world.researches.get(id)?.type)).not.toContain('SURVEY')
})

test('scrolling brings every page of a type once, and then says that this was all', async () => {
  const landing = createResearchLanding()
  await landing.getState().setSelectedProjectType(typeOf('SURVEY'))
  const firstPage = idsOf(landing)
  // The loop ends by noMore alone, so paging that never reports its end would hang here.
  while (!landing.getState().selectedTypeProjects.noMore) await landing.getState().loadMoreResearches()
  const all = idsOf(landing)
  expect(all.length).toBeGreaterThan(firstPage.length)
  // A set drops repeated ids, so equal sizes mean that no project came twice.
  expect(new Set(all).size).toBe(all.length)

  await landing.getState().loadMoreResearches()
  expect(shownText()).toBe('더 가져올 프로젝트가 없습니다')
})

test('offers from outside are asked for anew; without any the member is told', async () => {
  const landing = createResearchLanding()
  await landing.getState().setSelectedProjectType(typeOf('PINCRUX'))
  expect(idsOf(landing)).toEqual([...platform.world.pincruxAdvertisements.keys()])

  // The same type is chosen again after the offers are gone. If the former answer were kept, the
  // list would not be empty and no message would appear.
  platform.world.pincruxAdvertisements.clear()
  await landing.getState().setSelectedProjectType(typeOf('PINCRUX'))
  expect(shownText()).toBe('해당 카테고리의 프로젝트가 없습니다')
})
