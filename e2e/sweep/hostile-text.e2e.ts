import type { Page } from '@playwright/test'
import { expect, NARROW } from '../support/test'
import { FULLEST_LEGS } from './stops'
import { test, WIDE } from './walk'

const SCRIPT = 'alert(1)'
const MARKUP = `"'><img src=x onerror=${SCRIPT}><script>${SCRIPT}</script><a href="javascript:${SCRIPT}">link</a>`
const LONG_WORD = 'W'.repeat(500)
const HOSTILE_TEXT = `${MARKUP} \u202Eשלום مرحبا\u202C ${LONG_WORD}`

// The watchdog hears of the outside request that breaking out of a CSS `url()` would make.
const HOSTILE_ADDRESSES = [
  `javascript:${SCRIPT}`,
  `/uploads/a.png${MARKUP}`,
  ...['', '"', "'"].map((quote) => `/uploads/a.png${quote}),url(${quote}https://outside.example/a.png`),
]

const TEXT_FIELD = /(name|title|comment|description|note|caption|reason|label|text|message|content|body)$/i
const ADDRESS_FIELD = /(avatar|logo|images?|screenshot|url|link)$/i

/** `seed` deals the addresses out, so that each kind turns up in lists and in single records alike. */
function poison(value: unknown, field = '', seed = 0): unknown {
  if (Array.isArray(value)) return value.map((item, index) => poison(item, field, seed + index))
  if (value && typeof value === 'object') {
    return Object.fromEntries(
      Object.entries(value).map(([name, item]) => [name, poison(item, name, seed + name.length)]),
    )
  }
  if (typeof value !== 'string') return value
  if (ADDRESS_FIELD.test(field) || /^http\S+\/uploads\//.test(value)) {
    return HOSTILE_ADDRESSES[seed % HOSTILE_ADDRESSES.length]
  }
  // The original stays in front, so that names which differed still do.
  return TEXT_FIELD.test(field) ? `${value} ${HOSTILE_TEXT}` : value
}

const poisonAnswers = (page: Page) =>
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
  page.locator('main *').evaluateAll(
    (elements, word) =>
      elements
        .filter((pane) => pane.scrollWidth > 4000 && ['auto', 'scroll'].includes(getComputedStyle(pane).overflowX))
        .filter((pane) => pane.textContent.includes(word))
        .map((pane) => `"${pane.getAttribute('class')}" is stretched to ${pane.scrollWidth} px`),
    LONG_WORD,
  )

for (const { name, login, stops } of FULLEST_LEGS) {
  for (const viewport of [WIDE, NARROW]) {
    test(`${name} with hostile text, ${viewport.width} px`, async ({ page, signIn, walk }) => {
      page.on('dialog', (dialog) => {
        walk.note('a script ran')
        void dialog.dismiss()
      })
      walk.expectFailedRequests()
      await page.setViewportSize(viewport)
      await poisonAnswers(page)
      await signIn(login, stops[0]?.path)
      await walk.settle()

      let hasShownHostileText = false
      for (const { path } of stops) {
        await walk.open(path)
        await walk.settle()
        await walk.inspect('text', 'layout')
        walk.note(...(await findLiveMarkup(page)), ...(await findStretchedPanes(page)))
        hasShownHostileText ||= (await page.locator('main', { hasText: LONG_WORD }).count()) > 0
      }
      expect(hasShownHostileText, 'the hostile text reaches the pages').toBe(true)
      await page.unrouteAll({ behavior: 'ignoreErrors' })
    })
  }
}
