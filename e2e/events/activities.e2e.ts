/*
 * Follows activity reports from the party leader's form to the clan leader's approval, rejection
 * or correction, and checks the lists on wide and narrow screens. Each write is compared with what
 * `sandbox.requests(REPORT_WRITES)` has recorded, where refused writes count too, so the index of
 * an entry depends on the earlier attempts in that test. Held answers and direct changes to
 * `sandbox.clan` reproduce moments when a form, a click and another user's action overlap.
 */
import { countedReports } from '../../sandbox/core/reports'
import { choose } from '../support/controls'
import { picture } from '../support/pictures'
import { expect, NARROW, test } from '../support/test'
import { REPORT_WRITES } from './activitySupport'

test('a party leader files a report with member rows, a guest and a picture', async ({ page, signIn, sandbox }) => {
  await signIn('partyleader', '/my-party-activity')
  await page.getByRole('button', { name: 'Edit' }).click()
  const form = page.getByRole('dialog')
  await form.getByRole('button', { name: 'Submit' }).click()
  await expect(form.getByText('Required field')).toHaveCount(4)
  // The party leader is offered no bonus, unlike the clan leader, who fills it in when correcting
  // a report.
  await expect(form.getByLabel('Bonus')).toHaveCount(0)

  await form.getByLabel('People').fill('9')
  // The double click must not add the party's members twice. The pattern for `memberActivities`
  // below allows exactly ten rows.
  await form.getByRole('button', { name: 'Fill from party' }).dblclick()
  await form.getByRole('button', { name: 'Add member' }).click()
  await form.getByLabel('Brannoc: Kills').fill('12')
  await form.getByLabel('Wren: Kills').fill('3')
  await form.getByLabel('Wren: PVP Damage').fill('250k')
  await choose(page, form.getByRole('combobox', { name: 'Select party' }), 'No party')
  await choose(page, form.getByRole('combobox', { name: 'Select member' }), 'Thessaly')
  await form.locator('input[type=file]').setInputFiles(picture('siege.png'))
  await expect(form.getByAltText('Activity screenshot')).toBeVisible()

  // Refuses the first attempt. The form must stay open with its rows and picture, since the second
  // attempt sends them without their being entered again.
  sandbox.failNext(REPORT_WRITES, { status: 409, code: 'SOLO_GUEST_TAKEN' })
  await form.getByRole('button', { name: 'Submit' }).click()
  await expect(page.getByText('already stands as a guest')).toBeVisible()

  // Submit is pressed straight from the field, which only reports its figure on being left.
  await form.getByLabel('Brannoc: PVP Damage').fill('1,5kk')
  await form.getByRole('button', { name: 'Submit' }).click()
  await expect(page.getByText('Activity updated successfully')).toBeVisible()
  // Entry 1, as the refused attempt is entry 0. The totals come from the member rows: 12 + 3 gives
  // 15 kills, and 250k + 1,5kk gives 1750000 damage. The guest without a party goes out with a
  // null `sourcePartyId`.
  expect(sandbox.requests(REPORT_WRITES)[1]?.body).toEqual({
    action: 'POSITIVE',
    points: '9',
    kills: '15',
    deaths: '0',
    pvpDamage: '1750000',
    pveDamage: '0',
    excludeFromStats: 'false',
    memberActivities: expect.stringMatching(/^\[(\{"userId":\d+,[^}]+\},?){10}\]$/),
    borrowedMembers: JSON.stringify([{ userId: sandbox.user('twofactor').id, sourcePartyId: null }]),
    screenshot: expect.any(File),
  })

  await page.getByRole('tab', { name: 'Submitted' }).click()
  await expect(page.getByText('Guest, no party')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Approve' })).toHaveCount(0)
})

