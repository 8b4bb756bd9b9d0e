/*
 * Defines the callout, a block that wraps other blocks and carries a kind. The kind travels in
 * `data-callout`, which is also what marks a `div` as a callout when markup is read.
 */
import type { GuideCalloutKind } from '@tarnwick/common'
import { Node } from '@tiptap/core'
import { isCalloutKind } from './values'

declare module '@tiptap/core' {
  interface Commands<ReturnType> {
    callout: {
      setCallout: (kind: GuideCalloutKind) => ReturnType
      unsetCallout: () => ReturnType
    }
  }
}

/**
 * Checks on drawing as well as on parsing, because a document loaded as JSON never passes
 * `parseHTML`. A missing or unknown kind becomes 'tip'.
 */
const kindOrTip = (value: unknown) => (isCalloutKind(value) ? value : 'tip')

export const Callout = Node.create({
  name: 'callout',
  group: 'block',
  content: 'block+',
  defining: true,

  addAttributes: () => ({
    kind: {
      default: 'tip',
      parseHTML: ({ dataset }) => kindOrTip(dataset.callout),
      renderHTML: ({ kind }) => ({ 'data-callout': kindOrTip(kind) }),
    },
  }),

  parseHTML: () => [{ tag: 'div[data-callout]' }],
  renderHTML: ({ HTMLAttributes }) => ['div', HTMLAttributes, 0],

  addCommands: () => ({
    // Inside a callout only its kind changes, so choosing another kind does not nest a second
    // callout.
    setCallout:
      (kind) =>
      ({ editor, commands }) =>
        editor.isActive('callout')
          ? commands.updateAttributes('callout', { kind })
          : commands.wrapIn('callout', { kind }),
    unsetCallout:
      () =>
      ({ commands }) =>
        commands.lift('callout'),
  }),
})
