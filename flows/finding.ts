/** Where flows find what they need again and again: a member's record, and what stands on the screen. */
import { expect, type FrameLocator, type Locator, type Page } from '@playwright/test'
import type { World } from '../server/world'

type Place = Page | Locator | FrameLocator

/** By the name before `@tolvane.example`. */
export const memberOf = (world: World, name: string) => {
  const member = world.membersByEmail.get(`${name}@tolvane.example`)
  if (!member) throw new Error(`There is no member ${name}`)
  return member
}

export const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })

export const button = (place: Place, name: string | RegExp) =>
  place.getByRole('button', { name, exact: true })

export const press = (place: Place, name: string | RegExp) =>
  button(place, name)
    .or(place.getByRole('link', { name, exact: true }))
    .click()

export const modalOf = (page: Page) => page.getByRole('dialog')

/** A list draws only what is near. */
export const scrollTo = async (page: Page, shown: Locator) => {
  await page.mouse.move(195, 500)
  await expect(async () => {
    await page.mouse.wheel(0, 500)
    await expect(shown).toBeVisible({ timeout: 200 })
  }).toPass({ intervals: [0] })
}
