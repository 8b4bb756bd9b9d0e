/*
 * Takes screenshots of party activity through recognition, review and saving, for a party leader
 * and for a clan leader. The pictures carry no real content: the sandbox answers the recognition
 * from the clan's reports, and the tests steer it by editing those reports, by preparing results,
 * or by delaying and failing requests. The outcome is read from the REPORT_WRITES requests, which
 * show how many reports were sent, to which division and party, and with what body.
 */
import type { Page } from '@playwright/test'
import { recognize } from '../../sandbox/activity/recognition'
import { eventOfReport } from '../../sandbox/core/reports'
import { dayFromToday } from '../../sandbox/core/time'
import { choose } from '../support/controls'
import { picture } from '../support/pictures'
import { expect, test } from '../support/test'
import { REPORT_WRITES } from './activitySupport'

const RECOGNITION = 'POST /clan-events/*/extract-members'

/** Pastes files whose content is their name. */
function paste(page: Page, ...names: string[]) {
  return page.evaluate((fileNames) => {
    const clipboardData = new DataTransfer()
    for (const name of fileNames) {
      clipboardData.items.add(new File([name], name, { type: name.endsWith('.pdf') ? 'application/pdf' : 'image/png' }))
    }
    document.dispatchEvent(new ClipboardEvent('paste', { clipboardData }))
  }, names)
}

test('a party leader works within the weekly allowance', async ({ page, signIn, sandbox }) => {
  // A limit of 10 with 7 used leaves room for 3 screenshots, the number shown below.
  Object.assign(sandbox.user('partyleader'), { aiExtractWeeklyLimit: 10, aiExtractUsedThisWeek: 7 })
  await signIn('partyleader', '/my-party-activity')
  await page.getByRole('tab', { name: 'AI Extract' }).click()
  await expect(page.getByText('0 / 3 screenshots')).toBeVisible()

  await paste(page, 'a.png')
  await paste(page, 'a.png')
  await expect(page.getByText('This screenshot is already added')).toBeVisible()
  // One paste mixes a repeat, a wrong format and four new pictures. With a.png already there,
  // b.png and c.png fill the three places, and d.png and e.png no longer fit.
  await paste(page, 'a.png', 'rules.pdf', 'b.png', 'c.png', 'd.png', 'e.png')
  await expect(page.getByText('Unsupported image format')).toBeVisible()

  // The answer is held back so that the locked buttons can be seen while recognition runs;
  // changing the pictures then would no longer match the results.
  const release = sandbox.delayNext(RECOGNITION)
  await page.getByRole('button', { name: 'Recognize 3 screenshots' }).click()
  await expect(page.getByRole('button', { name: 'Remove' }).first()).toBeDisabled()
  await expect(page.getByRole('button', { name: 'Clear screenshots' })).toBeDisabled()
  release()
  // The three recognized pictures are added to the seven used before.
  await expect(page.getByText('10 / 10 screenshots used this week')).toBeVisible()

  await page.getByRole('button', { name: 'Next' }).click()
  await page.getByRole('button', { name: 'Compare' }).click()
  // Two of the three screenshots compete for one party. Keeping the last one drops the other,
  // which leaves two in the review, and b.png is the one saved below.
  await page.getByRole('dialog').getByRole('button', { name: 'Use this one' }).last().click()
  await expect(page.getByText('1 / 2', { exact: true })).toBeVisible()

  const uncertain = page.getByRole('combobox', { name: 'Isolde: Member' })
  await uncertain.hover()
  await expect(page.getByRole('tooltip')).toContainText('82% sure')
  await choose(page, uncertain, 'Isolde')
  await page.getByText('Count as borrowed (1)').click()
  await page.getByRole('button', { name: 'Save 1 party' }).click()

  await expect(page.getByText('Activity submitted for CL review')).toBeVisible()
  await expect(page.getByText('No screenshots yet')).toBeVisible()
  // The body carries a file, so the other fields travel as text: lists as JSON, the flag as
  // 'true'. A name without a chosen member keeps its rawName with userId null.
  expect(sandbox.requests(REPORT_WRITES)).toMatchObject([
    {
      body: {
        screenshot: expect.objectContaining({ name: 'b.png' }),
        memberActivities: expect.stringMatching(/"rawName":"Isolde".*"userId":null,"rawName":"xXShadeXx"/),
        borrowedMembers: expect.stringMatching(/^\[\{"userId":\d+,"sourcePartyId":2\}\]$/),
        keepSavedGuests: 'true',
        soloGuestIds: expect.stringMatching(/^\[\d+\]$/),
      },
    },
  ])
})

