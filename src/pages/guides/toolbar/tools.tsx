/*
 * Declares the toolbar's buttons as data: label key, icon, the commands a press adds, and the
 * state field that shows the button as pressed. The small factories build the entries, and the
 * exported lists group them by text, block and callout. A tool neither starts nor runs a chain: it
 * receives one, extends it and hands it back, so the caller has to run it. The snapshot from
 * toolbarState reaches run as well, for tools whose press depends on what is already active.
 */
import type { GuideAlignment, GuideCalloutKind } from '@tarnwick/common'
import type { ChainedCommands } from '@tiptap/react'
import type { ReactNode } from 'react'
import { IconAlignCenter } from '@/components/icons/IconAlignCenter'
import { IconAlignLeft } from '@/components/icons/IconAlignLeft'
import { IconAlignRight } from '@/components/icons/IconAlignRight'
import { IconBold } from '@/components/icons/IconBold'
import { IconItalic } from '@/components/icons/IconItalic'
import { IconLightbulb } from '@/components/icons/IconLightbulb'
import { IconList } from '@/components/icons/IconList'
import { IconListOl } from '@/components/icons/IconListOl'
import { IconMinus } from '@/components/icons/IconMinus'
import { IconQuote } from '@/components/icons/IconQuote'
import { IconRedo } from '@/components/icons/IconRedo'
import { IconStrikethrough } from '@/components/icons/IconStrikethrough'
import { IconTable } from '@/components/icons/IconTable'
import { IconUnderline } from '@/components/icons/IconUnderline'
import { IconUndo } from '@/components/icons/IconUndo'
import { IconWarning } from '@/components/icons/IconWarning'
import type { MessageKey } from '@/locales/i18n'
import { insertBlock } from '../document/insertBlock'
import styles from './GuideToolbar.module.css'
import type { GuideToolbarState } from './toolbarState'

export interface Tool {
  label: MessageKey
  icon: ReactNode
  /**
   * Must return a chain even when there is nothing to do, as the table tool does by handing back
   * the one it got.
   */
  run: (chain: ChainedCommands, state: GuideToolbarState) => ChainedCommands
  /** Absent for a tool that never stays pressed. */
  activeWhen?: Exclude<keyof GuideToolbarState, 'linkHref' | 'sized'>
}

const tool = (label: Tool['label'], icon: ReactNode, run: Tool['run'], activeWhen?: Tool['activeWhen']): Tool => ({
  label,
  icon,
  run,
  activeWhen,
})

export const GUIDE_ALIGN_ICONS: Record<GuideAlignment, ReactNode> = {
  left: <IconAlignLeft />,
  center: <IconAlignCenter />,
  right: <IconAlignRight />,
}

/**
 * The level makes the letters, the command's argument and the state key: 2 gives H2, toggleHeading
 * at level 2 and 'h2'. A further level needs a field of that name in GuideToolbarState.
 */
const headingTool = (label: MessageKey, level: 2 | 3) =>
  tool(label, <span className={styles.letters}>H{level}</span>, (chain) => chain.toggleHeading({ level }), `h${level}`)

/**
 * The alignment completes the label key, as in align_left, but the state field is spelled
 * differently (alignLeft) and so is passed separately.
 */
const alignTool = (alignment: GuideAlignment, activeWhen: Tool['activeWhen']) =>
  tool(
    `guides.editor.tools.align_${alignment}`,
    GUIDE_ALIGN_ICONS[alignment],
    (chain) => chain.setTextAlign(alignment),
    activeWhen,
  )

/**
 * The kind doubles as the state field, so each kind needs a boolean of the same name in the
 * snapshot. Pressing tip while state.tip is true removes the callout; inside a warning state.tip
 * is false, so the same press calls setCallout('tip').
 */
const calloutTool = (kind: GuideCalloutKind, icon: ReactNode) =>
  tool(
    `guides.editor.tools.${kind}`,
    icon,
    (chain, state) => (state[kind] ? chain.unsetCallout() : chain.setCallout(kind)),
    kind,
  )

export const TEXT_TOOL_GROUPS: Tool[][] = [
  [
    tool('guides.editor.tools.undo', <IconUndo />, (chain) => chain.undo()),
    tool('guides.editor.tools.redo', <IconRedo />, (chain) => chain.redo()),
  ],
  [
    tool('guides.editor.tools.bold', <IconBold />, (chain) => chain.toggleBold(), 'bold'),
    tool('guides.editor.tools.italic', <IconItalic />, (chain) => chain.toggleItalic(), 'italic'),
    tool('guides.editor.tools.underline', <IconUnderline />, (chain) => chain.toggleUnderline(), 'underline'),
    tool('guides.editor.tools.strike', <IconStrikethrough />, (chain) => chain.toggleStrike(), 'strike'),
  ],
  [headingTool('guides.editor.tools.heading', 2), headingTool('guides.editor.tools.subheading', 3)],
  [
    tool('guides.editor.tools.bullet_list', <IconList />, (chain) => chain.toggleBulletList(), 'bulletList'),
    tool('guides.editor.tools.ordered_list', <IconListOl />, (chain) => chain.toggleOrderedList(), 'orderedList'),
    tool('guides.editor.tools.quote', <IconQuote />, (chain) => chain.toggleBlockquote(), 'blockquote'),
  ],
  [alignTool('left', 'alignLeft'), alignTool('center', 'alignCenter'), alignTool('right', 'alignRight')],
]

/**
 * Within a table the table tool leaves the chain untouched, so a press does not nest a second
 * table. Elsewhere it inserts three rows of three cells, the first row being the header. The
 * divider names no state field, so it never looks pressed.
 */
export const BLOCK_TOOLS: Tool[] = [
  tool(
    'guides.editor.tools.table',
    <IconTable />,
    (chain, state) =>
      state.table ? chain : insertBlock(chain, (ready) => ready.insertTable({ rows: 3, cols: 3, withHeaderRow: true })),
    'table',
  ),
  tool('guides.editor.tools.divider', <IconMinus />, (chain) =>
    insertBlock(chain, (ready) => ready.insertContent({ type: 'horizontalRule' })),
  ),
]

export const CALLOUT_TOOLS: Tool[] = [calloutTool('tip', <IconLightbulb />), calloutTool('warning', <IconWarning />)]

export const TABLE_ACTIONS = [
  { name: 'add_row', command: 'addRowAfter' },
  { name: 'add_column', command: 'addColumnAfter' },
  { name: 'delete_row', command: 'deleteRow' },
  { name: 'delete_column', command: 'deleteColumn' },
  { name: 'delete_table', command: 'deleteTable' },
] as const
