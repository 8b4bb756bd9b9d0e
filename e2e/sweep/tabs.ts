import type { Locator } from '@playwright/test'
import { ROUTES } from '@/utils/routes'
import { expect } from '../support/test'
import type { Walk } from './walk'

/** Runs in the page. A tab is known by its bar and its place there, so that a bar repeated on cards counts once. */
function listTabs(tabs: Element[]) {
  return tabs.map((tab, index) => {
    const bar = tab.closest('[role="tablist"]')
    const barName = [bar?.ariaLabel, bar?.className, bar?.querySelector<HTMLElement>('[role="tab"]')?.dataset.tabValue]
    const place = [...(bar?.querySelectorAll('[role="tab"]') ?? [])].indexOf(tab)
    return {
      index,
      key: [...barName, place].join(' '),
      name: (tab.ariaLabel ?? tab.textContent).slice(0, 30),
      isSelected: tab.ariaSelected === 'true',
    }
  })
}

/** Calls `look` on a page or a dialog as it stands, and again on each of its other tabs, those inside tabs included. */
export async function onEveryTab(area: Locator, walk: Walk, look: () => Promise<void>): Promise<void> {
  // The showcase's tabs are specimens, with nothing behind them.
  if (area.page().url().endsWith(ROUTES.COMPONENTS_SHOWCASE)) return look()

  const tabs = area.getByRole('tab', { disabled: false })
  const seen = new Set<string>()
  for (;;) {
    await look()
    const shown = await tabs.evaluateAll(listTabs)
    for (const { key, isSelected } of shown) if (isSelected) seen.add(key)
    // From the end: an inner bar has to be gone through before the outer one takes it away.
    const next = shown.findLast(({ key }) => !seen.has(key))
    if (!next) return
    seen.add(next.key)
    await walk.press(tabs.nth(next.index), next.name)
    // A tab that is kept in the address changes a little after the click.
    await expect.poll(() => tabs.evaluateAll(listTabs)).not.toContainEqual(next)
    await walk.settle()
  }
}
