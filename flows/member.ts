/** Every flow has a platform of its own, which also serves the exported app. */
import { test as base, expect } from '@playwright/test'
import { listen } from '../server/listen'
import { createPlatform } from '../server/platform'

export const test = base.extend<{ platformUrl: string }>({
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names of the fixtures from this pattern
  platformUrl: async ({}, use) => {
    const { url, stop } = await listen(createPlatform({ now: () => new Date() }), { pages: 'dist' })
    await use(url)
    await stop()
  },
  baseURL: ({ platformUrl }, use) => use(platformUrl),
})

export { expect }
