/*
 * Covers the events page: creating an event, changing and deleting one from its card, filtering,
 * and the hint shown to a clan that has none. The page puts one event in the level 1 heading and
 * the others on cards. A new event that comes first therefore takes over the heading, and the
 * former one becomes a card.
 */
import type { Page } from '@playwright/test'
import { format } from 'date-fns'
import { dayFromToday } from '../../sandbox/core/time'
import { choose } from '../support/controls'
import { expect, test } from '../support/test'

/**
 * Only list items with a heading count, so other items inside the list do not distort the numbers.
 */
const cards = (page: Page) =>
  page
    .getByRole('list', { name: 'Events' })
    .getByRole('listitem')
    .filter({ has: page.getByRole('heading') })

/**
 * Fills in and submits the form, then returns the dialog, so that the caller can check whether it
 * closed on success or stayed open on a refusal. The title is typed with a digit and a sign that
 * the field drops: "Night raid2!" becomes "Night raid".
 */
async function createEvent(page: Page) {
  await page.getByRole('search').getByRole('button', { name: 'Create Event' }).click()
  const form = page.getByRole('dialog', { name: 'Create Event' })
  await form.getByLabel('Title').fill('Night raid2!')
  await choose(page, 'Event Type', 'Epic Boss')
  await form.getByLabel('Date').click()
  // Without exact, the label of the 1st would also match the 11th, the 21st and the 31st.
  await page.getByRole('button', { name: format(Date.now(), 'd MMMM yyyy'), exact: true }).click()
  await form.getByRole('combobox', { name: 'Time' }).fill('23:55')
  await form.getByLabel('Title').click()
  await form.getByRole('button', { name: 'Create Event' }).click()
  return form
}

test('a leader creates an event, and a repeat is refused', async ({ page, signIn, sandbox }) => {
  await signIn('leader')
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Castle Siege')
  await expect(cards(page)).toHaveCount(7)

  await expect(await createEvent(page)).toBeHidden()
  expect(sandbox.requests('POST /clan-events')).toMatchObject([
    { body: { title: 'Night raid', clanEventTypeId: 2, date: dayFromToday(0), time: '23:55' } },
  ])
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Night raid')
  await expect(cards(page)).toHaveCount(8)
  // Seven cards become eight because Castle Siege has moved down from the heading, not because the
  // new event got a card.
  await expect(cards(page).filter({ hasText: 'Night raid' })).toHaveCount(0)

  // The same type on the same day is refused, and the form has to stay open with its contents.
  const form = await createEvent(page)
  await expect(page.getByText('An event of this type already exists on the selected date')).toBeVisible()
  await expect(form.getByLabel('Title')).toHaveValue('Night raid')
})

test('a card is edited and deleted without being opened', async ({ page, signIn, sandbox }) => {
  await signIn('leader')
  await expect(cards(page)).toHaveCount(7)
  // The locator is looked up anew at each use. It means event 2 until that is deleted, and then
  // the next card, which is why the last click opens event 3.
  const card = cards(page).first()
  await card.getByRole('button', { name: 'Edit' }).click()
  await page.getByRole('button', { name: 'Update Event' }).click()
  await expect(page.getByText('Event updated successfully')).toBeVisible()
  expect(sandbox.requests('PUT /clan-events/2')).toMatchObject([
    { body: { title: 'Epic Boss', clanEventTypeId: 2, date: dayFromToday(3), time: '21:00' } },
  ])

  await card.getByRole('button', { name: 'Delete' }).click()
  await page.getByRole('button', { name: 'Delete' }).last().click()
  await expect(cards(page)).toHaveCount(6)
  await card.getByRole('heading').click()
  await expect(page).toHaveURL(/\/events\/3$/)
})

test('filters that match nothing bring the scribe, and Reset the cards', async ({ page, signIn, sandbox }) => {
  // With the events of type 4 gone, the Fortress Raid filter matches nothing. Reset then brings
  // five cards, where the full data gives seven.
  sandbox.clan.events = sandbox.clan.events.filter((event) => event.clanEventTypeId !== 4)
  await signIn('member')
  await choose(page, 'All Types', 'Fortress Raid')
  await page.keyboard.press('Escape')
  await expect(page.getByText('No events found')).toBeVisible()
  await page.getByRole('button', { name: 'Wake the scribe' }).click()
  await expect(page.getByText("Huh? What? Who's there?")).toBeVisible()

  await page.getByRole('button', { name: 'Reset' }).click()
  await expect(cards(page)).toHaveCount(5)
  // A member may not edit or delete, so no card has a button.
  await expect(cards(page).getByRole('button')).toHaveCount(0)
})

test('a clan without events is led to the schedule', async ({ page, signIn, sandbox }) => {
  sandbox.clan.events = []
  await signIn('coleader')
  await page.getByRole('button', { name: 'Set up the schedule' }).click()
  await expect(page).toHaveURL(/\/events-settings$/)
})
