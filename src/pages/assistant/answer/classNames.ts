import { CharacterClass } from '@tarnwick/common'

const normalizeClassName = (text: string) => text.toLowerCase().replaceAll('_', ' ')

const CLASS_BY_NAME = new Map(Object.values(CharacterClass).map((value) => [normalizeClassName(value), value]))

// Longest first, so that a name never loses to another that it begins with.
const alternatives = [...CLASS_BY_NAME.keys()]
  .toSorted((a, b) => b.length - a.length)
  .map((name) => name.replaceAll(' ', '[ _]'))

export const CLASS_NAME_PATTERN = new RegExp(String.raw`\b(${alternatives.join('|')})\b`, 'i')

export function findClass(name: string): CharacterClass | undefined {
  return CLASS_BY_NAME.get(normalizeClassName(name))
}
