/**
 * Turns an answer's Markdown into an array of blocks in a single pass over its lines, with nested
 * lists kept as a tree inside their block. A line is tested as heading, divider, blank, table row,
 * list item and then plain text, and the first match wins. Rows, items and plain lines can join
 * the last block; openLists holds the chain of lists that the next item may join. Inline marks
 * stay in the text, except that headings lose their `**`.
 */
export interface AssistantList {
  ordered: boolean
  items: AssistantListItem[]
}

interface AssistantListItem {
  text: string
  lists: AssistantList[]
}

export type AssistantBlock =
  | { kind: 'heading'; text: string }
  | { kind: 'divider' }
  | { kind: 'table'; rows: string[][] }
  | ({ kind: 'list' } & AssistantList)
  | { kind: 'paragraph'; lines: string[] }

interface OpenList {
  indent: number
  list: AssistantList
}

interface ListLine {
  indent: number
  ordered: boolean
  item: AssistantListItem
}

const HEADING_MARK = /^#{1,6}\s+/
const DIVIDER = /^(?:-{3,}|\*{3,}|_{3,})$/
const SEPARATOR_CELL = /^:?-{2,}:?$/
const LIST_LINE = /^(\s*)(?:[-*•]|(\d+)[.)])\s+(.*)$/s

/**
 * `| a | | b |` loses its outer bars and gives `a`, an empty string and `b`, so columns keep their
 * places.
 */
function tableCells(line: string): string[] {
  return line
    .replace(/^\||\|$/g, '')
    .split('|')
    .map((cell) => cell.trim())
}

function readListLine(line: string): ListLine | undefined {
  const match = LIST_LINE.exec(line)
  if (!match) return undefined
  const [, margin = '', number, text = ''] = match
  return { indent: margin.replaceAll('\t', '  ').length, ordered: number !== undefined, item: { text, lists: [] } }
}

/** Puts the item into one of the open lists (outermost first). False when it has to begin a list of its own. */
function continueList(openLists: OpenList[], { indent, ordered, item }: ListLine): boolean {
  // With lists open at 0, 2 and 4, an item at 2 closes the one at 4 and joins the one at 2. The
  // outermost list is kept even when the item stands further left.
  while (openLists.length > 1 && (openLists.at(-1)?.indent ?? 0) > indent) openLists.pop()
  const top = openLists.at(-1)
  if (!top) return false

  const parent = top.list.items.at(-1)
  if (parent && indent > top.indent) {
    const list = { ordered, items: [item] }
    parent.lists.push(list)
    openLists.push({ indent, list })
    return true
  }
  // Only at the outermost level does a change between bullets and numbers end the list.
  if (top.list.ordered !== ordered && openLists.length === 1) return false
  top.list.items.push(item)
  return true
}

export function parseAssistantMarkdown(text: string): AssistantBlock[] {
  const blocks: AssistantBlock[] = []
  let openLists: OpenList[] = []

  for (const line of text.split('\n')) {
    const trimmed = line.trim()
    const last = blocks.at(-1)
    const listLine = readListLine(line)

    if (HEADING_MARK.test(trimmed)) {
      blocks.push({ kind: 'heading', text: trimmed.replace(HEADING_MARK, '').replaceAll('**', '') })
    } else if (DIVIDER.test(trimmed)) {
      blocks.push({ kind: 'divider' })
    } else if (trimmed === '') {
      // The empty paragraph parts the text before the blank line from a plain line after it; if it
      // stays empty, the final filter drops it. After a list nothing is added, so items with blank
      // lines between them can stay in one list.
      if (last?.kind !== 'list') blocks.push({ kind: 'paragraph', lines: [] })
    } else if (trimmed.startsWith('|')) {
      const cells = tableCells(trimmed)
      if (cells.every((cell) => SEPARATOR_CELL.test(cell))) continue
      if (last?.kind === 'table') last.rows.push(cells)
      else blocks.push({ kind: 'table', rows: [cells] })
    } else if (listLine) {
      if (last?.kind === 'list' && continueList(openLists, listLine)) continue
      const list: AssistantBlock = { kind: 'list', ordered: listLine.ordered, items: [listLine.item] }
      blocks.push(list)
      // The block and the open list are the same object, so items that continueList adds appear in
      // the block.
      openLists = [{ indent: listLine.indent, list }]
    } else if (last?.kind === 'paragraph') {
      last.lines.push(line)
    } else {
      blocks.push({ kind: 'paragraph', lines: [line] })
    }
  }
  return blocks.filter((block) => block.kind !== 'paragraph' || block.lines.length > 0)
}
