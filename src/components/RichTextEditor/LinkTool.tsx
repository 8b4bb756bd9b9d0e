/*
 * Sets, changes or removes the link at the selection through a small form in a popover. Opening
 * copies the current address into the form, where it is edited apart from the document, and
 * `apply` writes it back in one editor command. The remove button appears while the selection is
 * in a link and uses the same path with an empty address.
 */
import { useEditorState } from '@tiptap/react'
import { useState, type KeyboardEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { IconLink } from '@/components/icons/IconLink'
import { IconTrash } from '@/components/icons/IconTrash'
import { Popover } from '@/components/Popover/Popover'
import { TextButton } from '@/components/TextButton/TextButton'
import { TextField } from '@/components/TextField/TextField'
import styles from './RichTextEditor.module.css'
import { ToolButton, type ToolProps } from './ToolButton'

export function LinkTool({ editor, disabled }: ToolProps) {
  const { t } = useTranslation()
  const [open, setOpen] = useState(false)
  const [address, setAddress] = useState('')
  // Subscribed through `useEditorState`, so the pressed look and the remove button follow the
  // cursor.
  const isInLink = useEditorState({ editor, selector: (state) => state.editor.isActive('link') })

  function toggle(opening: boolean) {
    // Read afresh at each opening, so an address left from an abandoned edit does not come back.
    // Outside a link the field starts empty.
    if (opening) setAddress(editor.getAttributes('link').href ?? '')
    setOpen(opening)
  }

  /** An empty address removes the link. */
  function apply(href: string) {
    // A cursor inside a link selects no text. This widens the selection to the whole link, so that
    // the change or removal covers all of it; outside a link the selection stays as it was.
    const wholeLink = editor.chain().focus().extendMarkRange('link')
    const change = href ? wholeLink.setLink({ href }) : wholeLink.unsetLink()
    change.run()
    setOpen(false)
    setAddress('')
  }

  function applyOnEnter(event: KeyboardEvent) {
    // While an input method is composing, Enter accepts the suggested characters and must not
    // apply a half-typed address.
    if (event.key !== 'Enter' || event.nativeEvent.isComposing) return
    event.preventDefault()
    apply(address)
  }

  const label = t('common.rich_text_editor.link')
  const form = (
    <>
      <TextField
        autoFocus
        size="s"
        inputMode="url"
        aria-label={label}
        placeholder={t('common.rich_text_editor.link_placeholder')}
        value={address}
        onChange={setAddress}
        onKeyDown={applyOnEnter}
      />
      <Button size="s" onClick={() => apply(address)}>
        {t('common.rich_text_editor.link_apply')}
      </Button>
      {isInLink && (
        <TextButton
          variant="danger"
          size="s"
          startIcon={<IconTrash />}
          aria-label={t('common.actions.remove')}
          onClick={() => apply('')}
        />
      )}
    </>
  )

  return (
    <Popover
      aria-label={label}
      open={open}
      onOpenChange={toggle}
      placement="bottom-start"
      className={styles.linkForm}
      content={form}
    >
      <ToolButton icon={<IconLink />} aria-label={label} aria-pressed={isInLink} disabled={disabled} />
    </Popover>
  )
}