test("a party leader's batch leaves out a screenshot of another party", async ({ page, signIn, sandbox }) => {
  const { clan } = sandbox
  sandbox.user('partyleader').aiExtractWeeklyLimit = 10
  const [own, other] = clan.reports.filter((report) => eventOfReport(clan, report)?.date === dayFromToday(-1))
  // The foreign party is put first and the leader's own second, so the test cannot pass by simply
  // keeping the first screenshot.
  const results = [other, own].map((place, index) => recognize(clan, place ? [place] : [], index))
  sandbox.answerNext(RECOGNITION, { results })

  await signIn('partyleader', '/my-party-activity')
  await page.getByRole('tab', { name: 'AI Extract' }).click()
  await page.locator('input[type=file]').setInputFiles(['a.png', 'b.png'].map(picture))
  await page.getByRole('button', { name: 'Recognize 2 screenshots' }).click()
  // Two pictures were recognized but one party is offered, as a party leader may report only for
  // their own.
  await page.getByRole('button', { name: 'Save 1 party' }).click()
  await expect(page.getByText('Activity submitted for CL review')).toBeVisible()
  expect(sandbox.requests(REPORT_WRITES).map(({ path }) => path)).toEqual([
    `/clan-event-divisions/${own?.clanEventDivisionId}/party/1/activity`,
  ])
})

test('duplicates are found on a page that cannot hash, as over plain http', async ({ page, signIn }) => {
  // Browsers offer crypto.subtle only in secure contexts, so it is removed before the page loads.
  // The repeat of a.png must still be noticed, which makes 2 out of three files.
  await page.addInitScript(() => Reflect.deleteProperty(Crypto.prototype, 'subtle'))
  await signIn('leader', '/activities')
  await page.getByRole('tab', { name: 'AI Extract' }).click()
  await page.locator('input[type=file]').setInputFiles(['a.png', 'b.png', 'a.png'].map(picture))
  await expect(page.getByText('2 / 30 screenshots')).toBeVisible()
})

test('a failing second save stops the third, and what was stored is read again', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/activities')
  await page.getByRole('tab', { name: 'AI Extract' }).click()
  await page.locator('input[type=file]').setInputFiles(['a.png', 'b.png', 'c.png', 'd.png', 'e.png'].map(picture))
  await page.getByRole('button', { name: 'Recognize 5 screenshots' }).click()
  const party = page.getByRole('combobox', { name: 'Select a party' })
  await expect(party).toContainText('Night Owls')

  // Giving the duplicate the same party by hand clears its mark, but not the conflict.
  await page.getByRole('button', { name: 'Next' }).click()
  await choose(page, party, 'Iron Vanguard')
  // The button counts the duplicate as a fourth party, but the press is refused before anything is
  // sent. The two requests counted at the end both belong to the later save.
  await page.getByRole('button', { name: 'Save 4 parties' }).click()
  await expect(page.getByText('Two screenshots are assigned to the same party')).toBeVisible()
  // Taking the party away from this screenshot settles the conflict and brings the count down to
  // three.
  await party.getByRole('button').click()
  await page.getByRole('button', { name: 'Back', exact: true }).click()
  // No overwrite warning yet. After the partial save, the notice about an approved activity proves
  // that the stored reports were read again.
  await expect(page.getByText('saving will overwrite')).toBeHidden()

  sandbox.failNext('PUT /clan-event-divisions/*/party/2/activity', { status: 500 })
  await page.getByRole('button', { name: 'Save 3 parties' }).click()
  await expect(page.getByText('Failed to save activity data')).toBeVisible()
  await expect(page.getByText('already has a Approved activity')).toBeVisible()
  await expect(page.getByText('1 / 5', { exact: true })).toBeVisible()
  // Party 1 was stored and party 2 failed, so a third request would mean that the batch went on
  // after the error.
  expect(sandbox.requests(REPORT_WRITES)).toHaveLength(2)
})

