import { AxeBuilder } from '@axe-core/playwright'
import type { Page } from '@playwright/test'
import { readdirSync } from 'node:fs'

const NAMESPACES = readdirSync('src/locales/en')
  .filter((file) => file.endsWith('.json'))
  .map((file) => file.replace('.json', ''))

const SLIPS = {
  'raw message key': new RegExp(`(?<![\\w./-])(${NAMESPACES.join('|')})(\\.[a-z_]\\w*)+`, 'gi'),
  'unfilled placeholder': /\{\{\w+\}\}/g,
  // A demo crash report quotes "properties of undefined".
  'unformatted value': /.{0,20}(\b((?<!properties of )undefined|NaN|Invalid Date)\b|\[object Object\]).{0,20}/g,
  'unfinished page': /not built/gi,
}

/** What is drawn, and what is read out or shown on hover. */
function readAllText(): string {
  const attributes = ['aria-label', 'title', 'alt', 'placeholder'].flatMap((name) =>
    [...document.querySelectorAll(`[${name}]`)].map((element) => element.getAttribute(name)),
  )
  const values = [...document.querySelectorAll('input')].map((input) => input.value)
  return [document.body.innerText, ...attributes, ...values].join('\n')
}

async function text(page: Page): Promise<string[]> {
  const shown = await page.evaluate(readAllText)
  return Object.entries(SLIPS).flatMap(([slip, pattern]) => (shown.match(pattern) ?? []).map((at) => `${slip}: ${at}`))
}

/** Runs in the page. */
function findOverflow(): string[] {
  const all = (selector: string) =>
    [...document.querySelectorAll(selector)].filter((element) => element.checkVisibility({ visibilityProperty: true }))
  const describe = (element: Element) => `<${element.localName} class="${element.getAttribute('class') ?? ''}">`
  const scrolls = (element: Element) => ['auto', 'scroll'].includes(getComputedStyle(element).overflowX)
  const isInScroller = (element: Element | null): boolean =>
    element !== null && element.localName !== 'main' && (scrolls(element) || isInScroller(element.parentElement))
  const isPastTheEdge = (element: Element) => element.getBoundingClientRect().right > innerWidth + 1

  const sideways = all('html, main').filter((area) => area.scrollWidth > area.clientWidth + 1)
  const unreachable = all('button, input, select, textarea').filter(
    (control) => isPastTheEdge(control) && !isInScroller(control.parentElement),
  )
  return [
    ...sideways.map((area) => `${describe(area)} scrolls sideways by ${area.scrollWidth - area.clientWidth} px`),
    ...unreachable.map((control) => `${describe(control)} is pushed out of the window`),
  ].map((finding) => `${finding}, at ${innerWidth} px`)
}

const layout = (page: Page) => page.evaluate(findOverflow)

const pictures = (page: Page) =>
  page.evaluate(() =>
    [...document.images]
      .filter((image) => image.src && image.complete && image.naturalWidth === 0 && image.checkVisibility())
      .map((image) => `broken picture: ${image.outerHTML.slice(0, 160)}`),
  )

async function accessibility(page: Page): Promise<string[]> {
  const { violations } = await new AxeBuilder({ page })
    // There are no frames to gather results from, which is all that the slower default mode is for.
    .setLegacyMode()
    .options({ resultTypes: ['violations'] })
    .withTags(['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'])
    // Cards, chips and figures are named after what they open ("Settings of the chat …"), not after all they show.
    .disableRules('label-content-name-mismatch')
    .analyze()

  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .map(({ id, nodes }) => {
      const samples = nodes
        .slice(0, 3)
        .map(({ html, any }) => `${html.slice(0, 140)} ${any[0]?.message.slice(0, 130) ?? ''}`)
      return `${id} (${nodes.length}): ${samples.join(' | ')}`
    })
}

const CHECKS = { text, layout, pictures, accessibility }

export type Check = keyof typeof CHECKS

/** What the checks find wrong with the page as it stands. */
export async function inspectPage(page: Page, checks: Check[]): Promise<string[]> {
  const findings: string[] = []
  for (const check of checks) findings.push(...(await CHECKS[check](page)))
  return findings
}
