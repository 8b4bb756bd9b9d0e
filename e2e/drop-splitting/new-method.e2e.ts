/*
 * Drives the new drop-split page and its settings in a browser, then compares what the page shows
 * with the requests the sandbox received. Starting data is written straight into
 * `splitSettingsOf(sandbox.clan).new` before `signIn`, so that the first load already reads it.
 * Request lists are compared whole, so one save or preview too many fails a test just as a missing
 * one does. The page lives under `/drop-split-new`, while its requests go to `/drop-split-beta`.
 */
import { splitSettingsOf } from '../../sandbox/drop-splitting/data'
import { button, choose } from '../support/controls'
import { expect, test } from '../support/test'
import { chooseLatestPeriod, enterAmount, partyRow } from './clanSplit'

const SETTINGS = '/drop-split-new/settings'
const SAVE = 'PUT /drop-split-beta/settings'
const PREVIEW = 'POST /drop-split-beta/preview'

test("a party's explanation follows its bonuses and multiplier, and names the table's gold", async ({
  page,
  signIn,
  sandbox,
}) => {
  splitSettingsOf(sandbox.clan).new.classBonuses = { CARDINAL: { threshold: 0, amount: 1000 } }
  await signIn('leader', '/drop-split-new')
  await enterAmount(page, 5_000_000)
  const row = partyRow(page, 'Night Owls')
  await expect(row).toContainText('+1 000')

  await button(page, 'Extra points for Night Owls').click()
  // Holds the first save unanswered, so that the second press comes while it is still under way.
  // Both must count: the button ends at +20 and the explanation names Hero ×2.
  const release = sandbox.delayNext(SAVE)
  await button(page, 'One Hero more').click()
  await button(page, 'One Hero more').click()
  release()
  await expect(button(page, 'Extra points for Night Owls')).toHaveText('+20')
  await row.getByRole('textbox').fill('150')
  await row.getByRole('textbox').press('Enter')

  await button(page, 'How it was counted: Night Owls').click()
  const points = page.getByRole('region', { name: "A party's final points" })
  await expect(points).toContainText('Extra points — Hero ×2')
  await expect(points).toContainText('150%')
  // The row and the Gold region are read one after the other and the figure may change in between,
  // so the pair is read again until both agree. `innerText` keeps the cell's line breaks, and its
  // first line is the party's gold without the +1 000 below it.
  await expect(async () => {
    const [gold] = (await row.getByRole('cell').filter({ hasText: '+1 000' }).innerText()).split('\n')
    expect(await page.getByRole('region', { name: 'Gold' }).textContent()).toContain(`=${gold}The party's gold`)
  }).toPass()
})

test('a shared period is explained as it was stored, to a member too', async ({ page, signIn }) => {
  await signIn('member', SETTINGS)
  await expect(page).toHaveURL(/\/drop-split-new$/)
  await chooseLatestPeriod(page)
  await button(page, 'How it was counted').click()
  await expect(page.getByRole('dialog').getByRole('heading')).toHaveText([
    'What 1.0 is',
    "Each type's multiplier",
    "A party's multiplier",
    "A party's final points",
    'Gold',
  ])
})

