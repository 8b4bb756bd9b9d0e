/*
 * Offers a few font sizes in a popover, and shows the size at the selection on its button.
 * Choosing one runs an editor command and closes the popover; the button then follows the editor's
 * state, not the click.
 */
import { useEditorState, type Editor } from '@tiptap/react'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { IconFont } from '@/components/icons/IconFont'
import { Popover } from '@/components/Popover/Popover'
import { cx } from '@/utils/cx'
import styles from './RichTextEditor.module.css'
import { ToolButton, type ToolProps } from './ToolButton'

/**
 * Compared as text with the current size: a text of '15px' shows 15 on the button and leaves every
 * option unpressed.
 */
const FONT_SIZE_OPTIONS = ['12px', '14px', '16px', '18px', '20px', '24px']

function sizeAtSelection({ editor }: { editor: Editor }): string | undefined {
  // Text without a size of its own gives undefined, which the button shows as a dash.
  return editor.getAttributes('textStyle').fontSize || undefined
}

export function FontSizeTool({ editor, disabled }: ToolProps) {
  const { t } = useTranslation()
  const [open, setOpen] = useState(false)
  const current = useEditorState({ editor, selector: sizeAtSelection })

  function choose(size: string) {
    // `focus()` comes first in the chain, so the user can go on typing in the text after the
    // choice.
    editor.chain().focus().setFontSize(size).run()
    setOpen(false)
  }

  const options = FONT_SIZE_OPTIONS.map((size) => (
    <ToolButton key={size} aria-pressed={size === current} onClick={() => choose(size)}>
      {size}
    </ToolButton>
  ))

  return (
    <Popover
      aria-label={t('common.rich_text_editor.font_size')}
      open={open}
      onOpenChange={setOpen}
      placement="bottom-start"
      className={styles.sizes}
      content={options}
    >
      <ToolButton
        icon={<IconFont />}
        aria-label={t('common.rich_text_editor.font_size')}
        className={cx(styles.sizeTool, current && styles.highlighted)}
        disabled={disabled}
      >
        {current?.replace('px', '') ?? '—'}
      </ToolButton>
    </Popover>
  )
}
