import type { Page } from '@playwright/test'
import { PASSWORD } from '../../sandbox/accounts'

export const sidebar = (page: Page) => page.getByRole('navigation', { name: 'Menu' })
export const sidebarEntry = (page: Page, name: string) => sidebar(page).getByRole('button', { name, exact: true })

export async function submitSignIn(page: Page, login: string, password = PASSWORD) {
  const form = page.locator('form[aria-labelledby="sign-in-title"]')
  await form.locator('[name="login"]').fill(login)
  await form.locator('[name="password"]').fill(password)
  await form.locator('[type="submit"]').click()
}

export async function logOut(page: Page) {
  await page.getByRole('banner').getByRole('button').last().click()
  await page.getByRole('menuitem', { name: 'Log Out' }).click()
}
