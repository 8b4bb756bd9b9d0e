/*
 * Checks where the keyboard focus goes when controls are disabled, removed, redrawn or scrolled.
 * Delayed answers hold the page in its in-between states, so the focus can be checked while a
 * request is under way and again after it. Locators are looked up anew at each use, which is how a
 * row or button is found again after being redrawn. The last tests turn to keys that are held
 * down.
 */
import type { Page } from '@playwright/test'
import { REPORT_WRITES } from '../events/activitySupport'
import { allDrawn, edgesOf, section, SHOWCASE } from '../showcase/helpers'
import { button, dialog } from '../support/controls'
import { expect, test } from '../support/test'

const rowOf = (page: Page, name: string) => page.getByRole('row').filter({ hasText: name })

/** What a box that keeps the focus for a control has borrowed, it gives back. */
const expectNothingLeftBehind = (page: Page) => expect(page.locator('[data-holds-focus]')).toHaveCount(0)

test('the focus outlasts a save, its dialog and the reading of the rows', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/boost-check')
  const row = rowOf(page, 'Wren')
  await row.press('Enter')
  const panel = dialog(page, 'Boost Check - Wren')
  await panel.getByRole('button', { name: 'Necklace' }).press('Enter')

  // Both delays are set before saving, because the rows are read again as soon as the write is
  // answered.
  const saved = sandbox.delayNext('PUT /boost-check/user/*')
  const read = sandbox.delayNext('GET /boost-check/*')
  await button(panel, 'Save').press('Enter')
  // While the write is pending, a box inside the dialog holds the focus in place of the Save
  // button.
  await expect(panel.locator('[data-holds-focus]')).toBeFocused()
  saved()
  await expect(panel).toBeHidden()
  // The dialog is gone and the rows are not back yet, so the focus has no row to return to until
  // the read is released.
  await expect(row).toBeHidden()
  read()
  await expect(row).toBeFocused()
  await expectNothingLeftBehind(page)
})

test('a submit refused to the keyboard leads to the first wrong field, one refused to the mouse does not', async ({
  page,
  signIn,
}) => {
  await signIn('partyleader', '/clan-budget')
  await button(page, 'Contribute').click()
  const submit = button(page, 'Submit Contribution')
  const amount = page.getByPlaceholder('Enter contribution amount')
  await submit.click()
  await expect(amount).toHaveAccessibleDescription('Required field')
  // After a mouse click the error is shown, but the focus stays on the button.
  await expect(submit).toBeFocused()

  // The second round starts with the error already on screen, so the jump must not depend on the
  // error being new.
  for (let press = 0; press < 2; press++) {
    await submit.press('Enter')
    await expect(amount).toBeFocused()
  }
  // With a valid amount the first wrong field is the screenshot, whose drop zone is a button and
  // not an input.
  await amount.fill('4500')
  await submit.press('Enter')
  const dropZone = page.getByRole('button', { name: /^Drag & drop/ })
  await expect(dropZone).toBeFocused()
  await expect(dropZone).toHaveAccessibleDescription('Screenshot Required field')
})

test('after a removal the keyboard goes on beside it', async ({ page, signIn }) => {
  await signIn('leader', '/party-setup')
  const remove = button(page, 'Delete')
  await expect(remove).toHaveCount(5)
  await remove.nth(2).press('Enter')
  await button(page.getByRole('dialog'), 'Delete').press('Enter')
  await expect(remove).toHaveCount(4)
  // Tab goes on from the place of the removed item. Had the focus fallen back to the page, it
  // would start from the top instead.
  await page.keyboard.press('Tab')
  await expect(page.getByRole('button', { name: /^Boss hunters,/ })).toBeFocused()
})

test('a popover keeps Tab, and gives the focus to its trigger though that was drawn anew', async ({ page, signIn }) => {
  await signIn('leader', '/drop-split-new')
  const trigger = button(page, 'Extra points for Night Owls')
  await trigger.press('Enter')
  const hero = button(page, 'One Hero more')
  await expect(hero).toBeFocused()
  // Two presses lead back to the same button, so Tab goes round inside the popover.
  await page.keyboard.press('Tab')
  await page.keyboard.press('Tab')
  await expect(hero).toBeFocused()
  await page.keyboard.press('Enter')
  await expect(trigger).toHaveText('+10')
  await expect(hero).toBeFocused()
  // The trigger's text changed to "+10" while the popover was open, so the focus has to reach the
  // trigger as it is now.
  await page.keyboard.press('Escape')
  await expect(trigger).toBeFocused()
})

