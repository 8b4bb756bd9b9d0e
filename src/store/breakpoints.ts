/*
 * Media queries measure the window and know nothing of CSS zoom: at 200 % a page with 700 px to spare would keep its
 * widest layout. So the lengths in them are multiplied by the zoom, in the style sheets and in queries made from code.
 */

let zoom = 1
const writtenConditions = new WeakMap<CSSMediaRule, string>()
const listeners = new Set<() => void>()

/** Not while the page is printed: browsers then report the width of the paper. */
function tellListeners(): void {
  if (window.matchMedia('print').matches) return
  for (const listener of listeners) listener()
}

const scaled = (query: string) => query.replace(/([\d.]+)px/g, (_, length: string) => `${Number(length) * zoom}px`)

function scaleRules(rules: CSSRuleList): void {
  for (const rule of rules) {
    if (rule instanceof CSSMediaRule) {
      const written = writtenConditions.get(rule) ?? rule.media.mediaText
      writtenConditions.set(rule, written)
      rule.media.mediaText = scaled(written)
    }
    if (rule instanceof CSSGroupingRule || rule instanceof CSSStyleRule) scaleRules(rule.cssRules)
  }
}

function scaleSheet(sheet: CSSStyleSheet | null): void {
  // The rules of a foreign sheet, such as a browser extension's, may not be read.
  if (sheet && (!sheet.href || new URL(sheet.href).origin === location.origin)) scaleRules(sheet.cssRules)
}

function scaleLoadedSheet({ target }: Event): void {
  if (target instanceof HTMLLinkElement || target instanceof HTMLStyleElement) scaleSheet(target.sheet)
}

export function scaleBreakpoints(factor: number): void {
  if (factor === zoom) return
  zoom = factor
  for (const sheet of document.styleSheets) scaleSheet(sheet)
  // A lazy page brings its sheet later.
  document.addEventListener('load', scaleLoadedSheet, true)
  tellListeners()
}

/** Asked at every render of many components. The lists stay current by themselves, so each is parsed once. */
const queryLists = new Map<string, MediaQueryList>()

export function matchesScreen(query: string): boolean {
  const condition = scaled(query)
  let list = queryLists.get(condition)
  if (!list) {
    list = window.matchMedia(condition)
    // At the window's "resize", Safari and Firefox still have the old answer.
    list.addEventListener('change', tellListeners)
    queryLists.set(condition, list)
  }
  return list.matches
}

/** Calls the listener whenever `matchesScreen` may have a new answer. */
export function subscribeToScreen(listener: () => void): () => void {
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
  }
}
