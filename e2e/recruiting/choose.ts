/*
 * Picks a named option from the last combobox matching a field.
 */
import type { Page } from '@playwright/test'

export async function choose(page: Page, field: string, option: string) {
  await page.getByRole('combobox', { name: field }).last().click()
  await page.getByRole('option', { name: option }).click()
}
