/*
 * Renders one titled card of shortcut rows, each with a button for its binding. A row is itself a
 * Binding, so it goes to the button unchanged, and a save is reported to the parent together with
 * the row it belongs to.
 */
import { Card } from '@/components/Card/Card'
import { Typography } from '@/components/Typography/Typography'
import { bindingKey } from '../bindings/bindings'
import { ShortcutButton } from '../bindings/ShortcutButton'
import { SkillAvatar } from '../catalogue/SkillAvatar'
import type { ShortcutRow } from './shortcutRows'
import styles from './Shortcuts.module.css'

/**
 * The accelerator passed to onSaved may be undefined, so a handler has to cope with no
 * combination. The callback is optional, and a group without it simply reports nothing.
 */
interface ShortcutGroupProps {
  label: string
  hint?: string
  rows: readonly ShortcutRow[]
  onSaved?: (row: ShortcutRow, accelerator: string | undefined) => void
}

/**
 * The label serves twice, as the heading and as the accessible name of the list. Overlay rows
 * stand for windows rather than skills, so they get no avatar.
 */
export function ShortcutGroup({ label, hint, rows, onSaved }: ShortcutGroupProps) {
  return (
    <section className={styles.group}>
      <Typography type="xs-strong" tag="h2" color="secondary" uppercase>
        {label}
      </Typography>
      {hint && (
        <Typography type="s-body" tag="p" color="tertiary">
          {hint}
        </Typography>
      )}
      <Card>
        <ul aria-label={label}>
          {rows.map((row) => (
            <li key={bindingKey(row)} className={styles.row}>
              {row.kind !== 'overlay' && <SkillAvatar title={row.title} imageUrl={row.imageUrl} />}
              <Typography type="m-midi" className={styles.title}>
                {row.title}
              </Typography>
              <ShortcutButton
                binding={row}
                name={row.title}
                className={styles.key}
                onSaved={(accelerator) => onSaved?.(row, accelerator)}
              />
            </li>
          ))}
        </ul>
      </Card>
    </section>
  )
}
