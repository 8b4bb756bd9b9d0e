/*
 * Keeps an edit form open on a location's page while answers, rereads and a map picture arrive
 * behind it, and checks that the typed text stays. The tests change the sandbox's data directly
 * and let held answers go one at a time, which fixes the order of arrival. The map test runs once
 * for a location that has a map and once for one that has none.
 */
import { SocketEvent } from '@tarnwick/common'
import { atlasOf } from '../../sandbox/locations/data'
import { button } from '../support/controls'
import { expect, test } from '../support/test'
import { chooseSpotAction, mapOf, spotRow } from './support'

const EDIT = 'Edit name and description'

test('a late answer leaves another spot’s form alone, and nothing is saved from an old record', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('leader', '/locations/1')
  const panel = page.getByRole('dialog')
  const name = panel.getByLabel('Name')
  await chooseSpotAction(page, 'Bone Field', EDIT)
  await name.fill('Ribs')
  // The answer to Ribs is held until the form of Drake Nest is open with Eyrie typed in. It may
  // rename the row, but must neither refill nor close that form.
  const answer = sandbox.delayNext('PUT /map-spots/*')
  await button(panel, 'Save').click()
  await button(panel, 'Close').click()
  await expect(panel).toBeHidden()

  await chooseSpotAction(page, 'Drake Nest', EDIT)
  await name.fill('Eyrie')
  // With rereads held, the new name in the row has to come from the answer, and the page does not
  // learn of the colour set further down.
  const reread = sandbox.delayNext('GET /map-spots', { times: Infinity })
  answer()
  await expect(spotRow(page, 'Ribs')).toBeVisible()
  await expect(name).toHaveValue('Eyrie')
  await button(panel, 'Close').click()
  await expect(panel).toBeHidden()

  await chooseSpotAction(page, 'Ribs', EDIT)
  // Meanwhile somebody else has given the spot a colour.
  Object.assign(atlasOf(sandbox.clan).spots.find((spot) => spot.name === 'Ribs') ?? {}, { color: '#aa0000' })
  await panel.getByLabel('Description').fill('North side')
  await button(panel, 'Save').click()
  // The reread is let go after Save is pressed, and the body still carries the colour. The fields
  // nobody touched are therefore taken from the fresh record and not from the one the form opened
  // with.
  reread()
  await expect(panel).toBeHidden()
  expect(sandbox.requests('PUT /map-spots/*').at(-1)?.body).toMatchObject({
    name: 'Ribs',
    note: 'North side',
    color: '#aa0000',
  })
})

for (const [change, route] of [
  ['replaced', '/locations/2'],
  ['first', '/locations/4'],
] as const) {
  test(`a ${change} map arrives without closing what is being typed`, async ({ page, signIn, sandbox }) => {
    const { locations } = atlasOf(sandbox.clan)
    const path = locations[2]?.mapImageUrl ?? ''
    const url = sandbox.url + path
    const picture = Promise.withResolvers<void>()
    // The picture stays on its way until picture.resolve(), so the name is checked both while it
    // loads and after the map has drawn it.
    await page.route(url, (request) => picture.promise.then(() => request.continue()))
    await signIn('leader', route)
    await button(page, 'Location actions').click()
    await expect(page.getByRole('menuitem', { name: 'Replace map' })).toHaveCount(change === 'replaced' ? 1 : 0)
    await page.getByRole('menuitem', { name: 'Edit' }).click()
    const name = page.getByRole('dialog').getByLabel('Name')
    await name.fill('Old Mill')

    // The slash in the comparison keeps a location with id 2 from matching a route that ends in
    // 12. The path is borrowed from another location, so both runs receive the same picture.
    Object.assign(locations.find(({ id }) => route.endsWith(`/${id}`)) ?? {}, { mapImageUrl: path })
    sandbox.push(SocketEvent.MAP_SPOTS_CHANGED, {}, { map: true })
    await expect(page.getByRole('tab', { name: 'Map' }).locator('img')).toHaveAttribute('src', url)
    await expect(name).toHaveValue('Old Mill')
    picture.resolve()
    await expect(mapOf(page).locator('.leaflet-image-layer')).toHaveAttribute('src', url)
    await expect(name).toHaveValue('Old Mill')
  })
}
