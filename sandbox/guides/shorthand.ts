/*
 * Parses the compact notation of the demo guides into the node tree that the guide records use.
 * fromShorthand cuts the text into blocks and picks a builder from BLOCKS by the first word, and
 * the builders hand their text to `paragraph` for the inline marks. An unknown first word is not
 * an error: the block becomes a plain paragraph.
 */
import type { GuideDocument, GuideNode } from '@/api/records/guide'
import { formatEnumLabel } from '@/utils/text'
import { DEMO_ITEM_ICONS } from '../item-icons/data'

/** `*bold*`, `{CARDINAL}` for a class, `{Mithril Ore}` for an item. */
function paragraph(text: string): GuideNode {
  // The capturing group makes split keep the marked pieces: `Bring *two* {Mithril Ore}` gives
  // `Bring `, `*two*`, a space, `{Mithril Ore}` and an empty string, which the filter drops.
  const parts = text.split(/(\*[^*]+\*|\{[^}]+\})/).filter(Boolean)
  const content = parts.flatMap((part): GuideNode[] => {
    const inner = part.slice(1, -1)
    if (part.startsWith('*')) return [{ type: 'text', text: inner, marks: [{ type: 'bold' }] }]
    if (!part.startsWith('{')) return [{ type: 'text', text: part }]
    // Item names are tried first; a name that matches no demo item is taken for a class.
    const item = DEMO_ITEM_ICONS.find(({ name }) => name === inner)
    return [
      { type: 'icon', attrs: { ...(item ? { src: item.iconUrl } : { characterClass: inner }), size: 20 } },
      { type: 'text', text: ` ${item ? inner : formatEnumLabel(inner)}` },
    ]
  })
  return { type: 'paragraph', content }
}

/**
 * Wraps the text in a paragraph inside the given node, so that quotes, callouts, list items and
 * table cells can carry inline marks too.
 */
const holding = (type: string) => (text: string) => ({ type, content: [paragraph(text)] })

/**
 * `first` is the block's lines joined into one text, for single nodes; `lines` keeps them apart
 * for lists and tables, where each line is an item or a row. A table's first line becomes its
 * header.
 */
const BLOCKS: Record<string, (first: string, lines: string[]) => GuideNode> = {
  '##': (text) => ({ ...paragraph(text), type: 'heading', attrs: { level: 2 } }),
  '###': (text) => ({ ...paragraph(text), type: 'heading', attrs: { level: 3 } }),
  '>': holding('blockquote'),
  TIP: (text) => ({ ...holding('callout')(text), attrs: { kind: 'tip' } }),
  WARNING: (text) => ({ ...holding('callout')(text), attrs: { kind: 'warning' } }),
  IMAGE: (src) => ({ type: 'image', attrs: { src, width: '75%', align: 'center' } }),
  '-': (_, lines) => ({ type: 'bulletList', content: lines.map(holding('listItem')) }),
  '1.': (_, lines) => ({ type: 'orderedList', attrs: { start: 1 }, content: lines.map(holding('listItem')) }),
  '|': (_, lines) => ({
    type: 'table',
    content: lines.map((line, index) => ({
      type: 'tableRow',
      content: line.split(' | ').map(holding(index === 0 ? 'tableHeader' : 'tableCell')),
    })),
  }),
}

/** Turns the demo guides' shorthand into a document: blank lines part the blocks, and a block's first word is its kind. */
export function fromShorthand(source: string): GuideDocument {
  const blocks = source.trim().split('\n\n')
  const content = blocks.map((block) => {
    const [marker = ''] = block.split(' ')
    // Cuts the marker and one space from each line, not just the first: `- ` takes two characters.
    // Every line of a marked block therefore has to repeat a marker of the same length, or it
    // loses its opening letters.
    const lines = block.split('\n').map((line) => line.slice(marker.length + 1))
    return BLOCKS[marker]?.(lines.join(' '), lines) ?? paragraph(block.replaceAll('\n', ' '))
  })
  return { type: 'doc', content }
}
