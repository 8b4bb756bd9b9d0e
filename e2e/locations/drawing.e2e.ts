/*
 * Draws, moves, reshapes and deletes shapes on a location's map, and adds and deletes screenshots
 * in its gallery. Points are given as fractions of the picture, from 0 to 1, both for the pointer
 * and in the bodies that are expected. The requests the sandbox has received tell what was saved.
 * Pushes, failures and held answers show that what the user sees does not wait for the server and
 * is not undone by it.
 */
import { writeFile } from 'node:fs/promises'
import { SocketEvent } from '@tarnwick/common'
import { atlasOf } from '../../sandbox/locations/data'
import { button } from '../support/controls'
import { PICTURE_PATH } from '../support/pictures'
import { expect, test } from '../support/test'
import {
  chooseSpotAction,
  clickPicture,
  expectBodies,
  mapOf,
  near,
  onPicture,
  polygonOf,
  spotRow,
  trace,
} from './support'

const CREATE = 'POST /map-locations/*/annotations'
const UPDATE = 'PUT /map-locations/*/annotations/*'
const color = '#ff4d5e'

test('a leader uploads a map, draws on it, recolours and deletes', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/locations/4')
  // The location starts without a map, so the picture has to be there before any tool can be used.
  await page.getByLabel('Upload map').setInputFiles(PICTURE_PATH)
  await button(page, 'Arrow').click()
  await clickPicture(page, 0.2, 0.2)
  await clickPicture(page, 0.8, 0.2)
  await button(page, 'Label').click()
  await clickPicture(page, 0.3, 0.5)
  // Beneath the tool's hint.
  await clickPicture(page, 0.6, 0.95)
  // An arrow takes two clicks and a label one. The labels number themselves, so the second click
  // with the same tool gives the text 2.
  await expectBodies(sandbox, CREATE, [
    { type: 'ARROW', color, points: [near(0.2, 0.2), near(0.8, 0.2)] },
    { type: 'LABEL', color, text: '1', points: [near(0.3, 0.5)] },
    { type: 'LABEL', color, text: '2', points: [near(0.6, 0.95)] },
  ])
  await expect(mapOf(page).getByText('2')).toBeVisible()
  await page.keyboard.press('Escape')
  // The tool has to be left first: the labels are dragged below, and with the tool still in hand a
  // press on the map would draw.
  await expect(mapOf(page).locator('.leaflet-marker-draggable')).toHaveCount(2)

  await trace(page, [0.3, 0.5], [0.3, 0.8])
  // Beside the thin shaft, but on its wide hit line.
  const [x, y] = await onPicture(page, 0.5, 0.2)
  await page.mouse.click(x, y + 6)
  await page
    .getByRole('status')
    .getByRole('button', { name: /#ff4d5e/ })
    .click()
  // The two colours follow each other without a pause, as when dragging in a colour picker. Just
  // #00ff00 is expected among the saved bodies, so the value in between must not get a request of
  // its own. The range 0 to 7 covers the whole of a value such as #ff4d5e.
  await page.getByLabel('HEX').evaluate((input: HTMLInputElement) => {
    for (const value of ['#112233', '#00ff00']) {
      input.setRangeText(value, 0, 7)
      input.dispatchEvent(new Event('input', { bubbles: true }))
    }
  })
  await expectBodies(sandbox, UPDATE, [{ points: [near(0.3, 0.8)] }, { color: '#00ff00' }])
  await page.keyboard.press('Escape')
  await page.keyboard.press('Delete')
  await expect(mapOf(page).locator('path')).toHaveCount(0)
})

test('outlines are traced or clicked with Shift, then reshaped', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/locations/3')
  await button(page, 'Outline').click()
  // A single click without Shift must draw nothing, which is why the first outline expected below
  // is the traced one.
  await clickPicture(page, 0.5, 0.6)
  await trace(page, [0.2, 0.2], [0.4, 0.2], [0.4, 0.4], [0.2, 0.4])
  await page.keyboard.down('Shift')
  for (const [x, y] of [
    [0.2, 0.6],
    [0.6, 0.6],
    [0.4, 0.8],
  ] as const)
    await clickPicture(page, x, y)
  // Letting go of Shift finishes the outline, so the three clicks become its three corners.
  await page.keyboard.up('Shift')
  await expectBodies(sandbox, CREATE, [
    { type: 'OUTLINE', color, points: [near(0.2, 0.2), near(0.4, 0.2), near(0.4, 0.4), near(0.2, 0.4)] },
    { type: 'OUTLINE', color, points: [near(0.2, 0.6), near(0.6, 0.6), near(0.4, 0.8)] },
  ])

  await page.keyboard.press('Escape')
  await expect(mapOf(page).locator('path.leaflet-interactive')).toHaveCount(3)
  await clickPicture(page, 0.4, 0.68)
  // A triangle has six handles: one on each corner and one in the middle of each side.
  await expect(mapOf(page).locator('.marker-icon')).toHaveCount(6)
  // The drag starts at 0.4, 0.6, the middle of the side from 0.2, 0.6 to 0.6, 0.6. Pulling a
  // middle handle adds a corner, and the new point 0.4, 0.5 has to stand between the two ends of
  // that side in the saved list.
  await trace(page, [0.4, 0.6], [0.4, 0.55], [0.4, 0.5])
  await expect
    .poll(() => sandbox.requests(UPDATE).at(-1)?.body)
    .toEqual({ points: [near(0.2, 0.6), near(0.4, 0.5), near(0.6, 0.6), near(0.4, 0.8)] })
})

