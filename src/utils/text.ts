/** `toLowerCase` that keeps the literal type, so that a message key built from an enumeration stays checked. */
export function lowerCase<Text extends string>(text: Text): Lowercase<Text> {
  return text.toLowerCase() as Lowercase<Text>
}

export function upperCase<Text extends string>(text: Text): Uppercase<Text> {
  return text.toUpperCase() as Uppercase<Text>
}

/** A record's optional text as a request takes it. What is left out stays as it is stored, so an emptied one is sent. */
export function optionalText(text: string, stored: string | null | undefined): string | undefined {
  return text || (stored ? '' : undefined)
}

/** "MASS_CLEANSE" gives "Mass Cleanse". */
export function formatEnumLabel(value: string): string {
  return value
    .toLowerCase()
    .replaceAll('_', ' ')
    .replace(/(^|\s)\S/g, (wordStart) => wordStart.toUpperCase())
}

export type LocalizedText = Partial<Record<string, string | null>>

export function pickLocalized(texts: LocalizedText | null | undefined, language: string): string {
  return texts?.[language] || texts?.en || ''
}

export function stripNonNameCharacters(text: string): string {
  return text.replace(/[^\p{L}\p{M}\s'’-]/gu, '')
}

/** The two letters that stand in for a missing picture. By code point, so that an emoji is never cut in half. */
export function firstLetters(text: string): string {
  return Array.from(text).slice(0, 2).join('')
}
