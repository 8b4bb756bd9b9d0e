/*
 * Checks how event types are edited on the settings page. One press on Save can write two records:
 * the type itself, and the EVENTS_CREATE_SCHEDULE setting, whose meta keeps the schedules of all
 * types under their ids. The tests hold on to the sandbox's own records, change them as somebody
 * else might, and read the same objects again after the save to see what was stored.
 */
import { findSetting } from '@/api/records/setting'
import { byId } from '../../sandbox/core/collections'
import { expect, test } from '../support/test'

test('a schedule is saved beside everything else the setting holds', async ({ page, signIn, sandbox }) => {
  const setting = findSetting(sandbox.clan.settings, 'EVENTS_CREATE_SCHEDULE')
  // Object.assign returns the stored meta itself, now with a timeZone that the form does not edit.
  // The clone keeps the state before the save, as the original changes with it.
  const before = structuredClone(Object.assign(setting?.meta ?? {}, { timeZone: 'Europe/Kyiv' }))
  await signIn('leader', '/events-settings')
  const banner = page.getByRole('button', { name: 'Epic Boss' })
  await banner.click()
  await page.getByRole('combobox', { name: 'Auto-create day' }).click()
  await page.getByRole('option', { name: 'Friday' }).click()
  await page.getByRole('combobox', { name: 'Time' }).fill('20:00')
  await page.keyboard.press('Tab')

  // What somebody else has changed since this page was read.
  const type = byId(sandbox.clan.eventTypes, 2)
  Object.assign(type ?? {}, { description: 'Bring a rope' })
  // The entry of type 3 changes while type 2 is being edited. Sending the schedule as the page
  // first read it would undo this, so the save may replace only key 2, with day 5 for Friday.
  Object.assign(setting?.meta.schedule ?? {}, { 3: { day: 1, time: '19:00' } })
  await page.getByRole('button', { name: 'Save' }).click()
  await expect(banner).toContainText('Friday · 20:00')
  expect(setting?.meta).toEqual({
    ...before,
    schedule: { ...before.schedule, 2: { day: 5, time: '20:00' }, 3: { day: 1, time: '19:00' } },
  })
  expect(type?.description).toBe('Bring a rope')
  await expect(banner).toHaveAttribute('aria-expanded', 'false')
  // toEqual overlooks keys whose value is undefined, so the keys are compared on their own.
  // Number-like keys are listed in ascending order however they were written.
  expect(Object.keys(setting?.meta.schedule ?? {})).toEqual(['1', '2', '3', '4'])
})

test('a type that was stored shows even when its schedule fails', async ({ page, signIn, sandbox }) => {
  // Nothing has been scheduled yet.
  Object.assign(findSetting(sandbox.clan.settings, 'EVENTS_CREATE_SCHEDULE') ?? {}, { meta: null })
  await signIn('leader', '/events-settings')
  await page.getByRole('button', { name: 'Epic Boss' }).click()
  await page.getByRole('textbox', { name: 'Event Name' }).fill('Grand Boss')
  // The type is written and only the setting fails. The banner must therefore carry the new name
  // at once, yet stay open so that the schedule can be saved again.
  sandbox.failNext('PUT /settings/*', { status: 500 })
  await page.getByRole('button', { name: 'Save' }).click()
  await expect(page.getByText('Failed to update event type')).toBeVisible()
  const banner = page.getByRole('button', { name: 'Grand Boss' })
  await expect(banner).toHaveAttribute('aria-expanded', 'true')
  // The failure was set for one request, so the same press now succeeds and folds the banner.
  await page.getByRole('button', { name: 'Save' }).click()
  await expect(banner).toHaveAttribute('aria-expanded', 'false')
})

test('an emptied field of a type is emptied on the server too', async ({ page, signIn, sandbox }) => {
  const type = byId(sandbox.clan.eventTypes, 2)
  Object.assign(type ?? {}, { logoUrl: '' })
  await signIn('leader', '/events-settings')
  const banner = page.getByRole('button', { name: 'Epic Boss' })
  await banner.click()
  await page.getByRole('textbox', { name: 'Description' }).fill('')
  await page.getByRole('button', { name: 'Save' }).click()
  await expect(banner).toHaveAttribute('aria-expanded', 'false')
  expect(type?.description).toBe('')
  const [update] = sandbox.requests('PUT /clan-events/types/2')
  // toEqual allows no further key: the emptied description is sent as an empty string, while the
  // logoUrl that was empty all along is left out.
  expect(update?.body).toEqual({ title: 'Epic Boss', description: '', imageUrl: type?.imageUrl })
})

test('a type is created, switched off and deleted', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/events-settings')
  await page.getByRole('button', { name: 'Add Event Type' }).click()
  const name = page.getByRole('textbox', { name: 'Event Name' })
  const create = page.getByRole('button', { name: 'Create Type' })
  await name.fill('Долина')
  await expect(page.getByText('Only English letters, numbers and spaces')).toBeVisible()
  await expect(create).toBeDisabled()
  // The blanks around the name are cut off before it is sent, as the body checked below shows.
  await name.fill(' Dragon Valley ')
  await create.click()

  const banner = page.getByRole('button', { name: 'Dragon Valley' })
  await page.getByRole('switch', { name: 'Dragon Valley' }).click()
  await expect(banner).toContainText('Inactive')
  // The switch sits beside the banner's button, and using it must not unfold the banner.
  await expect(banner).toHaveAttribute('aria-expanded', 'false')
  expect(sandbox.requests('POST /clan-events/types')[0]?.body).toEqual({ title: 'Dragon Valley' })
  // A type without a schedule has nothing to store in the setting, neither when created nor when
  // switched off.
  expect(sandbox.requests('PUT /settings/*')).toEqual([])

  await banner.click()
  await page.getByRole('button', { name: 'Delete' }).click()
  // The confirmation has a button of the same name, which comes later in the page, hence last().
  await page.getByRole('button', { name: 'Delete' }).last().click()
  await expect(banner).toBeHidden()
})
