/*
 * Checks the grid of parties: creating one with a coloured discharge group, filtering, searching,
 * paging, opening a card and deleting. The card locators stay inside the "All Parties" list, so
 * buttons elsewhere on the page are not counted. Two tests share fillNewParty and differ in
 * whether the colour map can be read. The sandbox's clan data is changed directly to play another
 * leader, and is read afterwards as the stored state.
 */
import type { Page } from '@playwright/test'
import { button, choose, toastSaying } from '../support/controls'
import { expect, NARROW, test } from '../support/test'

const cards = (page: Page) => page.getByRole('list', { name: 'All Parties' }).getByRole('button')
const card = (page: Page, title: string) => cards(page).filter({ hasText: title })

/**
 * Stops before submitting, so that a caller can still change the stored data or delay a request
 * before pressing Create.
 */
async function fillNewParty(page: Page) {
  await button(page, 'Create Party').click()
  await page.getByLabel('Party Name').fill('Moonrakers')
  await choose(page, 'Party Type', 'Archers')
  await choose(page, 'Party Leader', 'Seraphine')
  await page.getByLabel('Discharge group', { exact: true }).fill('3')
  await page.getByLabel('Discharge group color').fill('#123456')
}

test('a new colour is saved with the whole map before the party, and recolours its group', async ({
  page,
  signIn,
  sandbox,
}) => {
  sandbox.clan.dischargeGroupColors = { 1: '#aa0000' }
  await signIn('leader', '/parties')
  await fillNewParty(page)
  // Group 2 gets its colour after the form was filled. The save sends the whole map, so it must
  // include this entry or it would erase it.
  sandbox.clan.dischargeGroupColors[2] = '#00aa00'
  // Holding the colour request open makes the order visible: while it is pending, no party may
  // have been posted.
  const release = sandbox.delayNext('PUT /parties/discharge-group-colors')
  await button(page, 'Create').click()
  await expect.poll(() => sandbox.requests('PUT /parties/discharge-group-colors')).toHaveLength(1)
  expect(sandbox.requests('POST /parties')).toEqual([])
  release()

  await expect(toastSaying(page, 'Party created successfully')).toBeVisible()
  expect(sandbox.clan.dischargeGroupColors).toEqual({ 1: '#aa0000', 2: '#00aa00', 3: '#123456' })
  expect(sandbox.requests('POST /parties')[0]?.body).toEqual({
    title: 'Moonrakers',
    partyTypeId: 2,
    partyLeaderId: 2,
    order: 0,
    shortName: '',
    dischargeGroup: 3,
  })
  for (const title of ['Moonrakers', 'Stormcallers']) {
    // #123456 is rgb(18, 52, 86). Stormcallers was not edited, so its new colour comes from
    // sharing the group.
    await expect(card(page, title).locator('[style*="background"]')).toHaveCSS('background-color', 'rgb(18, 52, 86)')
  }
})

test('without the colour map the party is saved and the colour is not', async ({ page, signIn, sandbox }) => {
  // Infinity makes repeated reads fail as well, so a retry cannot rescue the map.
  sandbox.failNext('GET /parties/discharge-group-colors', { status: 500, times: Infinity })
  await signIn('leader', '/parties')
  await fillNewParty(page)
  await button(page, 'Create').click()
  await expect(toastSaying(page, "Couldn't save the group color")).toBeVisible()
  await expect.poll(() => sandbox.requests('POST /parties')).toHaveLength(1)
  // The colours are stored as one map, so a save made without having read it could drop the other
  // groups' colours. This is checked once the party has been posted, when a colour save sent first
  // would already be recorded.
  expect(sandbox.requests('PUT /parties/discharge-group-colors')).toEqual([])
})

test('a member filters, searches, keeps a page size and opens a card without a toolbar', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('member', '/parties')
  await expect(cards(page)).toHaveCount(12)
  await expect(button(page, 'Create Party')).toHaveCount(0)
  await choose(page, 'All discharge groups', 'No group')
  await expect(cards(page)).toHaveCount(3)

  await page.getByRole('combobox').filter({ hasText: '12' }).click()
  await page.getByRole('option', { name: '6', exact: true }).click()
  await page.reload()
  // Six cards, where the group filter had left three, show that the page size outlives the reload
  // and the filter does not.
  await expect(cards(page)).toHaveCount(6)

  await page.getByPlaceholder('Search parties...').fill('owls')
  await expect(cards(page)).toHaveCount(1)
  // Listing and searching must not read the single party; that is left until its card is opened.
  expect(sandbox.requests('GET /parties/1')).toEqual([])

  await card(page, 'Night Owls - OWL').press('Enter')
  const panel = page.getByRole('dialog', { name: 'Night Owls - OWL' })
  await expect(panel.getByText('Members (10)')).toBeVisible()
  await expect(panel.locator('canvas')).toBeVisible()
  await expect(panel.getByRole('toolbar')).toHaveCount(0)
})

test('deleting the only party of the last page returns to the page before, on a phone', async ({ page, signIn }) => {
  await page.setViewportSize(NARROW)
  await signIn('leader', '/parties')
  await page.getByRole('button', { name: /next/i }).click()
  await card(page, 'Old Guard').click()
  await button(page.getByRole('dialog', { name: 'Old Guard - OLD' }), 'Delete').click()
  // The panel's Delete only opens this second dialog, whose own Delete does the work.
  await button(page.getByRole('dialog', { name: 'Delete Party' }), 'Delete').click()
  await expect(toastSaying(page, 'Party deleted successfully')).toBeVisible()
  // Twelve cards fill the first page, so the view has moved back instead of staying on an emptied
  // second page.
  await expect(cards(page)).toHaveCount(12)
})
