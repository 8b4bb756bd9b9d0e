/*
 * Describes a rich-text toolbar as plain data: a flat list of buttons, dividers and special
 * entries in display order. Three small builders make the button entries, the later two spreading
 * the result of the first and adding a pressed state; the groups are then flattened with a divider
 * between neighbours. No editor is held here: an action gets its command chain, and a pressed
 * check its editor, from the caller at the moment of use, so one list built at load time can serve
 * several editors.
 */
import type { ChainedCommands, Editor } from '@tiptap/react'
import type { ReactElement } from 'react'
import { IconAlignCenter } from '@/components/icons/IconAlignCenter'
import { IconAlignLeft } from '@/components/icons/IconAlignLeft'
import { IconAlignRight } from '@/components/icons/IconAlignRight'
import { IconBold } from '@/components/icons/IconBold'
import { IconFormatClear } from '@/components/icons/IconFormatClear'
import { IconItalic } from '@/components/icons/IconItalic'
import { IconList } from '@/components/icons/IconList'
import { IconListOl } from '@/components/icons/IconListOl'
import { IconQuote } from '@/components/icons/IconQuote'
import { IconRedo } from '@/components/icons/IconRedo'
import { IconStrikethrough } from '@/components/icons/IconStrikethrough'
import { IconUnderline } from '@/components/icons/IconUnderline'
import { IconUndo } from '@/components/icons/IconUndo'
import type { MessageKey } from '@/locales/i18n'

interface ToolbarButtonItem {
  type: 'button'
  key: string
  icon: ReactElement
  /**
   * Extract leaves just the message keys under this prefix, so a label key from elsewhere does not
   * compile.
   */
  labelKey: Extract<MessageKey, `common.rich_text_editor.${string}`>
  /**
   * Adds its commands to the chain and hands it back. No action here calls run(), so nothing
   * happens until the caller does.
   */
  action: (chain: ChainedCommands) => ChainedCommands
  /** Absent for a button that never stays pressed. */
  isActive?: (editor: Editor) => boolean
}

/**
 * The last three types carry no icon, label or action, so whoever renders the list has to supply
 * those by `type`.
 */
export type RichTextToolbarItem = ToolbarButtonItem | { type: 'divider' | 'fontSize' | 'link'; key: string }

type ButtonSpec = [
  key: string,
  icon: ReactElement,
  labelKey: ToolbarButtonItem['labelKey'],
  action: ToolbarButtonItem['action'],
]

const button = (...[key, icon, labelKey, action]: ButtonSpec): ToolbarButtonItem => ({
  type: 'button',
  key,
  icon,
  labelKey,
  action,
})

/** `key` is the name of the mark or block. */
const toggle = (...spec: ButtonSpec): ToolbarButtonItem => ({
  ...button(...spec),
  // Renaming a key such as 'strike' would leave the command working but the button never pressed,
  // as the editor knows no mark of the new name.
  isActive: (editor) => editor.isActive(spec[0]),
})

/**
 * The key is just an identifier here: the pressed state asks for the textAlign attribute on
 * whatever node holds it. A RegExp tests null as the text "null", which is how the pattern for the
 * left catches it.
 */
const align = (key: string, icon: ReactElement, textAlign: 'left' | 'center' | 'right'): ToolbarButtonItem => ({
  ...button(key, icon, `common.rich_text_editor.align_${textAlign}`, (chain) => chain.setTextAlign(textAlign)),
  // A paragraph that was never aligned has null, and stands on the left.
  isActive: (editor) => editor.isActive({ textAlign: textAlign === 'left' ? /left|null/ : textAlign }),
})

/**
 * The order here is the order on screen. Keys have to be unique across all groups, since the
 * groups end up in one list.
 */
const GROUPS: RichTextToolbarItem[][] = [
  [
    button('undo', <IconUndo />, 'common.rich_text_editor.undo', (chain) => chain.undo()),
    button('redo', <IconRedo />, 'common.rich_text_editor.redo', (chain) => chain.redo()),
  ],
  [{ type: 'fontSize', key: 'fontSize' }],
  [
    toggle('bold', <IconBold />, 'common.rich_text_editor.bold', (chain) => chain.toggleBold()),
    toggle('italic', <IconItalic />, 'common.rich_text_editor.italic', (chain) => chain.toggleItalic()),
    toggle('underline', <IconUnderline />, 'common.rich_text_editor.underline', (chain) => chain.toggleUnderline()),
    toggle('strike', <IconStrikethrough />, 'common.rich_text_editor.strikethrough', (chain) => chain.toggleStrike()),
  ],
  [
    toggle('bulletList', <IconList />, 'common.rich_text_editor.bullet_list', (chain) => chain.toggleBulletList()),
    toggle('orderedList', <IconListOl />, 'common.rich_text_editor.numbered_list', (chain) =>
      chain.toggleOrderedList(),
    ),
  ],
  [
    toggle('blockquote', <IconQuote />, 'common.rich_text_editor.blockquote', (chain) => chain.toggleBlockquote()),
    { type: 'link', key: 'link' },
  ],
  [
    align('alignLeft', <IconAlignLeft />, 'left'),
    align('alignCenter', <IconAlignCenter />, 'center'),
    align('alignRight', <IconAlignRight />, 'right'),
  ],
  [
    button('clearFormatting', <IconFormatClear />, 'common.rich_text_editor.clear_formatting', (chain) =>
      chain.clearNodes().unsetAllMarks(),
    ),
  ],
]

/**
 * The first group gets no divider, so the toolbar does not begin with one. The group at index 1
 * becomes `divider-1`, `fontSize`.
 */
export const TOOLBAR_ITEMS = GROUPS.flatMap((group, index): RichTextToolbarItem[] =>
  index === 0 ? group : [{ type: 'divider', key: `divider-${index}` }, ...group],
)
