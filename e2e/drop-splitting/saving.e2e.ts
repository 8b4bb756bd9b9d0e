import { splitSettingsOf } from '../../sandbox/drop-splitting/data'
import { ledgerOf } from '../../sandbox/party-split/data'
import { button } from '../support/controls'
import { expect, test } from '../support/test'
import { partyRow, REPORT } from './clanSplit'

const SETTINGS = 'PUT /drop-split-beta/settings'
const PARTY_API = '/in-party-drop-splitting'
const PARTY_REPORT = `GET ${PARTY_API}/report`
/** An answer that is not asked for again. */
const REFUSED = { status: 404, times: Infinity } as const

test('a multiplier put back before the report is read again reaches the server', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/drop-splitting')
  const field = page.getByLabel('Points Multiplier: Night Owls')
  const sent = () => sandbox.requests('PUT /parties/1').map(({ body }) => body)
  async function enter(value: string) {
    await field.fill(value)
    await field.press('Enter')
  }

  await expect(field).toHaveValue('100')
  const rereading = sandbox.delayNext(REPORT, { times: Infinity })
  const answer = sandbox.delayNext('PUT /parties/1')
  await enter('50')
  await enter('60')
  answer()
  await expect.poll(sent).toEqual([{ dropPointsMultiplier: 50 }, { dropPointsMultiplier: 60 }])
  await expect(button(page, 'Share Drop')).toBeEnabled()
  await expect(field).toHaveValue('60')
  await enter('100')
  await expect.poll(sent).toHaveLength(3)
  rereading()
  await expect(partyRow(page, 'Night Owls')).toBeVisible()
  await expect(field).toHaveValue('100')
})

test("a party's bonus and the settings page each leave in place what somebody else has saved", async ({
  page,
  signIn,
  sandbox,
}) => {
  const { clan } = sandbox
  const storeElsewhere = (change: object) => Object.assign(splitSettingsOf(clan).new, change)
  await signIn('leader', '/drop-split-new')
  await button(page, 'Extra points for Night Owls').click()
  storeElsewhere({ topCount: 9, partyBonuses: [{ partyId: 1, bonusIds: ['scouting'] }] })
  await button(page, 'One Hero more').click()
  await expect(button(page, 'Extra points for Night Owls')).toHaveText('+15')
  expect(sandbox.requests(SETTINGS)).toMatchObject([
    { body: { topCount: 9, partyBonuses: [{ partyId: 1, bonusIds: ['scouting', 'hero'] }] } },
  ])

  await page.keyboard.press('Escape')
  await page.getByLabel('Settings', { exact: true }).click()
  await page.getByLabel('Highest multiplier').fill('3')
  await page.getByLabel('Strongest parties counted for Archers').fill('7')
  const theirs = { partyTypeId: 3, mode: 'MANUAL', topCount: null, supportPercent: 100 }
  storeElsewhere({ ownPlayWeight: 40, partyBonuses: [], types: [theirs] })
  await button(page, 'Save settings').click()
  await expect(page.getByText('Settings saved')).toBeVisible()
  await expect(page.getByText('Unsaved changes')).toBeHidden()
  await expect(page.getByLabel('Own damage weight')).toHaveValue('40')
  expect(sandbox.requests(SETTINGS)[1]?.body).toMatchObject({
    maxCoefficient: 3,
    ownPlayWeight: 40,
    partyBonuses: [],
    types: [theirs, { partyTypeId: 2, topCount: 7 }],
  })
})

test('a failed preview leaves the party types, so that a number out of bounds is still corrected', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('leader', '/drop-split-new/settings')
  const topCount = page.getByLabel('Strongest parties counted for Archers')
  await expect(partyRow(page, 'Night Owls')).toBeVisible()
  sandbox.failNext('POST /drop-split-beta/preview', REFUSED)
  await topCount.fill('25')
  await expect(page.getByText('No data')).toBeVisible()
  await topCount.blur()
  await expect(topCount).toHaveValue('20')
})

test("attendance that a sub-leader has marked meanwhile survives the leader's, and a lost report closes no form", async ({
  page,
  signIn,
  sandbox,
}) => {
  const dialog = page.getByRole('dialog')
  const reconnect = () =>
    page.evaluate(() => ['offline', 'online'].forEach((type) => window.dispatchEvent(new Event(type))))
  await signIn('partyleader', '/party-drop-splitting')
  const [party] = sandbox.clan.parties
  if (!party) throw new Error('The clan has no party')
  const cell = button(page, /^Wren, Dragon Valley /).last()
  await expect(cell).toBeVisible()
  for (const marks of Object.values(ledgerOf(sandbox.clan, party).attendance)) {
    for (const mark of Object.values(marks)) mark.bonus = 3
  }

  await cell.click()
  const penalty = dialog.getByRole('row').filter({ hasText: 'Wren' }).getByLabel('Penalty')
  await penalty.fill('1')
  await expect(dialog.getByLabel('Bonus').first()).toHaveValue('3')
  const answer = sandbox.delayNext(`POST ${PARTY_API}/attendance`)
  await button(dialog, 'Save').click()
  await button(dialog, 'Close').click()
  await expect(button(page, 'Share Drop')).toBeDisabled()
  answer()
  await expect(button(page, 'Share Drop')).toBeEnabled()

  await cell.click()
  await penalty.fill('2')
  await expect(button(dialog, 'Save')).toBeEnabled()
  sandbox.failNext(PARTY_REPORT, REFUSED)
  await reconnect()
  await expect(page.locator('#app-frame').getByText('No data')).toBeAttached()
  await expect(penalty).toHaveValue('2')
})
