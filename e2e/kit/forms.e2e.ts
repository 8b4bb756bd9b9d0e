/*
 * Tests the side form for party types and the display of their stored descriptions. The form tests
 * follow the focus and the request log from opening to closing, while the last test plants HTML in
 * the sandbox before sign-in and examines what the page makes of it.
 */
import { button } from '../support/controls'
import { expect, test } from '../support/test'

test('a side form keeps the keyboard, and Escape closes one layer at a time', async ({ page, signIn }) => {
  await signIn('leader', '/party-setup')
  const opener = button(page, 'Create New')
  const panel = page.getByRole('dialog')
  await opener.press('Enter')
  await expect(panel.locator('[contenteditable]')).toBeVisible()

  // Tab on the last control goes round to the first, and Shift+Tab goes back, so the focus cannot
  // leave the open panel.
  await button(panel, 'Create').press('Tab')
  await expect(button(panel, 'Close')).toBeFocused()
  await page.keyboard.press('Shift+Tab')
  await expect(button(panel, 'Create')).toBeFocused()

  await panel.getByRole('combobox', { name: 'How the drop split counts it' }).press('Enter')
  await expect(page.getByRole('listbox')).toBeVisible()
  // The first Escape belongs to the list alone. If the panel heard it too, the half-filled form
  // would be lost.
  await page.keyboard.press('Escape')
  await expect(page.getByRole('listbox')).toBeHidden()
  await expect(panel).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(panel).toBeHidden()
  await expect(opener).toBeFocused()
})

test('a form is sent once, only when valid and only by its button', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/party-setup')
  const panel = page.getByRole('dialog')
  const title = panel.getByLabel('Title')
  await button(page, 'Create New').click()
  await button(panel, 'Create').click()
  await expect(title).toHaveAccessibleDescription(/required/i)

  await button(panel, 'Icon').click()
  await button(page, 'Ghost Hunter').click()
  await title.fill('Dagger')
  // Enter in the title must not send the form. The title changes right after, so an early send
  // would show in the log as "Dagger".
  await title.press('Enter')
  await title.fill('Daggers')
  // Keeps the first request open during the double click, so the second click meets a form that is
  // still being sent.
  const release = sandbox.delayNext('POST /party-types')
  await button(panel, 'Create').dblclick()
  release()
  await expect(panel).toBeHidden()
  // Matching against a list also checks its length, so a second request would fail here.
  expect(sandbox.requests('POST /party-types')).toMatchObject([{ body: { title: 'Daggers' } }])

  // The form opens anew without the title just sent and without the earlier error.
  await button(page, 'Create New').click()
  await expect(title).toHaveValue('')
  await expect(title).not.toHaveAttribute('aria-invalid', 'true')
})

test('stored HTML shows its formatting and nothing else', async ({ page, signIn, sandbox, watchdog }) => {
  // The browser logs it while the HTML is cleaned.
  watchdog.allow(/^Refusal: Executing inline event handler/)
  const [type] = sandbox.clan.partyTypes
  if (!type) throw new Error('The demo clan has no party type')
  // Each unwanted part carries its own alert number: a click handler, a script, a broken picture
  // and a link. The bold text and the centring are the parts that should survive.
  type.description =
    '<p style="position:fixed;text-align:center" onclick="alert(1)"><strong>Hold the gate</strong>' +
    '<script>alert(2)</script><img src="x" onerror="alert(3)"><a href="javascript:alert(4)">now</a></p>'
  await signIn('leader', '/party-setup')
  // The button's name starts with the title and a comma, and more text follows, hence the pattern.
  await page.getByRole('button', { name: new RegExp(`^${type.title},`) }).press('Space')

  const paragraph = page.getByRole('region', { name: type.title }).locator('p', { hasText: 'Hold the gate' })
  await expect(paragraph.locator('strong')).toBeVisible()
  await expect(paragraph).toHaveCSS('text-align', 'center')
  // One search covers all four alerts, the picture and the fixed position.
  expect(await paragraph.evaluate((element) => element.outerHTML)).not.toMatch(/alert|<img|fixed/)
})
