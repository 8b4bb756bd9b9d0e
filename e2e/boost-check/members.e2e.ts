/*
 * Tests the boost check table, the panel that opens from it and the history, as seen by different
 * roles. Answers are planted in the sandbox by member id and then attribute id, and the tests
 * compare the screen with the requests sent or the answers stored. delayNext holds a request back
 * until the function it returns is called, which lets a test act in the middle of a load or a
 * save. Changing the planted data halfway plays the part of another user.
 */
import type { Page } from '@playwright/test'
import { boostDataOf } from '../../sandbox/boost-check/data'
import { expect, NARROW, test } from '../support/test'

/**
 * The text matches anywhere in a row, so a nickname has to occur in one row only for the actions
 * built on this.
 */
const rowOf = (page: Page, nickname: string) => page.getByRole('row').filter({ hasText: nickname })
/**
 * Looks in whichever dialog is open, and therefore relies on there being one at a time.
 */
const tile = (page: Page, name: string) => page.getByRole('dialog').getByRole('button', { name })

async function memberAction(page: Page, nickname: string, action: string) {
  await rowOf(page, nickname).getByRole('button', { name: 'Member actions' }).click()
  await page.getByRole('menuitem', { name: action }).click()
}

/**
 * Waits for the dialog to be gone, or the next lookup could still find the one that is closing.
 */
async function closePanel(page: Page) {
  await page.keyboard.press('Escape')
  await expect(page.getByRole('dialog')).toHaveCount(0)
}

test('a member whose role is allowed fills in the check from a cell', async ({ page, signIn, sandbox }) => {
  const data = boostDataOf(sandbox.clan)
  // Member 5 is Wren, and attribute 3 is the shield. The panel doesn't show it for this class, yet
  // its answer has to come through the save unharmed.
  data.answers[5] = { 3: { booleanValue: true } }
  await signIn('member', '/boost-check')
  // Counting starts at 0, so this is the fifth cell, and the panel opens with that cell's
  // attribute highlighted.
  await rowOf(page, 'Wren').getByRole('cell').nth(4).click()

  const panel = page.getByRole('dialog', { name: 'Boost Check - Wren' })
  await expect(panel.locator('[data-highlighted]')).toContainText('Armor set')
  await expect(panel).toContainText('A staff with Acumen')
  await expect(panel).toContainText('Not applicable for your class')
  await expect(panel).not.toContainText('Shield')
  await expect(tile(page, 'Save')).toBeDisabled()
  await expect(panel.getByRole('group', { name: 'Weapon' })).toContainText('Enchanted +4')

  // The second press on +8 takes the choice back, so the weapon ends with no option at all, not
  // with +4 again.
  for (const name of ['Armor set', 'Enchanted +4', 'Enchanted +8', 'Enchanted +8', 'Necklace'])
    await tile(page, name).click()
  await tile(page, 'Castle cloak').press('Enter')
  await panel.getByLabel('Main skill').fill('45')
  // Held back so that the locked tiles can be seen while the save is under way.
  const release = sandbox.delayNext('PUT /boost-check/user/*')
  await tile(page, 'Save').click()
  await expect(tile(page, 'Necklace')).toBeDisabled()
  release()

  await expect(panel).toBeHidden()
  // In the order of the attribute ids, starting from 1. The weapon is null after the double press,
  // the armor set is true, the shield keeps its planted true, and the 45 typed for the main skill
  // has been cut to 30. Attributes nobody answered are sent as well, with false, 0 or an empty
  // list.
  const values = [
    { id: null },
    { booleanValue: true },
    { booleanValue: true },
    { id: 4 },
    { idsList: [6] },
    {
      rangeValue: [
        { optionId: 8, value: 30 },
        { optionId: 9, value: 0 },
      ],
    },
    { booleanValue: false },
    { idsList: [] },
  ]
  // Matching against a list of one also proves that the form was saved once.
  expect(sandbox.requests('PUT /boost-check/user/5')).toMatchObject([
    { body: values.map((value, index) => ({ attributeId: index + 1, value })) },
  ])
  await expect(rowOf(page, 'Wren')).toContainText('56%')
  await memberAction(page, 'Wren', 'View History')
  await expect(page.getByRole('article').first()).toContainText(/Wren.*Main skill: 30/)
})

test('without the role the cards are inert, also when opened from a phone', async ({ page, signIn, sandbox }) => {
  // Has to precede the sign-in, so that the page loads the schemas with the narrowed roles.
  for (const schema of boostDataOf(sandbox.clan).schemas) schema.allowedEditorRoles = ['PL']
  await page.setViewportSize(NARROW)
  await signIn('member', '/boost-check')
  await rowOf(page, 'Wren').getByRole('button', { name: 'Expand' }).click()
  await page
    .getByRole('button', { name: /^\d\.\d\d$/ })
    .first()
    .click()

  await expect(tile(page, 'Armor set')).toBeDisabled()
  await expect(page.getByLabel('Main skill')).toBeDisabled()
  // Without the role the button is left out altogether, not just disabled.
  await expect(tile(page, 'Save')).toHaveCount(0)
})

