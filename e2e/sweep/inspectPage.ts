/*
 * Runs the requested checks on a page one after another and returns what they find as lines of
 * text; an empty list means no findings. The checks for text, layout and pictures send a function
 * into the page, which can use nothing from this module there and so carries its own helpers.
 * Patterns for text slips are matched back in the test process. Accessibility is left to axe,
 * whose results are filtered by impact and by page.
 */
import { AxeBuilder } from '@axe-core/playwright'
import type { Page } from '@playwright/test'
import { readdirSync } from 'node:fs'
import { ROUTES } from '@/utils/routes'

/**
 * Read from the folder of English messages, so a new message file is covered without a change
 * here. The path is relative to the folder the tests are started in.
 */
const NAMESPACES = readdirSync('src/locales/en')
  .filter((file) => file.endsWith('.json'))
  .map((file) => file.replace('.json', ''))

/**
 * For a message file `guides.json`, the text "guides.list.title" counts as a raw key, while
 * "/guides.list" does not, because a slash, dot, hyphen or word character before the name rules it
 * out. The unformatted values bring up to 20 characters from either side along, to show where they
 * stand.
 */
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
  // The text of the body leaves out what stands in input fields, so it is added here.
  const values = [...document.querySelectorAll('input')].map((input) => input.value)
  return [document.body.innerText, ...attributes, ...values].join('\n')
}

async function text(page: Page): Promise<string[]> {
  const shown = await page.evaluate(readAllText)
  // With the `g` flag `match` returns every whole match and starts from the beginning each time,
  // so the shared patterns carry nothing over between pages.
  return Object.entries(SLIPS).flatMap(([slip, pattern]) => (shown.match(pattern) ?? []).map((at) => `${slip}: ${at}`))
}

/** Runs in the page. */
function findOverflow(): string[] {
  const all = (selector: string) =>
    [...document.querySelectorAll(selector)].filter((element) => element.checkVisibility({ visibilityProperty: true }))
  const describe = (element: Element) => `<${element.localName} class="${element.getAttribute('class') ?? ''}">`
  const scrolls = (element: Element) => ['auto', 'scroll'].includes(getComputedStyle(element).overflowX)
  // Climbs through the ancestors until one scrolls. It stops at `main`, whose scrolling is no
  // excuse, since sideways scrolling there is a finding of its own.
  const isInScroller = (element: Element | null): boolean =>
    element !== null && element.localName !== 'main' && (scrolls(element) || isInScroller(element.parentElement))
  // One pixel of tolerance absorbs fractional sizes: in a window of 390 px a right edge at 391
  // passes and one at 391.5 does not.
  const isPastTheEdge = (element: Element) => element.getBoundingClientRect().right > innerWidth + 1

  const sideways = all('html, main, [role="dialog"], [role="dialog"] > [class*="_scroller_"]').filter(
    (area) => area.scrollWidth > area.clientWidth + 1,
  )
  const unreachable = all('button, input, select, textarea').filter(
    (control) => isPastTheEdge(control) && !isInScroller(control.parentElement),
  )
  return [
    ...sideways.map((area) => `${describe(area)} scrolls sideways by ${area.scrollWidth - area.clientWidth} px`),
    ...unreachable.map((control) => `${describe(control)} is pushed out of the window`),
  ].map((finding) => `${finding}, at ${innerWidth} px`)
}

const layout = (page: Page) => page.evaluate(findOverflow)

/** Runs in the page. */
async function findBrokenPictures(): Promise<string[]> {
  // A picture that has finished loading with no width has failed. One still on its way is not
  // complete and does not count.
  const broken = () =>
    [...document.images].filter(
      (image) => image.src && image.complete && image.naturalWidth === 0 && image.checkVisibility(),
    )
  // A lazy picture may have failed only just now, with its replacement still to be rendered.
  for (let frame = 0; frame < 120 && broken().length > 0; frame += 1) await new Promise(requestAnimationFrame)
  // Looked up again after the wait, so pictures replaced within those 120 frames are not reported.
  return broken().map((image) => `broken picture: ${image.outerHTML.slice(0, 160)}`)
}

const pictures = (page: Page) => page.evaluate(findBrokenPictures)

/** Controls that are meant to be named after what they open ("Settings of the chat …"), not after all they show. */
const NAMED_BY_PURPOSE: Partial<Record<string, string>> = {
  [ROUTES.SETTINGS]: '[class*="_card_"][class*="_clickable_"]',
  [ROUTES.TELEGRAM_BOT_SETTINGS]: '[class*="_chip_"][aria-haspopup="menu"]',
  [ROUTES.RECRUITING]: '[class*="_plate_"]',
  [ROUTES.DROP_SPLIT_NEW]: 'button[aria-haspopup="dialog"]:is([class*="_trigger_"], [class*="_success_"])',
}

async function withoutExempt<Node extends { target: unknown[] }>(page: Page, rule: string, nodes: Node[]) {
  // The path has to equal the key exactly, so pages below an exempt one get no exemption.
  const exempt = NAMED_BY_PURPOSE[new URL(page.url()).pathname]
  if (rule !== 'label-content-name-mismatch' || !exempt) return nodes
  const isExempt = await page.evaluate(
    ({ targets, selector }) => targets.map((target) => document.querySelector(target)?.matches(selector)),
    { targets: nodes.map(({ target }) => target.join()), selector: exempt },
  )
  // An element that has left the page since the analysis gives no match and therefore stays among
  // the findings.
  return nodes.filter((_, index) => !isExempt[index])
}

async function accessibility(page: Page): Promise<string[]> {
  const { violations } = await new AxeBuilder({ page })
    // There are no frames to gather results from, which is all that the slower default mode is for.
    .setLegacyMode()
    .options({ resultTypes: ['violations'] })
    .withTags(['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'])
    .analyze()

  const findings: string[] = []
  for (const { id, impact, nodes } of violations) {
    // Minor and moderate violations are passed over.
    if (impact !== 'serious' && impact !== 'critical') continue
    const faulty = await withoutExempt(page, id, nodes)
    const samples = faulty
      .slice(0, 3)
      .map(({ html, any }) => `${html.slice(0, 140)} ${any[0]?.message.slice(0, 130) ?? ''}`)
    // The number counts all faulty nodes, though at most three are quoted: five nodes give "(5)"
    // and three samples. A rule whose nodes are all exempt yields nothing.
    if (faulty.length > 0) findings.push(`${id} (${faulty.length}): ${samples.join(' | ')}`)
  }
  return findings
}

/**
 * The keys are the names that callers pass, and `Check` is derived from them, so a check added
 * here can be asked for at once.
 */
const CHECKS = { text, layout, pictures, accessibility }

export type Check = keyof typeof CHECKS

/** What the checks find wrong with the page as it stands. */
export async function inspectPage(page: Page, checks: Check[]): Promise<string[]> {
  const findings: string[] = []
  // The checks take turns because they share one page.
  for (const check of checks) findings.push(...(await CHECKS[check](page)))
  return findings
}
