/*
 * Checks that saves made at the same time, or on top of outdated data, lose nothing that anyone
 * has stored. The usual pattern is to let the page load, change the sandbox's data directly as if
 * another user had saved, then save from the page and look at the request body. `delayNext` holds
 * answers back until the function it returns is called, which fixes the order of events that would
 * otherwise race. `failNext` with `REFUSED` stands for a read that stays lost.
 */
import type { Page } from '@playwright/test'
import { dayFromToday } from '../../sandbox/core/time'
import { splitSettingsOf } from '../../sandbox/drop-splitting/data'
import { ledgerOf } from '../../sandbox/party-split/data'
import type { Sandbox } from '../../sandbox/server'
import { button, toast } from '../support/controls'
import { expect, test } from '../support/test'
import { enterAmount, partyRow, REPORT } from './clanSplit'

const SETTINGS = 'PUT /drop-split-beta/settings'
const PARTY_API = '/in-party-drop-splitting'
const PARTY_REPORT = `GET ${PARTY_API}/report`
/** An answer that is not asked for again. */
const REFUSED = { status: 404, times: Infinity } as const

/**
 * Returns the ledger of the clan's first party as the sandbox holds it, so that changes made to it
 * count as stored by somebody else. Throws when the clan has no party.
 */
function ownLedger({ clan }: Sandbox) {
  const [party] = clan.parties
  if (!party) throw new Error('The clan has no party')
  return ledgerOf(clan, party)
}

for (const [route, leaders, create] of [
  ['/drop-splitting', ['leader', 'coleader'], 'POST /clan-event-periods'],
  ['/party-drop-splitting', ['partyleader', 'subleader'], `POST ${PARTY_API}/party-periods`],
] as const) {
  test(`${route}: two leaders who share the same days share them once`, async ({
    page,
    signIn,
    signInElsewhere,
    sandbox,
  }) => {
    const other = await signInElsewhere(leaders[1], route)
    await signIn(leaders[0], route)
    // Both pages are filled in before either shares, so the second leader acts on a page that was
    // loaded when the period did not exist yet.
    for (const each of [page, other]) await enterAmount(each, 1000)
    await button(other, 'Share Drop').click()
    await expect(toast(other)).toHaveText(/Period created successfully/)
    await button(page, 'Share Drop').click()
    await expect(toast(page)).toHaveText(/Failed to create period/)
    await expect(page.getByRole('combobox', { name: 'Date Range' })).toBeDisabled()
    // One creation in total: the second leader's press ends in the error without sending another.
    expect(sandbox.requests(create)).toHaveLength(1)
  })
}

/**
 * Worked out once, so that the date stored by `change` and the one expected in `sent` are the
 * same.
 */
const MOVED_TO = dayFromToday(-5)

interface SharedRecord {
  name: string
  login: string
  route: string
  open: (page: Page) => Promise<void>
  field: string
  value: string
  /** What somebody else stores while the form is open. */
  change: (sandbox: Sandbox) => void
  write: string
  /**
   * The part of the body that matters, compared with `toMatchObject`: the value typed in the form
   * together with those that `change` stored.
   */
  sent: object
}

