import type { translation } from './en/translation'

/** The dotted paths of a tree that end in a `Leaf`. */
type PathsTo<Leaf, Tree> = {
  [Name in keyof Tree & string]: Tree[Name] extends Leaf
    ? Name
    : Tree[Name] extends string | string[]
      ? never
      : `${Name}.${PathsTo<Leaf, Tree[Name]>}`
}[keyof Tree & string]

type BaseOf<Key, Form extends string> = Key extends `${infer Base}_${Form}` ? Base : never

type TextKey = PathsTo<string, typeof translation>

/** The key of a text, or of a plural family, which is asked for with a `count`. */
export type MessageKey = TextKey | Extract<BaseOf<TextKey, 'one'>, BaseOf<TextKey, 'other'>>

/** The key of a list of texts, read whole with `returnObjects`. */
export type MessageListKey = PathsTo<string[], typeof translation>

declare module 'i18next' {
  interface CustomTypeOptions {
    // Described as one flat table, so that the compiler looks a key up instead of walking the tree at every call.
    keySeparator: false
    nsSeparator: false
    parseInterpolation: false
    resources: { translation: Record<MessageKey, string> & Record<MessageListKey, string[]> }
  }
}
