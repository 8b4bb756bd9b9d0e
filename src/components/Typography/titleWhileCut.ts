import type { MouseEvent } from 'react'

type TextEvent = MouseEvent<HTMLElement>

/** An ellipsis comes at a fraction of a pixel, which `scrollWidth` rounds away. (In jsdom a range has no size.) */
function isCut(text: HTMLElement): boolean {
  const content = document.createRange()
  content.selectNodeContents(text)
  return content.getBoundingClientRect?.().width > text.getBoundingClientRect().width
}

/** A title or tooltip around the text is shown in its place. */
function isExplained(text: HTMLElement): boolean {
  return Boolean(text.parentElement?.closest('[title], [data-has-tooltip]'))
}

/** Only the text under the pointer is measured: a page draws hundreds. */
export const titleWhileCut = {
  onMouseMove({ currentTarget: text }: TextEvent) {
    if (isCut(text) && !isExplained(text)) text.title = text.textContent
    else text.removeAttribute('title')
  },
  onMouseLeave({ currentTarget: text }: TextEvent) {
    text.removeAttribute('title')
  },
}