test('the reports go to the event chosen during the review', async ({ page, signIn, sandbox }) => {
  const { clan } = sandbox
  // Takes the first event of that title in stored order that lies before today.
  const latest = (title: string) => clan.events.find((event) => event.title === title && event.date < dayFromToday(0))
  const war = latest('Territory War')
  // Both events now fall on one day, so the date alone cannot tell which of them the reports
  // belong to.
  Object.assign(war ?? {}, { date: latest('Fortress Raid')?.date })
  // Iron Vanguard took part in the raid alone.
  clan.reports = clan.reports.filter((report) => report.partyId !== 2 || eventOfReport(clan, report) !== war)

  await signIn('leader', '/activities')
  await page.getByRole('tab', { name: 'AI Extract' }).click()
  await page.locator('input[type=file]').setInputFiles(['a.png', 'b.png', 'c.png', 'd.png'].map(picture))
  const event = page.getByRole('combobox', { name: 'Select an event' })
  await expect(event).toContainText('Fortress Raid')
  await page.getByRole('button', { name: 'Recognize 4 screenshots' }).click()
  await expect(page.getByRole('button', { name: 'Save 2 parties' })).toBeEnabled()

  await choose(page, event, 'Territory War')
  // Party 2 has no place in the war, so one party of two is left. Going back to the raid has to
  // bring it back, which shows that switching discards nothing from the review.
  await expect(page.getByRole('button', { name: 'Save 1 party' })).toBeEnabled()
  await choose(page, event, 'Fortress Raid')
  await expect(page.getByRole('button', { name: 'Save 2 parties' })).toBeEnabled()
  await choose(page, event, 'Territory War')
  // A press on the day that is already chosen, as people close the calendar, leaves the event alone.
  await page.getByRole('combobox', { name: 'Select a date' }).click()
  await page.getByRole('dialog').getByRole('button', { pressed: true }).click()
  await page.getByRole('button', { name: 'Save 1 party' }).click()
  await expect(page.getByText('Activity data saved successfully')).toBeVisible()
  // The same party has a different division in each event, so the expected path is built from the
  // war's own report.
  const place = clan.reports.find((report) => report.partyId === 1 && eventOfReport(clan, report) === war)
  expect(sandbox.requests(REPORT_WRITES).map(({ path }) => path)).toEqual([
    `/clan-event-divisions/${place?.clanEventDivisionId}/party/1/activity`,
  ])
})

test('a reviewed batch is not saved without the members that tell its guests', async ({ page, signIn, sandbox }) => {
  const members = 'GET /users'
  // The reads of members fail until the returned function is called, so the whole recognition runs
  // without them.
  const failing = sandbox.failNext(members, { times: Infinity })
  await signIn('leader', '/activities')
  await page.getByRole('tab', { name: 'AI Extract' }).click()
  await page.locator('input[type=file]').setInputFiles(picture('a.png'))
  await page.getByRole('button', { name: 'Recognize 1 screenshot' }).click()
  const save = page.getByRole('button', { name: 'Save 1 party' })
  await expect(save).toBeEnabled({ timeout: 15_000 })

  failing()
  const release = sandbox.delayNext(members)
  // The first press only fetches the members, and the button stays disabled meanwhile. The second
  // press saves, and the single write must name one solo guest, who cannot be told from a member
  // without that list.
  await save.click()
  await expect(save).toBeDisabled()
  release()
  await save.click()
  await expect(page.getByText('Activity data saved successfully')).toBeVisible()
  expect(sandbox.requests(REPORT_WRITES)).toMatchObject([
    { body: { soloGuestIds: expect.stringMatching(/^\[\d+\]$/) } },
  ])
})
