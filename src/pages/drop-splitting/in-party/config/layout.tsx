/*
 * Supplies the two layout blocks of the configuration form: a section under a heading with an
 * icon, and a captioned group of fields within it. Both only arrange the children they are given
 * and hold no state.
 */
import type { ReactNode } from 'react'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Typography } from '@/components/Typography/Typography'
import styles from './config.module.css'

export function Section({ title, icon, children }: { title: string; icon: ReactNode; children: ReactNode }) {
  return (
    <section className={styles.section}>
      <div className={styles.heading}>
        <IconWrapper icon={icon} aria-hidden />
        <Typography tag="h3" type="m-strong" color="primary">
          {title}
        </Typography>
      </div>
      {children}
    </section>
  )
}

/** Fields two abreast under a caption. */
export function Group({ title, children }: { title: string; children: ReactNode }) {
  // An element with the group role takes no name from its content, so the caption is repeated as
  // the label that assistive technology announces.
  return (
    <div role="group" aria-label={title} className={styles.group}>
      <Typography type="xs-strong" color="tertiary" uppercase>
        {title}
      </Typography>
      <div className={styles.pair}>{children}</div>
    </div>
  )
}