test('a form opened again during its save outlives the report’s place in the list', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('partyleader', '/my-party-activity')
  const edit = page.getByRole('button', { name: 'Edit' })
  const form = page.getByRole('dialog')
  await edit.click()
  await form.getByLabel('People').fill('7')
  await form.getByText("Don't count in stats").click()
  // Holds the save, so that the form can be closed and opened again before the report leaves the
  // list.
  const answer = sandbox.delayNext(REPORT_WRITES)
  await form.getByRole('button', { name: 'Submit' }).click()
  await form.getByRole('button', { name: 'Close', exact: true }).click()
  await expect(form).toBeHidden()

  await edit.click()
  await form.getByRole('button', { name: 'Fill from party' }).click()
  await form.getByLabel('Wren: Kills').fill('3')
  // Now the first save succeeds and the list becomes empty. The open form must not vanish with the
  // entry it was opened from.
  answer()
  await expect(page.getByText('No activities', { exact: true })).toBeVisible()
  await expect(form.getByLabel("Don't count in stats")).toBeChecked()
  await form.getByRole('button', { name: 'Submit' }).click()
  await expect(form).toBeHidden()
  // The 7 and the exclusion from statistics were entered before the form was closed, the kills
  // after it was opened again. All of them in one body shows that the form resumed from the values
  // just submitted.
  expect(sandbox.requests(REPORT_WRITES)[1]?.body).toMatchObject({
    points: '7',
    kills: '3',
    excludeFromStats: 'true',
    memberActivities: expect.stringContaining('"rawName":"Wren","kills":3'),
  })
})

test('a bad link stops the report only while it can be seen', async ({ page, signIn, sandbox }) => {
  await signIn('partyleader', '/my-party-activity')
  await page.getByRole('button', { name: 'Edit' }).click()
  const form = page.getByRole('dialog')
  await form.getByRole('textbox', { name: /link/i }).fill('ftp://nowhere')
  await form.getByRole('button', { name: 'Submit' }).click()
  await expect(form.getByText('The link must start with')).toBeVisible()

  // Excluding the report hides the link field, and a mistake nobody can see may no longer block
  // the form.
  await form.getByText("Don't count in stats").click()
  await form.getByRole('button', { name: 'Submit' }).click()
  await expect(form).toBeHidden()
  // One request in all, so the attempt with the bad link sent nothing. The body has no link
  // either, although the field was filled in.
  expect(sandbox.requests(REPORT_WRITES).map(({ body }) => body)).toEqual([
    { action: 'POSITIVE', points: '0', pveDamage: '0', excludeFromStats: 'true', borrowedMembers: '[]' },
  ])
})

test('the clan leader corrects a report, then approves it', async ({ page, signIn, sandbox }) => {
  const counted = countedReports(sandbox.clan).length
  await signIn('leader', '/activities')
  await choose(page, page.getByRole('combobox', { name: 'All parties' }), 'Night Owls')
  const items = page.locator('[data-tour=activity-item]')
  await expect(items).toHaveCount(1)

  await page.getByRole('button', { name: 'Edit' }).click()
  await expect(page.getByRole('dialog').getByAltText('Activity screenshot')).toBeVisible()
  await page.getByLabel('People').fill('5')
  await page.getByLabel('Bonus').fill('3')
  await page.getByLabel('Penalty').fill('1')
  await page.getByRole('button', { name: 'Submit' }).click()
  // 5 people + 3 bonus − 1 penalty gives 7. The figure and its label are separate elements, so
  // their texts join without a space.
  await expect(page.getByRole('list', { name: 'Statistics' })).toContainText('7Score')
  // A correction carries no `action`, and the approval further down carries nothing else. Saving
  // figures therefore cannot decide on the report.
  expect(sandbox.requests(REPORT_WRITES)[0]?.body).not.toHaveProperty('action')

  // Keeps the approval under way long enough to see that Reject is locked meanwhile.
  const release = sandbox.delayNext(REPORT_WRITES)
  await page.getByRole('button', { name: 'Approve' }).click()
  await expect(page.getByRole('button', { name: 'Reject' })).toBeDisabled()
  release()
  await expect(page.getByText('No activities', { exact: true })).toBeVisible()
  expect(sandbox.requests(REPORT_WRITES)[1]?.body).toEqual({ action: 'POSITIVE' })
  expect(countedReports(sandbox.clan)).toHaveLength(counted + 1)
})

