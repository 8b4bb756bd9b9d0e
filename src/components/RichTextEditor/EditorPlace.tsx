/*
 * Draws the outline of the rich text editor: the field with its label and messages, an empty box
 * per toolbar entry, and the text itself. It is shown while the editor's code is being fetched and
 * again until the editor instance exists. `TOOLBAR_ITEMS` and the styles are shared with the real
 * editor, so a change to either reaches both.
 */
import { Field, type FieldProps } from '@/components/Field/Field'
import { useFieldIds } from '@/components/Field/useFieldIds'
import { SafeHtml } from '@/components/SafeHtml/SafeHtml'
import { cx } from '@/utils/cx'
import styles from './RichTextEditor.module.css'
import { TOOLBAR_ITEMS } from './toolbarItems'

/** As large as the field will be, and unseen: what stands below must not move when the editor arrives. */
export function EditorPlace({ value = '', label, helperText, error, className }: FieldProps & { value?: string }) {
  const { ids } = useFieldIds({})
  return (
    <Field {...{ ids, label, error, helperText }} className={cx(styles.place, className)}>
      <div className={styles.frame}>
        <div className={styles.toolbar}>
          {TOOLBAR_ITEMS.map(({ key, type }) => (
            <span
              key={key}
              className={type === 'divider' ? styles.divider : cx(styles.tool, type === 'fontSize' && styles.sizeTool)}
            />
          ))}
        </div>
        <SafeHtml html={value} className={styles.content} />
      </div>
    </Field>
  )
}
