/** Every flow has a platform of its own, which also serves the exported app. */
import { test as base, expect } from '@playwright/test'
import { listen } from '../server/listen'
import { createPlatform } from '../server/platform'
import type { World } from '../server/world'

export const test = base.extend<{ platform: { url: string; world: World } }>({
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names of the fixtures from this pattern
  platform: async ({}, use) => {
    const platform = createPlatform({ now: () => new Date() })
    const { url, stop } = await listen(platform, { pages: process.env.FLOW_PAGES ?? 'dist' })
    await use({ url, world: platform.world })
    await stop()
  },
  baseURL: ({ platform }, use) => use(platform.url),
})

export { expect }
