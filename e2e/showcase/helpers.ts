/*
 * Finds the sections and demos of the showcase page and measures them, so that tests name an entry
 * and a title instead of selectors.
 */
import type { Locator, Page } from '@playwright/test'

export const SHOWCASE = '/components-showcase'

export const section = (page: Page, entry: string) => page.locator(`#section-${entry}`)

/**
 * `:text-is` wants the whole title, so "Date" would not also find "Single Date".
 */
export const demo = (page: Page, entry: string, title: string) =>
  section(page, entry).locator('article', { has: page.locator(`h4:text-is("${title}")`) })

export async function edgesOf(element: Locator) {
  const box = await element.boundingBox()
  if (!box) throw new Error(`${element} is not on the page`)
  return { left: box.x, right: box.x + box.width, top: box.y, bottom: box.y + box.height, width: box.width }
}

/** Hundreds of demos take a while to draw. The editors arrive last. */
export const allDrawn = (page: Page) =>
  page.locator('#section-RichTextEditor [contenteditable="false"]').waitFor({ timeout: 60_000 })
