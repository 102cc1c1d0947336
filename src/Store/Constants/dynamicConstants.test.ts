/*
 * Tests how the constant stores take over what the server sends and what their look-ups answer
 * afterwards. The tests feed the stores through the update functions and read them with getState,
 * so nothing is rendered.
 */
import { afterEach, expect, test } from 'vitest'
import { setClock } from '@/Helper/clock'
import type { AppConstants } from '@/Model/constants/appConstants'
import { researchConstants } from '@/Model/constants/research'
import { serviceConstants } from '@/Model/constants/service'
import { updateResearchConstants, useDynamicResearchConstant } from './dynamicResearchConstant'
import { updateServiceConstants, useDynamicServiceConstant } from './dynamicServiceConstant'
import { updateUserConstants, useDynamicUserConstant } from './dynamicUserConstant'

// The event test sets a clock of its own, which must not outlive it.
afterEach(() => setClock())

test('what the server sends replaces a constant whole, unless it is nonsense, and everything else stays', () => {
  // The entries take different ways through takeConstants: SERVICE_STATUS is an object like the
  // built-in one and replaces it, null is refused, and a list is dropped where the built-in value
  // is of another kind. The user part is absent altogether, which must change nothing.
  const reply: AppConstants = JSON.parse(
    '{"service":{"SERVICE_STATUS":{"available":false},"feedbackTypes":null,"APP_VERSION_INFO":[]},"research":{}}',
  )
  updateServiceConstants(reply.service)
  updateResearchConstants(reply.research)
  updateUserConstants(reply.user)

  // The getter is taken out first, since serviceConstants has no such function and toEqual would
  // report it as a difference.
  const { getOngoingStudentEvent, ...service } = useDynamicServiceConstant.getState()
  expect(service).toEqual({ ...serviceConstants, SERVICE_STATUS: { available: false } })
  expect(getOngoingStudentEvent()).toBeUndefined()
  expect(useDynamicResearchConstant.getState()).toMatchObject(researchConstants)
  expect(useDynamicUserConstant.getState().getCreditHistoryName('PARTICIPATE_RESEARCH')).toBe('기타')
})

test('look-ups follow the lists of the server, also one that was taken before these came', () => {
  // These functions are taken before the update. They read the state at each call, so the old
  // references have to answer from the new lists.
  const { getResearchTypeInfo, isPincruxTypeOfResearch, getIsSupportedLink } =
    useDynamicResearchConstant.getState()
  expect(isPincruxTypeOfResearch('PINCRUX')).toBe(true)
  expect(getIsSupportedLink('https://forms.gle/abc')).toBe(true)

  updateResearchConstants({ PROJECT_TYPES: [], forms: [{ includingURLs: ['.form.example/'] }] })
  expect(getResearchTypeInfo('PINCRUX')).toMatchObject({ value: 'ETC', type: 'RESEARCH' })
  expect(isPincruxTypeOfResearch('PINCRUX')).toBe(false)
  expect(getIsSupportedLink('https://forms.gle/abc')).toBe(false)
  expect(getIsSupportedLink('http://my.form.example/abc')).toBe(true)
})

test('a student event runs from its first moment to its last', () => {
  // The shift is in milliseconds: the event is checked 1 ms before its start, at its start, at its
  // end and 1 ms after it, and both edges count as running. `later` stands first in the list but
  // is passed over, since it has not begun.
  const [start, end] = ['2024-03-05T00:00:00.000Z', '2024-03-06T00:00:00.000Z']
  const event = { name: '개강', startAt: start, endAt: end, destination: {} }
  const later = { name: '종강', startAt: '2024-06-20T00:00:00.000Z', destination: {} }
  updateServiceConstants({ studentEvents: [later, event] })
  const nameAt = (time: string, shift = 0) => {
    setClock(() => new Date(time).getTime() + shift)
    return useDynamicServiceConstant.getState().getOngoingStudentEvent()?.name
  }
  expect([nameAt(start, -1), nameAt(start), nameAt(end), nameAt(end, 1)]).toEqual([
    undefined,
    '개강',
    '개강',
    undefined,
  ])
})
