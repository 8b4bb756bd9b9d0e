/*
 * Finds and drives the Leaflet map in the location tests, and waits for what the sandbox server
 * has recorded. Points are given as fractions of the map's picture, so a test can use the same
 * numbers for a click and for the position it expects in a request body. onPicture turns them into
 * screen pixels when they are needed, and clickPicture and trace both go through it.
 */
import type { Page } from '@playwright/test'
import type { Sandbox } from '../../sandbox/server'
import { button } from '../support/controls'
import { expect } from '../support/test'

export const mapOf = (page: Page) => page.locator('.leaflet-container')
export const polygonOf = (page: Page, name: string) => mapOf(page).getByRole('img', { name })

export const spotRow = (page: Page, name: string) =>
  page.getByRole('listitem').filter({ has: button(page, `Actions for ${name}`) })

export const openSpot = (page: Page, name: string) => spotRow(page, name).getByRole('button').first().click()

export async function chooseSpotAction(page: Page, name: string, action: string) {
  await button(page, `Actions for ${name}`).click()
  await page.getByRole('menuitem', { name: action, exact: true }).click()
}

/** The place on screen of a point given in fractions of the map's picture. */
export async function onPicture(page: Page, x: number, y: number): Promise<[number, number]> {
  const box = await page.locator('.leaflet-image-layer').boundingBox()
  if (!box) throw new Error('The map shows no picture')
  return [box.x + box.width * x, box.y + box.height * y]
}

export const clickPicture = async (page: Page, x: number, y: number) =>
  page.mouse.click(...(await onPicture(page, x, y)))

/**
 * Drags through the points. The button goes down after the move to the first point, so the drag
 * starts there and not where the mouse was left.
 */
export async function trace(page: Page, ...points: [number, number][]) {
  for (const [index, point] of points.entries()) {
    await page.mouse.move(...(await onPicture(page, ...point)), { steps: 5 })
    if (index === 0) await page.mouse.down()
  }
  await page.mouse.up()
}

/**
 * A precision of 1.7 digits allows a difference of just under 10^-1.7 / 2, about 0.01, so 0.4
 * accepts roughly 0.39 to 0.41. This absorbs the rounding of pixels.
 */
export const near = (x: number, y: number) => [expect.closeTo(x, 1.7), expect.closeTo(y, 1.7)]

/**
 * Polls because a request may arrive after the action that causes it. The whole list must match in
 * order, so an extra request already recorded fails too.
 */
export const expectBodies = (sandbox: Sandbox, matcher: string, bodies: unknown[]) =>
  expect.poll(() => sandbox.requests(matcher).map(({ body }) => body)).toEqual(bodies)

export const expectInMapRoom = (sandbox: Sandbox, count: number) =>
  expect.poll(() => sandbox.connections().filter(({ onMap }) => onMap).length).toBe(count)
