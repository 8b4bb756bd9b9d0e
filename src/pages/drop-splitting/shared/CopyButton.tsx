import type { MouseEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { IconCopy } from '@/components/icons/IconCopy'
import { useToast } from '@/components/Toast/useToast'
import { copyToClipboard } from '@/utils/copyToClipboard'
import { cx } from '@/utils/cx'
import styles from './cells.module.css'

export function CopyButton({ text, className }: { text: string; className?: string }) {
  const { t } = useTranslation()
  const { showToast } = useToast()

  function copy(event: MouseEvent) {
    event.stopPropagation()
    copyToClipboard(text).then(
      () => showToast('success', t('common.copied')),
      () => showToast('danger', t('common.copy_failed')),
    )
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
