/*
 * Finds a person's button in the open tab panel and then presses an action in their dialog.
 */
import type { Page } from '@playwright/test'
import { dialog } from '../support/controls'

export async function actOn(page: Page, nickname: string, action: string) {
  await page.getByRole('tabpanel').getByRole('button', { name: nickname }).click()
  await dialog(page, nickname).getByRole('button', { name: action }).click()
}