const SHARED_RECORDS: SharedRecord[] = [
  {
    name: 'column settings',
    login: 'leader',
    route: '/drop-splitting',
    open: (page) => button(page, 'Column settings').click(),
    field: 'Amount for Doomcryer',
    value: '7',
    // Touches the very class that the form edits. The two are merged figure by figure: Doomcryer
    // keeps the other user's threshold of 33, while its amount becomes the typed 7 instead of 5.
    change({ clan }) {
      const classBonuses = { TITAN: { threshold: 50, amount: 9 }, DOOMCRYER: { threshold: 33, amount: 5 } }
      splitSettingsOf(clan).classic = { hiddenColumns: ['boostScore'], classBonuses }
    },
    write: 'PUT /clan-event-divisions/column-settings',
    sent: {
      hiddenColumns: ['boostScore'],
      classBonuses: { TITAN: { threshold: 50, amount: 9 }, DOOMCRYER: { threshold: 33, amount: 7 } },
    },
  },
  {
    name: "the party's configuration",
    login: 'partyleader',
    route: '/party-drop-splitting',
    open: (page) => button(page, 'Configuration').click(),
    field: 'Party Leader %',
    value: '7',
    change: (sandbox) => void Object.assign(ownLedger(sandbox).config, { pslPercentage: 4, ignoreBoostScoreFor: [4] }),
    write: `PUT ${PARTY_API}/config`,
    sent: { plPercentage: 7, pslPercentage: 4, ignoreBoostScoreFor: [4] },
  },
  {
    name: 'attendance',
    login: 'partyleader',
    route: '/party-drop-splitting',
    open: (page) =>
      button(page, /^Wren, Dragon Valley /)
        .first()
        .click(),
    field: 'Penalty',
    value: '7',
    // Marks are nested two levels deep, the inner one by member. Flattening yields the stored
    // objects themselves, so setting `bonus` on them changes the ledger.
    change(sandbox) {
      const marks = Object.values(ownLedger(sandbox).attendance).flatMap((byMember) => Object.values(byMember))
      for (const mark of marks) mark.bonus = 3
    },
    write: `POST ${PARTY_API}/attendance`,
    sent: { members: { 4: { bonus: 3 }, 5: { bonus: 3 } } },
  },
  {
    name: 'a party event',
    login: 'partyleader',
    route: '/party-drop-splitting',
    async open(page) {
      await button(page, 'More actions').first().click()
      await page.getByRole('menuitem', { name: 'Edit' }).click()
    },
    field: 'Time',
    value: '07:00',
    // Moves the last event to another day while the form edits its time, so date and time have to
    // be merged separately. With no event the change would land on a throwaway object and the
    // check of `sent` would fail.
    change: (sandbox) => void Object.assign(ownLedger(sandbox).events.at(-1) ?? {}, { date: MOVED_TO }),
    write: `PUT ${PARTY_API}/party-events/*`,
    sent: { date: MOVED_TO, time: '07:00' },
  },
]

for (const { name, login, route, open, field, value, change, write, sent } of SHARED_RECORDS) {
  test(`${name}: a save keeps what somebody else has stored meanwhile`, async ({ page, signIn, sandbox }) => {
    await signIn(login, route)
    await open(page)
    const form = page.getByRole('dialog')
    await form.getByLabel(field).first().fill(value)
    // Until after the press, the page hears nothing of the change.
    const answer = sandbox.delayNext(/^GET /, { times: Infinity })
    await form.locator('[data-tour="form-submit"]').click()
    // Comes after the press but before any held read is answered. A save built from what the form
    // loaded on opening would therefore send the old values and fail the comparison below.
    change(sandbox)
    answer()
    await expect(form).toBeHidden()
    expect(sandbox.requests(write)).toMatchObject([{ body: sent }])
  })
}

