/*
 * Parses an answer into blocks and draws each as React elements, leaving the text within them to
 * InlineText. Since no HTML string is involved, tags in an answer appear as plain characters.
 */
import { Fragment, useMemo } from 'react'
import type { AnswerIcons } from '@/api/records/assistant'
import { AnswerIconsContext } from './AnswerIconsContext'
import styles from './AssistantText.module.css'
import { InlineText } from './InlineText'
import { type AssistantBlock, type AssistantList, parseAssistantMarkdown } from './parseAssistantMarkdown'

/** An answer in the assistant's markup, drawn as elements. What the markup does not know stays plain text. */
export function AssistantText({ text, icons }: { text: string; icons?: AnswerIcons }) {
  // Parsed again only for a new text. A change of icons alone keeps these elements and reaches its
  // readers through the context.
  const blocks = useMemo(() => parseAssistantMarkdown(text).map(renderAssistantBlock), [text])
  return (
    <AnswerIconsContext value={icons}>
      <div className={styles.text}>{blocks}</div>
    </AnswerIconsContext>
  )
}

/**
 * Blocks have no id, so the position that map passes in serves as the key.
 */
function renderAssistantBlock(block: AssistantBlock, position: number) {
  switch (block.kind) {
    case 'divider':
      return <hr key={position} className={styles.divider} />
    case 'heading':
      return (
        <h4 key={position} className={styles.heading}>
          <InlineText text={block.text} />
        </h4>
      )
    case 'list':
      return <AnswerList key={position} list={block} />
    case 'table':
      return <AnswerTable key={position} rows={block.rows} />
    // The break goes before each line but the first, so two lines get one break and none trails at
    // the end.
    case 'paragraph':
      return (
        <p key={position}>
          {block.lines.map((line, index) => (
            <Fragment key={index}>
              {index > 0 && <br />}
              <InlineText text={line} />
            </Fragment>
          ))}
        </p>
      )
  }
}

/**
 * Calls itself for the lists nested under an item and ends at items that have none. An item can
 * hold several, say a bulleted one followed by a numbered one.
 */
function AnswerList({ list }: { list: AssistantList }) {
  const Tag = list.ordered ? 'ol' : 'ul'
  return (
    <Tag>
      {list.items.map((item, index) => (
        <li key={index}>
          <InlineText text={item.text} />
          {item.lists.map((nested, position) => (
            <AnswerList key={position} list={nested} />
          ))}
        </li>
      ))}
    </Tag>
  )
}

/**
 * The first row is the header: [[a, b], [1, 2]] gives the header [a, b] and one body row. Without
 * rows the header is empty and the body has none.
 */
function AnswerTable({ rows: [header = [], ...body] }: { rows: string[][] }) {
  // Cells are drawn as they come, so a short row stays short. The header row stands alone and
  // needs no key.
  const renderRow = (Cell: 'th' | 'td', cells: string[], key?: number) => (
    <tr key={key}>
      {cells.map((cell, index) => (
        <Cell key={index}>
          <InlineText text={cell} />
        </Cell>
      ))}
    </tr>
  )
  return (
    <div className={styles.tableWrap}>
      <table>
        <thead>{renderRow('th', header)}</thead>
        <tbody>{body.map((cells, index) => renderRow('td', cells, index))}</tbody>
      </table>
    </div>
  )
}
