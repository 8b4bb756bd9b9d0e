import { useMemo } from 'react'
import { cx } from '@/utils/cx'
import styles from './richText.module.css'
import { sanitizeHtml } from './sanitizeHtml'

/** The one place where HTML that a member wrote becomes markup. */
export function SafeHtml({ html, className }: { html: string; className?: string }) {
  const markup = useMemo(() => ({ __html: sanitizeHtml(html) }), [html])
  return <div className={cx(styles.richText, styles.shown, className)} dangerouslySetInnerHTML={markup} />
}
