/*
 * Drives the party type form in a browser and compares positions on screen. One test takes the
 * line offsets of a text in the editor, saves it, and expects the same offsets where the page
 * shows it. The other holds back the editor's script and checks that a field further down keeps
 * its height when the script arrives.
 */
import type { Locator, Route } from '@playwright/test'
import { button } from '../support/controls'
import { expect, test } from '../support/test'

/** Where each line stands below the first one. */
const layout = (text: Locator) =>
  text.locator('p').evaluateAll((lines) => {
    // Tops are taken relative to the first paragraph and rounded, so 100, 124.4 and 172 become [0,
    // 24, 72]. That lets the editor and the page be compared although they stand at different
    // heights.
    const tops = lines.map((line) => line.getBoundingClientRect().top)
    return tops.map((top) => Math.round(top - (tops[0] ?? 0)))
  })

test('blanks and blank lines show as they were written', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/party-setup')
  const type = page.getByRole('button', { name: /^Mages, Active/ })
  await button(type.locator('..'), 'Edit').click()
  const form = page.getByRole('dialog')
  const field = form.getByRole('textbox', { name: 'Description' })
  await field.fill('')
  await page.keyboard.type('Two tanks\n\nHealers')
  await page.keyboard.press('Shift+Enter')
  await page.keyboard.type('\nMages')
  const written = await layout(field)

  // In a list Tab changes the text, so Escape leads out of it, and not out of the form.
  await page.keyboard.press('Escape')
  await expect(form.getByRole('toolbar').getByRole('button').first()).toBeFocused()
  await button(form, 'Save').click()
  await expect(form).toHaveCount(0)
  expect(sandbox.requests('PUT /party-types/*')).toHaveLength(1)
  await type.click()
  expect(await layout(page.getByText('Two tanks').locator('..'))).toEqual(written)
})

test('the form below the editor stays in place when it arrives', async ({ page, signIn }) => {
  const asked = Promise.withResolvers<Route>()
  // Resolving with the route leaves the request pending until continue() is called on it, and the
  // field is measured in that gap.
  await page.route('**/RichTextEditor-*.js', asked.resolve)
  await signIn('leader', '/party-setup')
  await button(page.getByRole('button', { name: /^Mages, Active/ }).locator('..'), 'Edit').click()
  const form = page.getByRole('dialog')
  const below = form.getByLabel('Coefficient')
  const editor = await asked.promise
  await expect(below).toBeInViewport()
  const place = await below.boundingBox()
  await editor.continue()
  await expect(form.getByRole('toolbar')).toBeVisible()
  expect((await below.boundingBox())?.y).toBe(place?.y)
})