test('a multiplier put back before the report is read again reaches the server', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/drop-splitting')
  const field = page.getByLabel('Points Multiplier: Night Owls')
  const sent = () => sandbox.requests('PUT /parties/1').map(({ body }) => body)
  async function enter(value: string) {
    await field.fill(value)
    await field.press('Enter')
  }

  await expect(field).toHaveValue('100')
  // Keeps the report from being read again, so the page's last report still says 100 while 50 and
  // 60 are being saved.
  const rereading = sandbox.delayNext(REPORT, { times: Infinity })
  const answer = sandbox.delayNext('PUT /parties/1')
  await enter('50')
  await enter('60')
  // Starts listening before the first save is released, since the answer to the second could
  // otherwise arrive unnoticed.
  const secondSave = page.waitForResponse((response) => response.request().postData() === '{"dropPointsMultiplier":60}')
  answer()
  await secondSave
  expect(sent()).toEqual([{ dropPointsMultiplier: 50 }, { dropPointsMultiplier: 60 }])
  await expect(field).toHaveValue('60')
  // 100 equals the value in the outdated report. Comparing the entry with that report would take
  // it for no change and leave 60 on the server, so a third request is required.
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
  // Stored after the bonus panel was opened. The next press must add Hero to Scouting, which this
  // page has not been shown, and keep `topCount` at 9.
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
  // Replaces the whole list of types with one that lacks the type edited here. The save must bring
  // both together by `partyTypeId`: theirs with 3, and Archers, which is 2, with the typed 7.
  storeElsewhere({ ownPlayWeight: 40, partyBonuses: [], types: [theirs] })
  await button(page, 'Save settings').click()
  await expect(page.getByText('Settings saved')).toBeVisible()
  await expect(page.getByText('Unsaved changes')).toBeHidden()
  await expect(page.getByLabel('Own damage weight')).toHaveValue('40')
  // The second save, after the one for the bonus. The empty `partyBonuses` must match exactly, so
  // the bonuses this page saved earlier may not come back.
  expect(sandbox.requests(SETTINGS)[1]?.body).toMatchObject({
    maxCoefficient: 3,
    ownPlayWeight: 40,
    partyBonuses: [],
    types: expect.arrayContaining([theirs, expect.objectContaining({ partyTypeId: 2, topCount: 7 })]),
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
  // Set up once the first preview has shown its row, so that the one caused by the edit is what
  // fails.
  sandbox.failNext('POST /drop-split-beta/preview', REFUSED)
  await topCount.fill('25')
  await expect(page.getByText('No data')).toBeVisible()
  // The number is corrected on leaving the field, from 25 to 20. That needs the field to be still
  // there after the preview is gone.
  await topCount.blur()
  await expect(topCount).toHaveValue('20')
})

test("attendance that a sub-leader has marked meanwhile survives the leader's, and a lost report closes no form", async ({
  page,
  signIn,
  sandbox,
}) => {
  const dialog = page.getByRole('dialog')
  // Makes the page believe that the connection was lost and came back, which prompts it to read
  // its data again. The network itself is not touched.
  const reconnect = () =>
    page.evaluate(() => ['offline', 'online'].forEach((type) => window.dispatchEvent(new Event(type))))
  await signIn('partyleader', '/party-drop-splitting')
  const cell = button(page, /^Wren, Dragon Valley /).last()
  await expect(cell).toBeVisible()
  // Runs after the cell is visible, so the report behind the page still has the old bonuses.
  for (const marks of Object.values(ownLedger(sandbox).attendance)) {
    for (const mark of Object.values(marks)) mark.bonus = 3
  }

  await cell.click()
  const penalty = dialog.getByRole('row').filter({ hasText: 'Wren' }).getByLabel('Penalty')
  await penalty.fill('1')
  // The 3 shows that the form has picked up the sub-leader's marks, and the typed penalty has not
  // stopped it from doing so.
  await expect(dialog.getByLabel('Bonus').first()).toHaveValue('3')
  const answer = sandbox.delayNext(`POST ${PARTY_API}/attendance`)
  await button(dialog, 'Save').click()
  // Closes the form while its save is still held. The message of success has to appear all the
  // same.
  await button(dialog, 'Close').click()
  answer()
  await expect(toast(page)).toHaveText(/Attendance updated successfully/)

  await cell.click()
  await penalty.fill('2')
  await expect(button(dialog, 'Save')).toBeEnabled()
  sandbox.failNext(PARTY_REPORT, REFUSED)
  await reconnect()
  // Proves that the report was really lost before the field is checked; otherwise the check could
  // pass too early.
  await expect(page.locator('#app-frame').getByText('No data')).toBeAttached()
  await expect(penalty).toHaveValue('2')
})
