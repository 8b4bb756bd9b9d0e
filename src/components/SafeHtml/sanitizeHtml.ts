import createPurifier from 'dompurify'

// Exactly what the rich-text field can write.
const ALLOWED = {
  ALLOWED_TAGS: ['p', 'br', 'strong', 'b', 'em', 'i', 'u', 's', 'ul', 'ol', 'li', 'blockquote', 'a', 'span'],
  ALLOWED_ATTR: ['href', 'start', 'style'],
  ALLOW_DATA_ATTR: false,
  ALLOW_ARIA_ATTR: false,
}
const STYLE_VALUES = { 'text-align': /^(left|center|right)$/, 'font-size': /^\d{1,2}(\.\d+)?px$/ }
const LINK_ADDRESS = /^(https?:\/\/|mailto:)/i
const BARE_HOST = /^([\p{L}\d-]+\.)+\p{L}[\p{L}\d-]+(:\d+)?([/?#]|$)/u
/** "rules.pdf" looks like a host, but names a file. */
const FILE_NAME = /^[^/?#]+\.(pdf|docx?|xlsx?|pptx?|txt|csv|png|jpe?g|gif|webp|zip|rar|html?|exe|mp[34])$/i

function keepFormattingStyles(element: HTMLElement) {
  const kept = Object.entries(STYLE_VALUES).flatMap(([property, pattern]) => {
    const value = element.style.getPropertyValue(property)
    return pattern.test(value) ? [`${property}: ${value}`] : []
  })
  if (kept.length > 0) element.setAttribute('style', kept.join('; '))
  else element.removeAttribute('style')
}

/** Members type "www.example.com", which a browser takes for a page of this site. */
export function completeAddress(address: string): string {
  return BARE_HOST.test(address) && !FILE_NAME.test(address) ? `https://${address}` : address
}

function confineLink(link: HTMLAnchorElement) {
  if (LINK_ADDRESS.test(link.getAttribute('href') ?? '')) {
    link.setAttribute('target', '_blank')
    link.setAttribute('rel', 'noopener noreferrer')
  } else {
    link.removeAttribute('href')
  }
}

// An instance of its own, so that the hooks never apply to somebody else's call. The elements that they get belong to
// another document of this window, so `instanceof` holds.
const purifier = createPurifier(window)
// Before the addresses are checked: "example.com:8080" would count as one with the unknown scheme "example.com".
purifier.addHook('beforeSanitizeAttributes', (element) => {
  const address = element instanceof HTMLAnchorElement && element.getAttribute('href')
  if (address) element.setAttribute('href', completeAddress(address.trim()))
})
purifier.addHook('afterSanitizeAttributes', (element) => {
  if (element instanceof HTMLElement) keepFormattingStyles(element)
  if (element instanceof HTMLAnchorElement) confineLink(element)
})

export function sanitizeHtml(html: string): string {
  return purifier.sanitize(html, ALLOWED)
}