test('correcting a report that a co-leader has just rejected does not approve it', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('leader', '/activities')
  await choose(page, page.getByRole('combobox', { name: 'All parties' }), 'Night Owls')
  // The sandbox's own record, not a copy: changing it below plays the co-leader, and the final
  // check reads from it what the server has stored.
  const report = sandbox.clan.reports.find(({ partyId, status }) => partyId === 1 && status === 'FILLED')
  await page.getByRole('button', { name: 'Edit' }).click()
  await page.getByLabel('People').fill('5')

  // The co-leader has corrected a member's figure too, which the totals follow.
  const [row] = report?.memberActivities ?? []
  const kills = (report?.kills ?? 0) + 10
  // The row goes up by the same 10 as the total, so the sum over the members still matches
  // `kills`.
  Object.assign(row ?? {}, { kills: (row?.kills ?? 0) + 10 })
  Object.assign(report ?? {}, { status: 'REJECTED', kills })
  await page.getByRole('button', { name: 'Submit' }).click()
  await expect(page.getByRole('dialog')).toBeHidden()
  // The leader's 5 people are stored, while the status and the kills remain the co-leader's. The
  // form was opened before either changed, so its old values must not be sent back.
  expect(report).toMatchObject({ status: 'REJECTED', points: 5, kills })
  expect(sandbox.requests(REPORT_WRITES)[0]?.body).toMatchObject({ kills: String(kills) })
})

test('the archive starts at its own first page', async ({ page, signIn }) => {
  await signIn('member', '/activities')
  await page.getByRole('tab', { name: 'Approved' }).click()
  // Moves to the second page of the approved reports, a position that the archive must not take
  // over.
  await page.getByRole('button', { name: /next/i }).click()
  // Listens before the tab is pressed, or the request could be missed.
  const request = page.waitForRequest(/archived=true/)
  await page.getByRole('tab', { name: 'Archive' }).click()
  expect((await request).url()).toContain('page=1')
  await expect(page.locator('[data-tour=activity-item]').first()).toBeVisible()
  await expect(page.getByRole('tab', { name: 'AI Extract' })).toHaveCount(0)
})

test('a narrow screen shows the list or the report that the address names', async ({ page, signIn }) => {
  await page.setViewportSize(NARROW)
  await signIn('leader', '/activities')
  const items = page.locator('[data-tour=activity-item]')
  await items.nth(1).click()
  await expect(page).toHaveURL(/activity=\d+/)
  await expect(items).toHaveCount(0)
  const link = new URL(page.url()).search
  await page.getByRole('button', { name: 'Back', exact: true }).click()
  await expect(items.first()).toBeVisible()

  // Opens the report straight from its address, without a click in the list. Back must then lead
  // to the list and drop the `activity` parameter.
  await signIn('leader', `/activities${link}`)
  await page.getByRole('button', { name: 'Zoom in' }).click()
  await expect(page.getByText('125%')).toBeVisible()
  await page.getByRole('button', { name: 'Back', exact: true }).click()
  await expect(page).toHaveURL(/\/activities$/)
})

test('a double click on Approve does not approve the next report too', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/activities')
  const items = page.locator('[data-tour=activity-item]')
  const approve = page.getByRole('button', { name: 'Approve', exact: true })
  const first = await items.first().innerText()
  await approve.click()
  // Waits until the next report has taken the first place, so that Approve now refers to that one.
  await expect(items.first()).not.toHaveText(first, { useInnerText: true })

  // The answer came between the two halves of the click.
  await approve.hover()
  // A click count of 2 marks this press as the second half of a double click, which must be
  // ignored.
  await page.mouse.down({ clickCount: 2 })
  await page.mouse.up({ clickCount: 2 })
  await page.getByRole('button', { name: 'Reject', exact: true }).click()
  // The rejection is a click in its own right and must work. A stray approval would stand between
  // the two entries.
  await expect
    .poll(() => sandbox.requests(REPORT_WRITES).map(({ body }) => body))
    .toEqual([{ action: 'POSITIVE' }, { action: 'NEGATIVE' }])
})

test('an open report form survives the window turning narrow', async ({ page, signIn }) => {
  await signIn('partyleader', '/my-party-activity')
  await page.getByRole('button', { name: 'Edit' }).click()
  await page.getByRole('dialog').getByLabel('People').fill('7')
  await page.setViewportSize(NARROW)
  // Waits for the narrow layout to be in place before reading the field, which would otherwise be
  // checked in the wide one.
  await expect(page.getByRole('button', { name: 'Back', exact: true })).toBeAttached()
  await expect(page.getByRole('dialog').getByLabel('People')).toHaveValue('7')
})
