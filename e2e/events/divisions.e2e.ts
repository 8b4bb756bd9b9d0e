/*
 * Follows the parties of an event's divisions through the event page, from the leader's create,
 * edit and clear to the narrower rights after the start and those of a party leader. Some tests
 * call placeParty on the sandbox data while a form is open; this plays a second user and shows
 * whether the outdated form is merged or refused. Request bodies are compared where the page shows
 * only a number of parties.
 */
import type { Page } from '@playwright/test'
import { byId } from '../../sandbox/core/collections'
import { placeParty } from '../../sandbox/core/reports'
import { dayFromToday } from '../../sandbox/core/time'
import { expect, test } from '../support/test'

/**
 * The text is matched as a substring, so the number finds a single card only while an event has
 * fewer than ten divisions.
 */
const card = (page: Page, number: number) => page.getByRole('listitem').filter({ hasText: `Division ${number}` })

test('a leader creates, edits and clears a division', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/events/1')
  const third = card(page, 3)
  await third.getByRole('button', { name: 'Add' }).click()
  await expect(page.getByRole('dialog', { name: 'Add Division - Division 3' })).toBeVisible()
  await page.getByRole('button', { name: 'Select all' }).click()
  await page.getByRole('button', { name: 'Create' }).click()
  await expect(third).toContainText('(2)')
  // Division 1 holds six parties and division 2 four, which leaves 11 and 12 for Select all to
  // choose.
  expect(sandbox.requests('POST /clan-event-divisions')).toMatchObject([
    { body: { clanEventId: 1, ccLeaderId: null, division: 'DIVISION_3', partyIds: [11, 12] } },
  ])

  await third.getByRole('button', { name: 'Edit' }).click()
  await page.getByRole('option', { selected: true }).first().click()
  await page.getByRole('button', { name: 'Save' }).click()
  await expect(third).toContainText('(1)')

  await third.getByRole('button', { name: 'Clear parties' }).click()
  await page.getByRole('button', { name: 'Clear All' }).click()
  await expect(third).toContainText('No parties assigned')
  // The assertion accepts exactly one button, so it also fails if Edit or Clear parties is still
  // there.
  await expect(third.getByRole('button')).toHaveAccessibleName('Add')
})

test('a party that somebody else adds meanwhile stays in the division', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/events/1')
  const first = card(page, 1)
  await first.getByRole('button', { name: 'Edit' }).click()
  await page.getByRole('option', { selected: true }).first().click()
  // Party 12 arrives after the form was read. The save has to apply only the user's own change to
  // the current list: the six parties less the one taken out, plus 12.
  placeParty(sandbox.clan, 1, 12)
  await page.getByRole('button', { name: 'Save' }).click()
  await expect(page.getByText('Division updated successfully')).toBeVisible()
  expect(sandbox.requests('PUT /clan-event-divisions/1')[0]?.body).toEqual({ partyIds: [2, 3, 4, 5, 6, 12] })
})

test('a party that somebody else has placed meanwhile is refused, and can be taken out of the choice', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('leader', '/events/1')
  await card(page, 3).getByRole('button', { name: 'Add' }).click()
  const form = page.getByRole('dialog')
  const choice = form.getByRole('option', { selected: true })
  await form.getByRole('button', { name: 'Select all' }).click()
  // The open form still has 11 and 12 chosen, so the create is refused because of 11. Card 1 then
  // shows 7 parties instead of 6, and the choice is kept for another try.
  placeParty(sandbox.clan, 1, 11)
  await form.getByRole('button', { name: 'Create' }).click()
  await expect(page.getByText('Failed to create division')).toBeVisible()
  await expect(card(page, 1)).toContainText('(7)')
  await expect(choice).toHaveCount(2)

  // The option taken out has to be party 11, as a create that still held it would be refused
  // again.
  await choice.last().click()
  await form.getByRole('button', { name: 'Create' }).click()
  await expect(card(page, 3)).toContainText('(1)')
})

test('after the start parties can only be added', async ({ page, signIn, sandbox }) => {
  // Midnight today has passed at whatever hour the test runs, so the event counts as started.
  Object.assign(byId(sandbox.clan.events, 1) ?? {}, { date: dayFromToday(0), time: '00:00' })
  await signIn('coleader', '/events/1')
  const tools = card(page, 1).getByRole('toolbar').getByRole('button')
  await expect(tools).toHaveAccessibleName('Add a party')
  await tools.click()
  await page.getByRole('option').first().click()
  const add = page.getByRole('dialog').getByRole('button', { name: 'Add', exact: true })

  // Only the first press is refused; the second, with the same choice, goes through and brings the
  // card from 6 to 7.
  sandbox.failNext('POST /clan-event-divisions/1/parties', { status: 409, code: 'PARTY_ALREADY_IN_EVENT' })
  await add.click()
  await expect(page.getByText('This party is already in a division of this event')).toBeVisible()
  await add.click()
  await expect(card(page, 1)).toContainText('(7)')
})

test('a party leader enters only their own division', async ({ page, signIn }) => {
  await signIn('partyleader', '/events/1')
  // Seeing a loaded card first keeps the check for no toolbars from passing on a page that is
  // still empty.
  await expect(card(page, 2)).toContainText('(4)')
  await expect(page.getByRole('toolbar')).toHaveCount(0)
  await page.getByRole('button', { name: 'Entry' }).click()
  await expect(page).toHaveURL(/\/events\/1\/divisions\/1$/)
})
