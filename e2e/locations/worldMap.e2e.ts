/*
 * Exercises the location map in a browser: placing, moving and hiding a location, a picture that
 * fails to upload, the link between markers and cards, the map's shape and the phone layout. The
 * tests sign in through the fixtures, act on the page, and then check either what it shows or the
 * bodies the sandbox recorded. Map clicks and expected positions share the same picture fractions.
 */
import { button, toast } from '../support/controls'
import { PICTURE_PATH } from '../support/pictures'
import { expect, NARROW, test } from '../support/test'
import { clickPicture, expectBodies, mapOf, near, onPicture } from './support'

test('a leader adds a location, moves it and hides it from members', async ({
  page,
  signIn,
  signInElsewhere,
  sandbox,
}) => {
  await signIn('leader', '/locations')
  await button(page, 'Add').click()
  await clickPicture(page, 0.4, 0.7)
  // The outer spaces check trimming, as the body below must hold the bare name.
  await page.getByLabel('Name').fill(' Old Mill ')
  await page.keyboard.press('Enter')
  await expectBodies(sandbox, 'POST /map-locations', [
    { name: 'Old Mill', note: null, levelMin: null, levelMax: null, position: near(0.4, 0.7) },
  ])

  const card = page.getByRole('listitem').filter({ hasText: 'Old Mill' })
  await card.getByRole('button', { name: 'Location actions' }).click()
  await page.getByRole('menuitem', { name: 'Move on the map' }).click()
  await expect(page.getByText('Click the map where "Old Mill" should go.')).toBeVisible()
  // Onto another location's marker, which must not take the click.
  await clickPicture(page, 0.63, 0.35)
  // The address still ends in "locations", so the click on the marker did not open that marker's
  // location.
  await expect(page).toHaveURL(/locations$/)
  await card.getByRole('button', { name: 'Location actions' }).click()
  await page.getByRole('menuitem', { name: 'Hide location' }).click()
  // Both updates are compared as one list: each carries just the field it changes, and the move
  // comes first.
  await expectBodies(sandbox, 'PUT /map-locations/*', [{ position: near(0.63, 0.35) }, { isHidden: true }])
  await button(page, 'Hidden (2)').click()
  await expect(card).toContainText('Hidden')

  // The address itself asks for a move, which must not give a member the prompt.
  const member = await signInElsewhere('member', '/locations?move=1')
  // Waiting for a known card first matters, since the zero counts below would also pass on a page
  // that has not loaded.
  await expect(button(member, /Dragon Valley/)).toBeVisible()
  await expect(member.getByText(/Old Mill|Click the map/)).toHaveCount(0)
  await expect(button(member, /^(Add|Hidden.*|Location actions)$/)).toHaveCount(0)
})

test('a failed card picture closes the form, so that the location is made once', async ({ page, signIn, sandbox }) => {
  // Only the picture upload fails, after the location itself has been stored. A form left open
  // would invite a second save and so a second location.
  sandbox.failNext('PUT /map-locations/*/preview', { status: 500 })
  await signIn('leader', '/locations')
  await button(page, 'Add').click()
  await clickPicture(page, 0.4, 0.7)
  await page.getByLabel('Name').fill('Old Mill')
  await page.locator('input[type=file]').setInputFiles(PICTURE_PATH)
  await button(page, 'Save').click()
  await expect(toast(page)).toHaveText(['Could not complete the action'])
  await expect(page.getByRole('dialog')).toBeHidden()
  await expect(button(page, 'Old Mill')).toBeVisible()
})

test('markers and cards are linked, and only the level filters the map', async ({ page, signIn }) => {
  await signIn('member', '/locations')
  const label = mapOf(page).getByText('Cruma Tower 0/2')
  await button(page, /Cruma Tower/).hover()
  await expect(label).toBeVisible()
  await page.getByRole('searchbox').fill('zzz')
  await expect(page.getByText('Nothing found')).toBeVisible()
  await page.getByLabel('Level', { exact: true }).fill('50')
  // The search for "zzz" is still in force and has emptied the cards, yet three shapes stay on the
  // map: the text does not reach it.
  await expect(mapOf(page).locator('path')).toHaveCount(3)

  const [x, y] = await onPicture(page, 0.36, 0.56)
  // Nine pixels beside the marker's point must still count as the marker, for hovering and for the
  // click below.
  await page.mouse.move(x + 9, y)
  await expect(label).toBeVisible()
  await page.mouse.click(x + 9, y)
  await expect(page).toHaveURL(/locations\/2$/)
})

test('the map keeps its proportions and the names near its edges', async ({ page, signIn }) => {
  await page.setViewportSize({ width: 1280, height: 1024 })
  await signIn('leader', '/locations')
  await button(page, /Smugglers/).hover()
  const name = mapOf(page).getByText('Smugglers’ Cove')
  await expect(name).toBeVisible()
  const map = await mapOf(page).boundingBox()
  // The picture's ratio is 1089 / 1444, about 0.754, and two digits allow a difference of 0.005. A
  // missing box gives 0 / 1 and fails.
  expect((map?.width ?? 0) / (map?.height ?? 1)).toBeCloseTo(1089 / 1444, 2)
  expect((await name.boundingBox())?.x).toBeGreaterThanOrEqual(map?.x ?? 0)
})

test('on a phone a leader cannot place locations', async ({ page, signIn }) => {
  await page.setViewportSize(NARROW)
  await signIn('leader', '/locations')
  await button(page, 'Location actions').first().click()
  // The array must match the whole menu in order, which also proves that "Move on the map" is
  // absent.
  await expect(page.getByRole('menuitem')).toHaveText(['Hide location', 'Delete location'])
  await expect(button(page, 'Add')).toHaveCount(0)
})
