/*
 * Draws a section's title as a second-level heading in the overlay's caption style.
 */
import { cx } from '@/utils/cx'
import overlayStyles from '../overlay/overlay.module.css'
import styles from './sections.module.css'

export function SectionHeading({ children }: { children: string }) {
  return <h2 className={cx(overlayStyles.caption, styles.heading)}>{children}</h2>
}
