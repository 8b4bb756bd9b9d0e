/*
 * Locators and steps shared by the tests of the clan split and the party split, so that both find
 * rows, enter amounts and open past periods in the same way.
 */
import { expect, type Page } from '@playwright/test'
import { button } from '../support/controls'

export const REPORT = 'GET /clan-event-divisions/activity-report'

export const partyRow = (page: Page, title: string) => page.getByRole('row').filter({ hasText: title })
export const enterAmount = (page: Page, amount: number) => page.getByPlaceholder('Enter amount').fill(String(amount))

export async function chooseLatestPeriod(page: Page) {
  await button(page, 'View History').click()
  // The select takes the button's place, and its focus.
  await expect(page.getByRole('combobox', { name: 'Select period' })).toBeFocused()
  // Enter opens the list only because the select has the focus.
  await page.keyboard.press('Enter')
  await page.getByRole('option').first().click()
}
