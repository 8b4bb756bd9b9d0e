/*
 * Shared steps for the shell tests: finding the sidebar and its entries, signing in through the
 * form, logging out, and preparing the storage of a view-as session. The steps that click return
 * without waiting for the page that follows, so callers have to wait for it themselves.
 */
import type { Page } from '@playwright/test'
import { STORAGE_KEYS } from '@/store/storageKeys'
import { PASSWORD } from '../../sandbox/accounts'
import type { Sandbox } from '../../sandbox/server'

export const HOUR_MS = 3_600_000

export const sidebar = (page: Page) => page.getByRole('navigation', { name: 'Menu' })
export const sidebarEntry = (page: Page, name: string) => sidebar(page).getByRole('button', { name, exact: true })

export async function submitSignIn(page: Page, login: string, password = PASSWORD) {
  // Goes by attributes and not by labels, so the form is found in any language.
  const form = page.locator('form[aria-labelledby="sign-in-title"]')
  await form.locator('[name="login"]').fill(login)
  await form.locator('[name="password"]').fill(password)
  await form.locator('[type="submit"]').click()
}

export async function logOut(page: Page) {
  await page.getByRole('banner').getByRole('button').last().click()
  await page.getByRole('menuitem', { name: 'Log Out' }).click()
}

/** Sign-in options for an administrator who looks at the program as "member", coming from the console's settings. */
export function viewingAsMember(sandbox: Sandbox, lastsMs = HOUR_MS) {
  const admin = sandbox.signIn('sysadmin')
  // The page runs on this read-only session, while the administrator's own is kept beside it for
  // the way back.
  const viewed = sandbox.signIn('member', { readOnly: true, expiresAt: new Date(Date.now() + lastsMs).toISOString() })
  const storage = {
    [STORAGE_KEYS.TOKEN]: viewed.token,
    [STORAGE_KEYS.USER]: JSON.stringify(viewed),
    [STORAGE_KEYS.VIEW_AS_ADMIN]: JSON.stringify({ token: admin.token, user: admin, returnTo: '/admin/settings' }),
  }
  return { storage }
}
