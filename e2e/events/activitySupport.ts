import type { Locator, Page } from '@playwright/test'
import { readFileSync } from 'node:fs'

export const REPORT_WRITES = 'PUT /clan-event-divisions/*/party/*/activity'

/** A valid picture whose bytes differ from name to name. */
export const picture = (name: string) => ({
  name: `${name}.png`,
  mimeType: 'image/png',
  buffer: Buffer.concat([readFileSync('public/favicon.png'), Buffer.from(name)]),
})

export async function choose(page: Page, select: Locator, option: string | RegExp) {
  await select.click()
  await page.getByRole('option', { name: option }).first().click()
  await page.getByRole('listbox').waitFor({ state: 'detached' })
}
