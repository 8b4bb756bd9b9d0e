/*
 * Draws the toolbar from `TOOLBAR_ITEMS`, in their order. Plain buttons run their item's action on
 * the editor, while the font size and the link have components with popovers of their own. The
 * pressed look comes from the editor's state, so it also follows the cursor as it moves through
 * the text.
 */
import { useEditorState, type Editor } from '@tiptap/react'
import { memo } from 'react'
import { useTranslation } from 'react-i18next'
import { Tooltip } from '@/components/Tooltip/Tooltip'
import { FontSizeTool } from './FontSizeTool'
import { LinkTool } from './LinkTool'
import styles from './RichTextEditor.module.css'
import { TOOLBAR_ITEMS, type RichTextToolbarItem } from './toolbarItems'
import { ToolButton, type ToolProps } from './ToolButton'

/**
 * Gives a new array on each run, but `useEditorState` compares results by content, so the toolbar
 * is redrawn only when the set of pressed keys changes.
 */
function pressedKeys({ editor }: { editor: Editor }): string[] {
  return TOOLBAR_ITEMS.filter((item) => item.type === 'button' && item.isActive?.(editor)).map(({ key }) => key)
}

/** Memoised and subscribed to the pressed entries alone, so that typing does not redraw it. */
export const RichTextToolbar = memo(function RichTextToolbar({ editor, disabled }: ToolProps) {
  const { t } = useTranslation()
  const pressed = useEditorState({ editor, selector: pressedKeys })

  function draw(item: RichTextToolbarItem) {
    switch (item.type) {
      case 'divider':
        return <span key={item.key} className={styles.divider} />
      case 'fontSize':
        return <FontSizeTool key={item.key} editor={editor} disabled={disabled} />
      case 'link':
        return <LinkTool key={item.key} editor={editor} disabled={disabled} />
      // The item's action gets a chain that already focuses the text, adds its command, and `run`
      // carries out both together. An item without `isActive` leaves `aria-pressed` undefined, so
      // it is announced as a plain button and not as a switch that is off.
      case 'button':
        return (
          <Tooltip key={item.key} content={t(item.labelKey)}>
            <ToolButton
              icon={item.icon}
              aria-label={t(item.labelKey)}
              aria-pressed={item.isActive && pressed.includes(item.key)}
              disabled={disabled}
              onClick={() => item.action(editor.chain().focus()).run()}
            />
          </Tooltip>
        )
    }
  }

  return (
    <div role="toolbar" aria-label={t('common.rich_text_editor.toolbar')} className={styles.toolbar}>
      {TOOLBAR_ITEMS.map(draw)}
    </div>
  )
})