test('a spot’s name is text, and a dragged corner is saved with those that another leader has set', async ({
  page,
  signIn,
  sandbox,
}) => {
  // Put into the page as markup, this would become a picture and run a script. It can be found by
  // its text only if it is written out as text.
  const name = '<img src=x onerror=alert(1)>'
  const points = [
    [0.3, 0.3],
    [0.7, 0.3],
    [0.5, 0.7],
  ]
  // Object.assign returns the object it was given, so spot is the sandbox's own record and the
  // change of its points below is a change on the server.
  const spot = Object.assign(atlasOf(sandbox.clan).spots[7] ?? {}, { name, points })
  await signIn('leader', '/locations/3')
  await expect(mapOf(page).getByText(name)).toBeVisible()
  await polygonOf(page, name).hover()
  await expect(spotRow(page, name)).toHaveAttribute('data-highlighted')

  await chooseSpotAction(page, name, 'Edit shape')
  await expect(button(page, 'Save shape')).toBeDisabled()
  await expect(page.getByRole('menu')).toBeHidden()
  // While the shape is being edited, another leader adds a fourth corner. The eight handles show
  // that it has arrived; the drag then moves one corner, and the save must carry the added one
  // too.
  spot.points = [...points, [0.3, 0.6]]
  sandbox.push(SocketEvent.MAP_SPOTS_CHANGED, {}, { map: true })
  await expect(mapOf(page).locator('.marker-icon')).toHaveCount(8)
  await trace(page, [0.3, 0.3], [0.2, 0.2])
  await button(page, 'Save shape').click()
  await expectBodies(sandbox, 'PUT /map-spots/*', [
    { points: [near(0.2, 0.2), near(0.7, 0.3), near(0.5, 0.7), near(0.3, 0.6)] },
  ])
  await expect(page.getByRole('toolbar', { name: 'Drawing' })).toBeVisible()
})

