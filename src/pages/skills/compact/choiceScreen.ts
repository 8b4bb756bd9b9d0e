/*
 * Builds the screen on which the user picks what a compact window shows, with plain DOM calls.
 * Fonts and theme values are read from the opener's `document` and written as literal CSS into the
 * target, which does not share the opener's custom properties. A pick takes the screen away before
 * it reports the choice.
 */
import type { OfferedChoice } from './compactWindow'

// The compact window's own document has neither React nor the program's style sheets, so this screen brings its own.

const SVG_NAMESPACE = 'http://www.w3.org/2000/svg'

const ICON_PATHS = {
  clan: 'M12 3l9 5-9 5-9-5zM3 12l9 5 9-5M3 16l9 5 9-5',
  party:
    'M5.5 8a3.5 3.5 0 1 0 7 0a3.5 3.5 0 1 0-7 0M2.5 20a6.5 5.5 0 0 1 13 0M16 4.8a3.5 3.5 0 0 1 0 6.4M18.5 15.3c1.9 1 3 2.7 3 4.7',
}

function fontFaceRules(): string[] {
  return Array.from(document.styleSheets).flatMap((sheet) => {
    try {
      return Array.from(sheet.cssRules, (rule) => rule.cssText).filter((text) => text.startsWith('@font-face'))
    } catch {
      // The rules of a sheet from another origin cannot be read.
      return []
    }
  })
}

function compactChoiceStyles(): string {
  const theme = getComputedStyle(document.documentElement)
  // A custom property that is not set reads as an empty string, which `||` turns into the
  // fallback.
  const token = (name: string, fallback: string) => theme.getPropertyValue(`--gaming-${name}`).trim() || fallback
  return `
    .choices {
      position: fixed; inset: 0; z-index: 1; display: flex; flex-direction: column; align-items: center;
      justify-content: safe center; gap: 12px; padding: 12px; overflow: auto;
      background: ${token('bg-900', '#0a0f14')}; font-family: ${token('font-family', 'system-ui, sans-serif')};
    }
    .choices h1 { margin: 0; color: ${token('text-muted', '#718096')}; font-size: 12px; font-weight: 600; }
    .choices div { display: flex; flex-wrap: wrap; justify-content: center; gap: 8px; width: 100%; max-width: 620px; }
    .choices button {
      display: flex; flex: 1 1 200px; align-items: center; gap: 12px; max-width: 306px; min-height: 44px;
      padding: 4px 12px; border: 1px solid ${token('bg-500', '#1a252f')}; border-radius: ${token('radius-m', '8px')};
      background: ${token('bg-700', '#121a22')}; color: ${token('text-primary', '#fff')};
      font: inherit; font-size: 13px; font-weight: 600; text-align: left; cursor: pointer;
    }
    .choices button:is(:hover, :focus-visible) {
      border-color: ${token('accent-500', '#00f0ff')}; outline: none; background: ${token('bg-600', '#17212b')};
    }
    .choices svg {
      flex: none; width: 18px; height: 18px; fill: none; stroke: ${token('accent-400', '#33f4ff')};
      stroke-width: 2; stroke-linecap: round; stroke-linejoin: round;
    }
    @media (max-height: 130px) {
      .choices, .choices div { gap: 4px; }
      .choices { padding: 4px; }
      .choices h1 { display: none; }
      .choices button { min-height: 36px; }
    }`
}

/**
 * SVG elements need their namespace: `createElement('svg')` would make an unknown HTML element
 * that draws nothing. `appendChild` returns the path, so `d` is set on the path and not on the
 * `svg`.
 */
function drawIcon(target: Document, icon: OfferedChoice['icon']): Element {
  const svg = target.createElementNS(SVG_NAMESPACE, 'svg')
  svg.setAttribute('viewBox', '0 0 24 24')
  svg.setAttribute('aria-hidden', 'true')
  svg.appendChild(target.createElementNS(SVG_NAMESPACE, 'path')).setAttribute('d', ICON_PATHS[icon])
  return svg
}

/** Covers the document with one button per choice. Returns the function that takes the screen away. */
export function renderCompactChoices(
  target: Document,
  title: string,
  choices: readonly OfferedChoice[],
  onPick: (choice: OfferedChoice) => void,
): () => void {
  // Strings become text nodes, so a label with `<` in it is shown as written and not parsed as
  // markup.
  function element(tag: string, ...children: (Node | string)[]) {
    const created = target.createElement(tag)
    created.append(...children)
    return created
  }

  const buttons = choices.map((choice) => {
    const button = element('button', drawIcon(target, choice.icon), choice.label)
    // The order matters: the screen lies over the whole document, so it goes before `onPick` loads
    // something beneath it.
    button.addEventListener('click', () => {
      remove()
      onPick(choice)
    })
    return button
  })
  const style = element('style', [...fontFaceRules(), compactChoiceStyles()].join('\n'))
  const layer = element('section', element('h1', title), element('div', ...buttons))
  layer.className = 'choices'

  // May run twice, once for a pick and again through the returned function. Removing a detached
  // element does nothing.
  function remove() {
    layer.remove()
    style.remove()
  }

  target.head.append(style)
  target.body.append(layer)
  return remove
}