test('edits are previewed once they rest, and stored only by Save', async ({ page, signIn, sandbox }) => {
  await page.clock.install()
  await signIn('leader', SETTINGS)
  await expect(partyRow(page, 'Night Owls')).toBeVisible()
  // Only those of edited settings: the stored ones are previewed anew if the periods arrive late and move the range.
  const previews = () =>
    sandbox.requests(PREVIEW).filter(({ body }) => JSON.stringify(body).includes('"minCoefficient":2'))

  // Stops the page's timers, so that no preview can go out between one edit and the next.
  await page.clock.pauseAt(Date.now() + 60_000)
  await page.getByLabel('Lowest multiplier').fill('2')
  await expect(page.getByText('The lowest multiplier is above the highest')).toBeVisible()
  await expect(button(page, 'Save settings')).toBeDisabled()
  // Gives a waiting preview a full second to fire while the lowest multiplier, 2, is above the
  // highest. Such a request would contain `"minCoefficient":2` and so turn up as an extra entry in
  // `previews` below.
  await page.clock.runFor(1000)

  await page.getByLabel('Highest multiplier').fill('3')
  await page.getByLabel('Top parties for PVP').fill('2')
  await page.getByRole('group', { name: 'Count in the split:' }).getByText('Boost').click()
  await page.getByRole('listitem', { name: 'Archers' }).getByText('No damage').click()
  await page.clock.resume()
  const edited = {
    minCoefficient: 2,
    maxCoefficient: 3,
    topCount: 2,
    pveTopCount: null,
    hiddenColumns: ['boostScore'],
    types: [{ partyTypeId: 2, mode: 'MANUAL' }],
  }
  // Exactly one preview may carry the new minimum, and it must hold the other edits too.
  await expect.poll(previews).toMatchObject([{ body: { settings: edited } }])
  await expect(partyRow(page, 'Night Owls')).toContainText('→ ×2.00')
  expect(sandbox.requests(SAVE)).toEqual([])

  // The second half of the double click must not store the settings again: the list of saves below
  // has one entry.
  await button(page, 'Save settings').dblclick()
  await expect(page.getByText('Unsaved changes')).toBeHidden()
  await expect(partyRow(page, 'Night Owls')).toContainText('×2.00 → ×2.00')
  expect(sandbox.requests(SAVE)).toMatchObject([{ body: edited }])
})

test("the assistant's draft is saved with the stored party bonuses", async ({ page, signIn, sandbox }) => {
  const stored = splitSettingsOf(sandbox.clan).new
  await signIn('leader', SETTINGS)
  await expect(page.getByLabel('Top parties for PVP')).toHaveValue('3')
  // Puts the draft into the history entry, which survives the reload. Its party bonuses are
  // emptied on purpose: the save must take `topCount` 7 from the draft but the bonuses from the
  // stored settings.
  await page.evaluate((draft) => history.replaceState({ ...history.state, usr: { draft } }, ''), {
    ...stored,
    topCount: 7,
    partyBonuses: [],
  })
  await page.reload()

  await expect(page.getByText('Settings from the AI assistant')).toBeVisible()
  await button(page, 'Save settings').click()
  await expect(page.getByText('Settings from the AI assistant')).toBeHidden()
  expect(sandbox.requests(SAVE)).toMatchObject([{ body: { topCount: 7, partyBonuses: stored.partyBonuses } }])
})

test('a new order of the class bonuses is a change of its own', async ({ page, signIn, sandbox }) => {
  // Both classes get the same figures, so that their order is what tells the two states apart.
  // Removing Titan and adding it again turns TITAN, DUELIST into DUELIST, TITAN.
  const [threshold, amount] = [80, 0]
  splitSettingsOf(sandbox.clan).new.classBonuses = { TITAN: { threshold, amount }, DUELIST: { threshold, amount } }
  await signIn('leader', SETTINGS)
  const removals = page.getByRole('button', { name: /^Remove (Titan|Duelist)$/ })
  const order = () => removals.evaluateAll((buttons) => buttons.map((each) => each.getAttribute('aria-label')))
  await button(page, 'Remove Titan').click()
  await choose(page, 'Add a class', 'Titan')
  await expect(page.getByText('Unsaved changes')).toBeVisible()
  await button(page, 'Save settings').click()
  await expect(page.getByText('Unsaved changes')).toBeHidden()
  // The keys are compared as an array because `toEqual` on the objects themselves would ignore
  // their order.
  expect(Object.keys(splitSettingsOf(sandbox.clan).new.classBonuses ?? {})).toEqual(['DUELIST', 'TITAN'])
  expect(await order()).toEqual(['Remove Duelist', 'Remove Titan'])
})
