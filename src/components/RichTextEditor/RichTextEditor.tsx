/*
 * Edits formatted text and reports it as HTML. `shown` holds the HTML that the editor and the
 * caller last had in common: typing stores it there before calling `onChange`, and the layout
 * effect loads `value` only when it differs. Thus the caller's echo of a keystroke leaves the
 * document and the cursor alone. Until the editor exists, `EditorPlace` holds its room.
 */
import { TextAlign } from '@tiptap/extension-text-align'
import { FontSize, TextStyle } from '@tiptap/extension-text-style'
import { EditorContent, useEditor } from '@tiptap/react'
import { StarterKit } from '@tiptap/starter-kit'
import { useEffect, useLayoutEffect, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Field, type FieldProps } from '@/components/Field/Field'
import { useFieldIds } from '@/components/Field/useFieldIds'
import textStyles from '@/components/SafeHtml/richText.module.css'
import { completeAddress } from '@/components/SafeHtml/sanitizeHtml'
import { cx } from '@/utils/cx'
import { BlockWrapping } from './blockWrapping'
import { EditorPlace } from './EditorPlace'
import { leaveOnEscape } from './leaveOnEscape'
import styles from './RichTextEditor.module.css'
import { RichTextToolbar } from './RichTextToolbar'

export interface RichTextEditorProps extends Omit<FieldProps, 'size'> {
  /** As HTML. */
  value?: string
  onChange?: (html: string) => void
  placeholder?: string
  'aria-label'?: string
}

/**
 * The HTML of a document with one empty paragraph. It is reported as an empty string, so that
 * callers can test for an empty field.
 */
const EMPTY_DOCUMENT = '<p></p>'

/**
 * Built once, outside the component, so that renders do not create new extensions.
 */
const EXTENSIONS = [
  StarterKit.configure({
    heading: false,
    code: false,
    codeBlock: false,
    horizontalRule: false,
    trailingNode: false,
    link: {
      openOnClick: false,
      HTMLAttributes: { target: '_blank', rel: 'noopener noreferrer' },
      // The address is completed for this check alone; the link keeps the address it was given.
      isAllowedUri: (address, { defaultValidate }) => defaultValidate(completeAddress(address)),
    },
  }),
  TextAlign.configure({ types: ['paragraph'], alignments: ['left', 'center', 'right'] }),
  TextStyle,
  FontSize,
  BlockWrapping,
]

export function RichTextEditor({
  value = '',
  onChange,
  label,
  placeholder = '',
  helperText,
  error,
  disabled = false,
  className,
  'aria-label': ariaLabel,
}: RichTextEditorProps) {
  const { t } = useTranslation()
  const { ids } = useFieldIds({})
  // Keeps the first value for good, so `useEditor` sees the same `content` on every render. Later
  // values come in through the layout effect.
  const [content] = useState(value)
  const shown = useRef(value)

  const editor = useEditor({
    extensions: EXTENSIONS,
    content,
    editable: !disabled,
    immediatelyRender: false,
    editorProps: {
      handleKeyDown: leaveOnEscape,
      attributes: {
        class: cx(textStyles.richText, styles.content),
        role: 'textbox',
        'data-placeholder': placeholder,
        'aria-multiline': 'true',
        'aria-label':
          ariaLabel || (typeof label === 'string' ? label : label?.text) || t('common.rich_text_editor.content'),
        'aria-disabled': String(disabled),
        'aria-invalid': String(Boolean(error)),
        ...((error || helperText) && { 'aria-describedby': ids.message }),
      },
    },
    onUpdate: ({ editor: changed }) => {
      const html = changed.getHTML()
      shown.current = html === EMPTY_DOCUMENT ? '' : html
      onChange?.(shown.current)
    },
  })

  // The `false` stops `setEditable` from emitting an update, which would run `onUpdate` and report
  // a change that nobody typed.
  useEffect(() => editor?.setEditable(!disabled, false), [editor, disabled])

  // A value that was not typed here, as after a reread. It must be seen before the next key is.
  useLayoutEffect(() => {
    // After typing gives '<p>Hi</p>' and the caller passes the same back, nothing happens; a reset
    // to '' differs and is loaded. Callers must return the HTML unchanged, since a reformatted one
    // would reload the document at every key.
    if (!editor || value === shown.current) return
    shown.current = value
    // Without `emitUpdate: false` the loaded value would go back to the caller as if it had been
    // typed.
    editor.commands.setContent(value, { emitUpdate: false })
  }, [editor, value])

  if (!editor) return <EditorPlace {...{ value, label, helperText, error, className }} />
  return (
    <Field
      {...{ ids, label, error, helperText, disabled, className }}
      onLabelClick={() => !disabled && editor.commands.focus()}
    >
      <div className={cx(styles.frame, error && styles.invalid, disabled && styles.disabled)}>
        <RichTextToolbar editor={editor} disabled={disabled} />
        <EditorContent editor={editor} />
      </div>
    </Field>
  )
}
