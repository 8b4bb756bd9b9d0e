/*
 * Gives the assistant tests their locators and a way to ask a question. openPanel clicks the
 * launcher but doesn't wait for the dialog: what it returns is looked up afresh at each use, so
 * later actions do the waiting.
 */
import type { Page } from '@playwright/test'

export const launcher = (page: Page) => page.getByTitle('AI assistant', { exact: true })

export async function openPanel(page: Page) {
  await launcher(page).click()
  const panel = page.getByRole('dialog', { name: 'AI assistant' })
  const composer = panel.getByRole('textbox', { name: 'Type a question…' })
  return {
    panel,
    composer,
    log: panel.getByRole('log'),
    button: (name: string | RegExp) => panel.getByRole('button', { name, exact: true }),
    ask: async (question: string) => {
      await composer.fill(question)
      await panel.getByRole('button', { name: 'Send', exact: true }).click()
    },
  }
}

export const tourCard = (page: Page) => page.getByRole('region', { name: 'Step-by-step tour' })
