/*
 * Sizes the selected icons or another sized node, by preset or by a typed value, and aligns the
 * node when it is not an icon. Presets and typed text both end in `apply`, which picks the editor
 * command and then clears the field. The selection comes in as props, and the toolbar mounts a new
 * bar when its target, size or count changes, so half-typed text is dropped then.
 */
import { GUIDE_ALIGNMENTS, GUIDE_ICON_SIZES, GUIDE_WIDTH_PRESETS } from '@tarnwick/common'
import type { Editor } from '@tiptap/react'
import { useState, type SyntheticEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { TextButton } from '@/components/TextButton/TextButton'
import { TextField } from '@/components/TextField/TextField'
import styles from './GuideToolbar.module.css'
import { GuideToolbarDivider, GuideToolbarTool, keepEditorFocus } from './GuideToolbarTool'
import type { SizedSelection } from './toolbarState'
import { GUIDE_ALIGN_ICONS } from './tools'
import { parseIconSize, parseWidth } from './typedSize'

/**
 * 48 is shown as `48px`, while a string is shown as it stands.
 */
const sizeLabel = (size: number | string) => (typeof size === 'number' ? `${size}px` : size)

export function GuideSizeBar({ editor, target, size, align, count }: SizedSelection & { editor: Editor }) {
  const { t } = useTranslation()
  const [typed, setTyped] = useState('')
  const [isRefused, setIsRefused] = useState(false)
  const isIcon = target === 'icon'
  const hint = t(isIcon ? 'guides.editor.size_icon_hint' : 'guides.editor.size_hint')
  // The bounds given here only word the message. What is accepted is decided by `parseIconSize`.
  const refusal = isIcon ? t('guides.editor.size_icon_invalid', { min: 12, max: 128 }) : t('guides.editor.size_invalid')

  function type(text: string) {
    setTyped(text)
    setIsRefused(false)
  }

  function updateSelected(attributes: Record<string, unknown>) {
    // Selecting the node again keeps it the target of the next choice. A change of attributes
    // moves nothing in the document, so the position read beforehand still points at the same
    // node.
    editor.chain().focus().updateAttributes(target, attributes).setNodeSelection(editor.state.selection.from).run()
  }

  function apply(value: SizedSelection['size']) {
    // The type of the value picks the command: a number is an icon size, a string is a width, and
    // null takes the width back to automatic.
    if (typeof value === 'number') editor.chain().focus().setGuideIconSize(value).run()
    else updateSelected({ width: value })
    type('')
  }

  function submit(event: SyntheticEvent) {
    event.preventDefault()
    // This also runs when the field loses focus, so merely passing through an empty field must
    // neither resize anything nor show a refusal.
    if (!typed.trim()) return
    const value = isIcon ? parseIconSize(typed) : parseWidth(typed)
    // Refused text stays in the field to be corrected.
    if (value === undefined) setIsRefused(true)
    else apply(value)
  }

  return (
    <div role="toolbar" aria-label={t('guides.editor.size')} className={styles.row}>
      <span className={styles.label}>
        {count > 1 ? t('guides.editor.size_icons', { count }) : t('guides.editor.size')}
      </span>
      {(isIcon ? GUIDE_ICON_SIZES : GUIDE_WIDTH_PRESETS).map((preset) => (
        <TextButton
          key={preset}
          size="s"
          aria-pressed={preset === size}
          className={styles.preset}
          onMouseDown={keepEditorFocus}
          onClick={() => apply(preset)}
        >
          {sizeLabel(preset)}
        </TextButton>
      ))}
      <form className={styles.ownSize} onSubmit={submit}>
        <TextField
          size="s"
          aria-label={hint}
          title={hint}
          placeholder={size === null ? t('guides.editor.size_auto') : sizeLabel(size)}
          value={typed}
          error={isRefused ? refusal : undefined}
          onChange={type}
          onBlur={submit}
        />
      </form>
      {!isIcon && (
        <>
          {size !== null && (
            <TextButton size="s" onMouseDown={keepEditorFocus} onClick={() => apply(null)}>
              {t('guides.editor.size_reset')}
            </TextButton>
          )}
          <GuideToolbarDivider />
          {GUIDE_ALIGNMENTS.map((alignment) => (
            <GuideToolbarTool
              key={alignment}
              label={t(`guides.editor.tools.align_${alignment}`)}
              icon={GUIDE_ALIGN_ICONS[alignment]}
              active={alignment === (align ?? 'left')}
              onClick={() => updateSelected({ align: alignment })}
            />
          ))}
        </>
      )}
    </div>
  )
}
