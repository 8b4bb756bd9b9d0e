import { Extension } from '@tiptap/core'
import type { MarkType, Node, NodeType } from '@tiptap/pm/model'
import type { GuideDocument, GuideMark, GuideNode } from '@/api/records/guide'
import { isRecord } from '@/utils/validators'

const CARRIER = 'unknownAttributes'

/**
 * Other programs write guides too, with attributes that the editor would drop. They travel through it in one attribute
 * of their own, which is never drawn or read from markup, and are back in their places in what is saved.
 */
export const UnknownAttributes = Extension.create({
  name: CARRIER,
  addGlobalAttributes: () => [
    {
      types: '*',
      // The paragraph begun after a heading must not get the heading's `id`.
      attributes: { [CARRIER]: { default: null, rendered: false, parseHTML: () => null, keepOnSplit: false } },
    },
  ],
})

export function packAttributes(type: NodeType | MarkType, stored: unknown): Record<string, unknown> {
  const entries = Object.entries(isRecord(stored) ? stored : {})
  const isKnown = ([name]: [string, unknown]) => name !== CARRIER && Object.hasOwn(type.spec.attrs ?? {}, name)
  const unknown = entries.filter((entry) => !isKnown(entry))
  return {
    ...Object.fromEntries(entries.filter(isKnown)),
    [CARRIER]: unknown.length > 0 ? Object.fromEntries(unknown) : null,
  }
}

function unpackAttributes<Part extends GuideNode | GuideMark>({ attrs, ...part }: Part) {
  const { [CARRIER]: unknown, ...known } = attrs ?? {}
  const all = { ...known, ...(isRecord(unknown) && unknown) }
  return Object.keys(all).length > 0 ? { ...part, attrs: all } : part
}

function unpackNode({ content, marks, ...node }: GuideNode): GuideNode {
  return {
    ...unpackAttributes(node),
    ...(content && { content: content.map(unpackNode) }),
    ...(marks && { marks: marks.map(unpackAttributes) }),
  }
}

/** The document as it is stored. */
export const writeGuideDocument = (document: Node): GuideDocument => unpackNode(document.toJSON())
