import type { Page } from '@playwright/test'

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
export const dialog = (page: Page, name: string) => page.getByRole('dialog', { name, exact: true })

export async function actOn(page: Page, nickname: string, action: string) {
  await page.getByRole('tabpanel').getByRole('button', { name: nickname }).click()
  await dialog(page, nickname).getByRole('button', { name: action }).click()
}

export async function choose(page: Page, select: string, option: string) {
  await page.getByRole('combobox', { name: select, exact: true }).click()
  await page.getByRole('option', { name: option, exact: true }).click()
}
