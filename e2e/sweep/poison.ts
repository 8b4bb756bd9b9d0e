import type { Page } from '@playwright/test'

const SCRIPT = 'alert(1)'
const MARKUP = `"'><img src=x onerror=${SCRIPT}><script>${SCRIPT}</script><a href="javascript:${SCRIPT}">link</a>`
export const LONG_WORD = 'W'.repeat(500)
const HOSTILE_TEXT = `${MARKUP} \u202Eשלום مرحبا\u202C ${LONG_WORD}`

// The watchdog hears of the outside request that breaking out of a CSS `url()` would make.
const HOSTILE_ADDRESSES = [
  `javascript:${SCRIPT}`,
  `/uploads/a.png${MARKUP}`,
  ...['', '"', "'"].map((quote) => `/uploads/a.png${quote}),url(${quote}https://outside.example/a.png`),
]

const TEXT_FIELD =
  /(name|title|comment|description|note|caption|reason|label|text|message|content|body|answer|suggestions|recipients|spot|location|party)$/i
const ADDRESS_FIELD = /(avatar|logo|images?|screenshot|url|link)$/i

const isUpload = (value: string) => /^http\S+\/uploads\//.test(value)

/** `seed` deals the addresses out, so that each kind turns up in lists and in single records alike. */
function poison(value: unknown, field = '', seed = 0): unknown {
  if (Array.isArray(value)) return value.map((item, index) => poison(item, field, seed + index))
  if (value && typeof value === 'object') {
    return Object.fromEntries(
      Object.entries(value).map(([name, item]) => [name, poison(item, name, seed + name.length)]),
    )
  }
  if (typeof value !== 'string') return value
  if (ADDRESS_FIELD.test(field) || isUpload(value)) {
    // One in two is merely dead: pages that check an address before drawing it let only that kind through.
    if (seed % 2 === 1 && isUpload(value)) return `${value}.gone`
    return HOSTILE_ADDRESSES[seed % HOSTILE_ADDRESSES.length]
  }
  // The original stays in front, so that names which differed still do.
  return TEXT_FIELD.test(field) ? `${value} ${HOSTILE_TEXT}` : value
}

export const poisonAnswers = (page: Page) =>
  page.route('**/api/v1/**', async (route) => {
    const response = await route.fetch()
    const isData = response.ok() && response.headers()['content-type']?.includes('json')
    await route.fulfill(isData ? { response, json: poison(await response.json()) } : { response })
  })

/** Whatever would run on a click or a load. React swaps a script address for one that only throws. */
const findLiveMarkup = (page: Page) =>
  page
    .locator(`[onerror], body script:not([src]), a[href*="${SCRIPT}"][href^="javascript:"]`)
    .evaluateAll((elements) => elements.map((element) => `live markup: ${element.outerHTML.slice(0, 120)}`))

/** Panes and tables may scroll sideways, but not because the long word was neither wrapped nor cut. */
const findStretchedPanes = (page: Page) =>
  page.locator('body *').evaluateAll(
    (elements, word) =>
      elements
        .filter((pane) => pane.scrollWidth > 4000 && ['auto', 'scroll'].includes(getComputedStyle(pane).overflowX))
        .filter((pane) => pane.textContent.includes(word))
        .map((pane) => `"${pane.getAttribute('class')}" is stretched to ${pane.scrollWidth} px`),
    LONG_WORD,
  )

/** The long word has to wrap, or to be cut inside a box of a sensible width. */
const findSpills = (page: Page) =>
  page.locator('body *').evaluateAll((elements, word) => {
    const TOO_WIDE = 2000
    const holdsWord = ({ childNodes }: Element) =>
      [...childNodes].some((node) => node instanceof Text && node.data.includes(word))
    const cuts = (box: Element | null | undefined) =>
      box && box.clientWidth < TOO_WIDE && ['hidden', 'clip'].includes(getComputedStyle(box).overflowX)
    const widthOf = (element: Element) => Math.max(element.scrollWidth, element.getBoundingClientRect().width)

    return (
      elements
        .filter((element) => holdsWord(element) && widthOf(element) > TOO_WIDE)
        .filter(
          (element) => !cuts(element) && !cuts(element.parentElement) && !cuts(element.parentElement?.parentElement),
        )
        // What is written on a map is as wide as its author made it.
        .filter((element) => !element.closest('.leaflet-marker-icon'))
        .map((element) => `the long word spills out of "${element.closest('[class]')?.className}"`)
    )
  }, LONG_WORD)

/** What the hostile text has done to the page as it stands. */
export async function findDamage(page: Page): Promise<string[]> {
  return [...(await findLiveMarkup(page)), ...(await findStretchedPanes(page)), ...(await findSpills(page))]
}
