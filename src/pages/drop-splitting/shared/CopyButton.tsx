/*
 * A small icon button that copies the given text, for use inside table cells and next to names.
 */
import type { MouseEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { IconCopy } from '@/components/icons/IconCopy'
import { useCopyText } from '@/components/Toast/useCopyText'
import { cx } from '@/utils/cx'
import styles from './cells.module.css'

export function CopyButton({ text, className }: { text: string; className?: string }) {
  const { t } = useTranslation()
  const copyText = useCopyText()

  // The click stops here, so that a clickable row or cell around the button does not react to
  // copying as well.
  function copy(event: MouseEvent) {
    event.stopPropagation()
    copyText(text)
  }

  return (
    <button
      type="button"
      className={cx(styles.copy, className)}
      title={t('common.copy')}
      aria-label={t('common.copy')}
      onClick={copy}
    >
      <IconCopy size={14} aria-hidden />
    </button>
  )
}
