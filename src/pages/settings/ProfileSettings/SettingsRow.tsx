/*
 * Lays out one titled section of a settings tab, with an optional extra beside the heading and the
 * controls below the description.
 */
import type { ReactNode } from 'react'
import { Typography } from '@/components/Typography/Typography'
import styles from './ProfileSettings.module.css'

interface SettingsRowProps {
  /**
   * Also the hash target, and the base of the heading's id that names the section: `password`
   * gives `password-title`. It must be unique on the page.
   */
  id: string
  title: string
  description: string
  aside?: ReactNode
  children: ReactNode
}

export function SettingsRow({ id, title, description, aside, children }: SettingsRowProps) {
  return (
    <section id={id} aria-labelledby={`${id}-title`} className={styles.row}>
      <div className={styles.rowTitle}>
        <Typography id={`${id}-title`} tag="h2" type="l-strong">
          {title}
        </Typography>
        {aside}
      </div>
      <Typography tag="p" type="s-body" color="tertiary">
        {description}
      </Typography>
      <div className={styles.rowContent}>{children}</div>
    </section>
  )
}
