import { getSchema } from '@tiptap/core'
import { Fragment, type Mark, type Node, type NodeType } from '@tiptap/pm/model'
import type { GuideDocument } from '@/api/records/guide'
import { isRecord } from '@/utils/validators'
import { normalizeGuideContent } from './content'
import { GUIDE_EXTENSIONS } from './extensions'
import { packAttributes } from './unknownAttributes'

const schema = getSchema(GUIDE_EXTENSIONS)

/** A table is laid out cell by cell, so an absurd span would hang the page. */
const MAX_CELL_SPAN = 100
const isSaneSpan = (span: unknown) => Number.isInteger(span) && Number(span) >= 1 && Number(span) <= MAX_CELL_SPAN

/**
 * Attributes that the editor's standard kinds choke on or draw unchecked. A value that fails falls back to the default:
 * no text goes with it, and a pasted table can bring one, so it must not keep the guide from being saved.
 */
const ATTRIBUTE_CHECKS = new Map<string, (value: unknown) => boolean>([
  ['colspan', isSaneSpan],
  ['rowspan', isSaneSpan],
  ['colwidth', (widths) => Array.isArray(widths) && widths.every((width) => Number.isFinite(width) && width >= 0)],
  // Becomes a class name.
  ['language', (name) => typeof name === 'string' && !/\s/.test(name)],
])

function usableAttributes(type: NodeType, stored: unknown) {
  const entries = Object.entries(packAttributes(type, stored))
  return Object.fromEntries(entries.filter(([name, value]) => ATTRIBUTE_CHECKS.get(name)?.(value) ?? true))
}

class DocumentReader {
  isWhole = true

  #lose(): [] {
    this.isWhole = false
    return []
  }

  #list(stored: unknown): unknown[] {
    if (stored == null) return []
    return Array.isArray(stored) ? stored : this.#lose()
  }

  #marks(stored: unknown): Mark[] {
    return this.#list(stored).flatMap((mark) => {
      if (!isRecord(mark)) return this.#lose()
      const type = schema.marks[String(mark.type)]
      return type?.create(packAttributes(type, mark.attrs)) ?? this.#lose()
    })
  }

  /** An unknown kind gives way to its children, so its text can still be read. */
  nodes(stored: unknown): Node[] {
    return this.#list(stored).flatMap((node) => {
      if (!isRecord(node)) return this.#lose()
      const type = schema.nodes[String(node.type)]
      if (!type) return [...this.#lose(), ...this.nodes(node.content)]
      if (type.isText) {
        if (typeof node.text !== 'string') return this.#lose()
        return node.text ? schema.text(node.text, this.#marks(node.marks)) : []
      }
      const children = this.fit(type, this.nodes(node.content))
      return type.create(usableAttributes(type, node.attrs), children, type.isInline ? this.#marks(node.marks) : [])
    })
  }

  /** Adds the wrappers and empty blocks that `parent` demands; what has no place in it at all is lost. */
  fit(parent: NodeType, children: Node[]): Fragment {
    const fitted: Node[] = []
    let match = parent.contentMatch
    for (const child of children) {
      const wrappers = match.findWrapping(child.type) ?? []
      const node = wrappers.reduceRight((inner, wrapper) => wrapper.create(null, inner), child)
      const fillers = match.fillBefore(Fragment.from(node))
      if (!fillers) {
        this.#lose()
        continue
      }
      const run = fillers.addToEnd(node)
      fitted.push(...run.content)
      match = match.matchFragment(run) ?? match
    }
    return Fragment.fromArray(fitted).append(match.fillBefore(Fragment.empty, true) ?? Fragment.empty)
  }
}

/**
 * The editor answers a single unknown node or mark by emptying the whole document. This keeps all that it knows, and
 * tells whether that was everything: saving a document that was not read whole would destroy the rest. What comes out
 * is for the editor; `writeGuideDocument` turns it back into what is stored.
 */
export function readGuideDocument(stored: GuideDocument | null): { document: GuideDocument; isWhole: boolean } {
  const reader = new DocumentReader()
  const blocks = reader.fit(schema.topNodeType, reader.nodes(normalizeGuideContent(stored).content))
  const isDocument = !stored || (isRecord(stored) && Array.isArray(stored.content ?? []))
  return { document: schema.topNodeType.create(null, blocks).toJSON(), isWhole: isDocument && reader.isWhole }
}
