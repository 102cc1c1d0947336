import { expect, test } from 'vitest'
import { DAY } from '@/Model/durations'
import type { ResearchBill } from '@/Model/research'
import { callPlatform } from '../http/caller'

/** Whoever is asked for: the price is fixed. */
const conditions = [
  {},
  { useGenderScreening: true, targetGenders: ['FEMALE'], useAgeScreening: true, useAdvancedTargeting: true },
]

test.each([
  [0, [16_500, 17_600, 24_200, 30_800]],
  [100, [16_500, 17_600, 24_200, 30_800]],
  [110, [33_000, 33_000, 33_000, 39_600]],
  [250, [49_500, 49_500, 49_500, 49_500]],
  [990, [165_000, 165_000, 165_000, 165_000]],
])(
  '"PAYMENT_PUBLISH" for %i participants costs what was told: by the hundred, with a week for each',
  async (goalParticipants, prices) => {
    const { call, world } = callPlatform()
    const as = 'regular'
    // The author's phone is two minutes ahead.
    const now = Date.now() + 120_000
    const project = {
      title: '산책하기 좋은 시간은?',
      content: '하루 중 언제 걷는지 알려 주세요.',
      type: 'SURVEY',
      originalLink: 'https://form.example/walk',
      uploadMethod: 'PAYMENT_PUBLISH',
      goalParticipants,
      estimatedTime: 3,
    }
    for (const asked of conditions) {
      const [told, ordered]: number[][] = [[], []]
      for (const days of [7, 8, 14, 20]) {
        const body = { ...project, ...asked, deadline: new Date(now + days * DAY).toISOString() }
        const question = { ...body, prevDeadline: new Date(now).toISOString() }
        const { bill }: { bill: ResearchBill } = (
          await call('POST /v1/researches/bill', { as, body: question })
        ).reply
        const { newResearch } = (await call('POST /v2/researches', { as, body })).reply
        told.push(bill.finalPrice)
        ordered.push(world.bills.get(newResearch._id)?.[0].finalPrice ?? 0)
      }
      expect([told, ordered]).toEqual([prices, prices])
    }
  },
)
