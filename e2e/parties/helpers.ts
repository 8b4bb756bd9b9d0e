/*
 * Shared locators for party pages: button names must match exactly, while an option may match in
 * part and the first match is taken.
 */
import type { Locator, Page } from '@playwright/test'

export const toast = (page: Page, text: string) => page.locator('[data-toast]').filter({ hasText: text })

export const button = (scope: Page | Locator, name: string) => scope.getByRole('button', { name, exact: true })

export async function choose(page: Page, field: string, option: string | RegExp) {
  await page.getByRole('combobox', { name: field }).click()
  await page.getByRole('option', { name: option }).first().click()
}
