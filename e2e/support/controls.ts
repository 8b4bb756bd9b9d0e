import type { Locator, Page } from '@playwright/test'
import type { ToastType } from '@/components/Toast/useToast'

export const button = (scope: Page | Locator, name: string | RegExp) => scope.getByRole('button', { name, exact: true })

export const dialog = (page: Page, name: string) => page.getByRole('dialog', { name, exact: true })

/** Every toast on screen, or those of one type. */
export const toast = (page: Page, type?: ToastType) => page.locator(type ? `[data-toast="${type}"]` : '[data-toast]')

export const toastSaying = (page: Page, text: string) => toast(page).filter({ hasText: text })

/** Picks the first option that matches. Of several selects of one name the last is taken: a dialog's, not the page's. */
export async function choose(page: Page, select: string | Locator, option: string | RegExp) {
  await (typeof select === 'string' ? page.getByRole('combobox', { name: select }).last() : select).click()
  await page.getByRole('option', { name: option }).first().click()
  // While a list fades out, its options would be found in place of the next list's. A multiple choice stays open.
  await page.locator('[role="listbox"][aria-multiselectable="false"]').waitFor({ state: 'detached' })
}