test('the gallery leaves out a file that is too large, and steps round to the map', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('leader', '/locations/1')
  const tooLarge = test.info().outputPath('large.png')
  // One byte more than 10 MB. The file stands between two good ones, so its refusal must not stop
  // the upload of the third.
  await writeFile(tooLarge, Buffer.alloc(10 * 1024 * 1024 + 1))
  await page.getByLabel('Add', { exact: true }).setInputFiles([PICTURE_PATH, tooLarge, PICTURE_PATH])
  await expect(page.getByText('The file is larger than 10 MB')).toBeVisible()
  const tiles = page.getByRole('tablist', { name: 'Screenshots' }).getByRole('tab')
  // The location begins with three tiles and two files are accepted, so index 4 is the last tile.
  // One step to the right from there leads round to the map.
  await expect(tiles.nth(4)).toHaveAttribute('aria-selected', 'true')
  expect(sandbox.requests('POST /map-locations/*/images')).toHaveLength(2)
  await expect(mapOf(page)).toBeHidden()
  await page.keyboard.press('ArrowRight')
  await expect(mapOf(page)).toBeVisible()
})

test('drawings follow the leader at once, whatever is read meanwhile', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/locations/1')
  const label = mapOf(page).getByText('Rally point')
  const shapes = mapOf(page).locator('path.leaflet-interactive')
  await expect(label).toBeVisible()
  // The map draws its labels anew, so one may be missing for a moment.
  const top = async () => Math.round((await label.boundingBox())?.y ?? Infinity)
  const start = await top()
  // A label that is missing counts as Infinity, which cannot pass for one that has moved up, so
  // the poll below goes on until it is drawn again.
  let moved = start
  const count = await shapes.count()

  // The answers to the move and the deletion are both held, so the map has to show the two changes
  // before the server has confirmed either.
  const answers = [UPDATE, 'DELETE /map-locations/*/annotations/*'].map((write) => sandbox.delayNext(write))
  await trace(page, [0.48, 0.555], [0.48, 0.2])
  await expect.poll(async () => (moved = await top())).toBeLessThan(start - 50)
  // Rereads are counted before the push, so that the poll proves a new one has been asked for
  // while the move is still unanswered.
  const rereads = sandbox.requests('GET /map-locations/1').length
  sandbox.push(SocketEvent.MAP_SPOTS_CHANGED, {}, { map: true })
  await expect.poll(() => sandbox.requests('GET /map-locations/1').length).toBeGreaterThan(rereads)
  await clickPicture(page, 0.73, 0.9)
  await page.keyboard.press('Delete')
  await expect(shapes).toHaveCount(count - 1)
  await expect.poll(top).toBe(moved)

  // From here no reread succeeds. Once the held answers are let go, the label's place and the
  // missing shape depend on what the page itself has kept.
  sandbox.failNext('GET /map-locations/1', { times: Infinity })
  answers.forEach((answer) => answer())
  await button(page, 'Frame').click()
  await clickPicture(page, 0.1, 0.6)
  await clickPicture(page, 0.2, 0.7)
  await expect.poll(() => sandbox.requests(CREATE).length).toBe(1)
  await page.keyboard.press('Escape')
  await expect(mapOf(page).locator('path[stroke="#ff4d5e"]')).toHaveCount(1)
  await expect(shapes).toHaveCount(count - 1)
  await expect.poll(top).toBe(moved)
})

test('a late answer leaves the gallery where the user has gone', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/locations/1')
  const tiles = page.getByRole('tablist', { name: 'Screenshots' }).getByRole('tab')
  const deleted = sandbox.delayNext('DELETE /map-locations/*/images/*')
  await tiles.nth(1).click()
  await button(page, 'Delete screenshot').click()
  await tiles.nth(2).click()
  // The user has gone on to the third tile. When the second disappears, that tile moves to index
  // 1, so the selection must follow the picture and not the number.
  deleted()
  await expect(tiles).toHaveCount(2)
  await expect(tiles.nth(1)).toHaveAttribute('aria-selected', 'true')

  const uploaded = sandbox.delayNext('POST /map-locations/*/images')
  await page.getByLabel('Add', { exact: true }).setInputFiles(PICTURE_PATH)
  await tiles.nth(0).click()
  // A finished upload selects its new tile in the test of file sizes. Here the user has moved to
  // the first tile in the meantime, so the selection must stay there.
  uploaded()
  await expect(tiles).toHaveCount(3)
  await expect(tiles.nth(0)).toHaveAttribute('aria-selected', 'true')
})
