/**
 * Small checks on untrusted values; the address check parses first, because `new URL` throws on
 * text such as "example.com".
 */
export function hasHttpProtocol(text: string): boolean {
  const protocol = URL.canParse(text) && new URL(text).protocol
  return protocol === 'http:' || protocol === 'https:'
}

export function isNonBlankString(value: unknown): boolean {
  return typeof value === 'string' && value.trim() !== ''
}

/**
 * Arrays are objects to `typeof`, hence their explicit exclusion.
 */
export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value)
}