test('the party view exports and resets, and a reset leaves no old answers behind', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('leader', '/boost-check')
  await expect(rowOf(page, 'Wren')).toBeVisible()
  await page.getByRole('tab', { name: 'Party' }).click()
  await expect(page.getByRole('combobox', { name: 'Select Party' })).toBeDisabled()
  await expect.poll(() => sandbox.requests('GET /boost-check/2')).toMatchObject([{ query: { scope: 'party' } }])

  // The wait starts before the click, as a download that began earlier would be missed. It is
  // awaited two lines further down.
  const download = page.waitForEvent('download')
  await memberAction(page, 'Aldric', 'Export PDF')
  expect((await download).suggestedFilename()).toBe('Boost-Check-Aldric.pdf')

  await page.getByRole('table').getByText('Aldric').click()
  // Typed but never saved: this 3 is the old answer that must not come back after the reset.
  await page.getByLabel('Elixirs').fill('3')
  await closePanel(page)
  await memberAction(page, 'Aldric', 'Reset boost')
  await tile(page, 'Reset boost').click()
  await expect(rowOf(page, 'Aldric').getByRole('progressbar')).toHaveAttribute('aria-valuenow', '0')
  for (const request of ['GET /boost-check/analysis/1/pdf', 'PUT /boost-check/user/1/reset']) {
    expect(sandbox.requests(request)).toMatchObject([{ query: { scope: 'party' } }])
  }

  // With the answer held, the reopened panel has to show that it is loading instead of the
  // member's earlier values.
  const release = sandbox.delayNext('GET /boost-check/user/1')
  await page.getByRole('table').getByText('Aldric').click()
  await expect(page.getByRole('dialog', { name: 'Boost Check - Aldric' })).toContainText('Loading...')
  release()
  await expect(page.getByLabel('Elixirs')).toHaveValue('0')
})

test('what was ticked stays, and so do the answers that somebody else has stored since', async ({
  page,
  signIn,
  sandbox,
}) => {
  const data = boostDataOf(sandbox.clan)
  data.answers[5] = {}
  await signIn('leader', '/boost-check')
  await page.getByRole('table').getByText('Wren').click()
  // Ticked and left unsaved, so from here on the cloak exists only in this page.
  await tile(page, 'Castle cloak').click()
  await closePanel(page)

  // Somebody else stores Noblesse. The panel is then reopened with its load held back, and the
  // main skill is typed before the answer arrives. Afterwards the loaded Noblesse and the typed 1
  // must stand side by side.
  data.answers[5] = { 7: { booleanValue: true } }
  const release = sandbox.delayNext('GET /boost-check/user/5')
  await page.getByRole('table').getByText('Wren').click()
  await page.getByLabel('Main skill').fill('1')
  await page.getByLabel('Main skill').blur()
  release()
  await expect(tile(page, 'Noblesse')).toHaveAttribute('aria-pressed', 'true')
  await expect(page.getByLabel('Main skill')).toHaveValue('1')

  // The save is on its way while another member's panel is open, and their own waits for it.
  data.answers[5] = { 3: { booleanValue: true }, 7: { booleanValue: true } }
  const finishSave = sandbox.delayNext('PUT /boost-check/user/5')
  await tile(page, 'Save').click()
  await closePanel(page)
  await page.getByRole('table').getByText('Isolde').click()
  // A save in progress locks the panel of the member it belongs to, not Isolde's.
  await expect(tile(page, 'Noblesse')).toBeEnabled()
  await closePanel(page)
  await page.getByRole('table').getByText('Wren').click()
  await expect(tile(page, 'Noblesse')).toBeDisabled()
  finishSave()
  await expect(tile(page, 'Castle cloak')).toHaveAttribute('aria-pressed', 'true')
  await expect(tile(page, 'Noblesse')).toHaveAttribute('aria-pressed', 'true')
  await expect(tile(page, 'Noblesse')).toBeEnabled()
  // The shield was stored by somebody else after this panel had loaded, the cloak was ticked here,
  // and the save has kept both.
  expect(data.answers[5]).toMatchObject({ 3: { booleanValue: true }, 4: { id: 4 } })
})

test("a choice of one is stored as made, beside somebody else's", async ({ page, signIn, sandbox }) => {
  const data = boostDataOf(sandbox.clan)
  data.answers[5] = { 1: { id: 2 } }
  await signIn('leader', '/boost-check')
  await page.getByRole('table').getByText('Wren').click()
  await tile(page, 'Enchanted +12').click()
  // The page loaded option 2 and the user picked 3, while somebody else stored 1. A single choice
  // can't be merged, so the one being saved wins.
  data.answers[5] = { 1: { id: 1 } }
  await tile(page, 'Save').click()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  expect(data.answers[5]).toMatchObject({ 1: { id: 3 } })
})

test('the history keeps its page for one member and starts over for another', async ({ page, signIn, sandbox }) => {
  const { log } = boostDataOf(sandbox.clan)
  // At ten entries a page, eleven leave exactly one for the second page.
  const entries = Array.from({ length: 11 }, (_, index) => ({
    id: index + 1,
    userId: 5,
    performedAt: '2025-03-05',
    difference: [],
  }))
  // Replaces the contents in place, because the sandbox holds on to this same array.
  log.splice(0, log.length, ...entries)
  await signIn('partyleader', '/boost-check')

  await memberAction(page, 'Wren', 'View History')
  // The word boundaries pick the button for page 2 and pass over a number such as 12.
  await page.getByRole('dialog').getByRole('button', { name: /\b2\b/ }).click()
  await expect(page.getByRole('article')).toHaveText([/Unknown/])
  await closePanel(page)
  await memberAction(page, 'Wren', 'View History')
  // Still one article, so Wren's history has reopened on the second page. The first would show
  // ten.
  await expect(page.getByRole('article')).toHaveCount(1)
  await closePanel(page)
  await memberAction(page, 'Isolde', 'View History')
  await expect(page.getByText('No changes recorded yet')).toBeVisible()
  // Isolde, member 4, is asked for from page 1, though the second page was open for Wren.
  expect(sandbox.requests('GET /audit-logs/boost-check/4')).toMatchObject([{ query: { page: '1', limit: '10' } }])
})