test('the focus goes on in the comment box, and into and out of the editor of a guide', async ({ page, signIn }) => {
  await signIn('leader', '/guides/1')
  const comment = page.getByRole('textbox', { name: 'Share your thoughts' })
  await comment.fill('Thanks')
  await button(page, 'Post comment').press('Enter')
  await expect(comment).toHaveValue('')
  await expect(comment).toBeFocused()

  await button(page, 'Edit guide').press('Enter')
  // The button that opened the editor is gone, so the focus moves to the region named after the
  // guide, and on cancelling to the main area.
  await expect(page.getByRole('region', { name: 'Castle defence: who stands where' })).toBeFocused()
  await button(page, 'Cancel').press('Enter')
  await expect(page.getByRole('main')).toBeFocused()
})

test('a control that wakes up leaves the focus to whoever has clicked elsewhere', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/activities')
  const approve = button(page, 'Approve')
  const answer = sandbox.delayNext(REPORT_WRITES)
  await approve.click()
  await expect(approve).toBeDisabled()
  // Moves the focus away while the button is still disabled. When the answer wakes the button, it
  // must not pull the focus back.
  await page.getByRole('heading').first().click()
  answer()
  await expect(approve).toBeEnabled()
  await expect(approve).not.toBeFocused()
  await expectNothingLeftBehind(page)
})

test('a menu takes the focus though its button was still scrolling into view', async ({ page, signIn }) => {
  await signIn('leader', SHOWCASE)
  await allDrawn(page)
  const trigger = section(page, 'Menu').getByRole('button').first()
  // Focuses the button without scrolling to it, so the menu is opened from outside the visible
  // area.
  await trigger.evaluate((element) => element.focus({ preventScroll: true }))
  await expect(trigger).not.toBeInViewport()
  await page.keyboard.press('Enter')
  await expect(trigger).toHaveAttribute('aria-expanded', 'true')
  // Starts a smooth scroll while the menu is opening, so the button is still moving when the menu
  // should take the focus.
  await trigger.evaluate((element) => element.scrollIntoView({ behavior: 'smooth', block: 'center' }))
  await expect(page.getByRole('menuitem').first()).toBeFocused()
})

test('a held Space scrolls on while a link has the focus', async ({ page, signIn }) => {
  await signIn('leader', SHOWCASE)
  await allDrawn(page)
  const link = section(page, 'Link').getByRole('link').first()
  await link.focus()
  const top = async () => (await edgesOf(link)).top
  for (let press = 0; press < 3; press++) {
    const before = await top()
    // Pressing again without a release counts as auto-repeat in Playwright, so the three rounds
    // are one held key.
    await page.keyboard.down('Space')
    // The link's top edge gets smaller as the page scrolls down; each round must move it further.
    await expect.poll(top).toBeLessThan(before)
  }
  await page.keyboard.up('Space')
})

test('a key that is held presses one button once, and still writes', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/activities')
  const approve = button(page, 'Approve')
  const report = page.locator('[data-tour=activity-item]').first()

  async function approveByKey() {
    // Remembers the report's text, so that the change after the key press proves the approval went
    // through.
    const shown = await report.innerText()
    await page.keyboard.down('Enter')
    await expect(report).not.toHaveText(shown, { useInnerText: true })
    await expect(approve).toBeFocused()
  }
  await approve.focus()
  await approveByKey()
  // The button still has the focus here, so these repeats would approve again if they counted as
  // presses.
  for (let repeat = 0; repeat < 3; repeat++) await page.keyboard.down('Enter')
  await page.keyboard.up('Enter')
  await approveByKey()
  // Two separate presses make two writes, and the three repeats add none. The key is still down at
  // this point.
  expect(sandbox.requests(REPORT_WRITES)).toHaveLength(2)
  await page.keyboard.up('Enter')

  await page.goto('/feedback')
  await button(page, 'New request').press('Enter')
  const text = page.getByRole('textbox', { name: 'Description' })
  await text.fill('Late')
  // No key is released in between, so each second press is a repeat. In a text field repeats must
  // still work: two line breaks, then three spaces less two deletions leave one space.
  for (const key of ['Enter', 'Enter', 'Space', 'Space', 'Space', 'Backspace', 'Backspace'])
    await page.keyboard.down(key)
  await expect(text).toHaveValue('Late\n\n ')
})
