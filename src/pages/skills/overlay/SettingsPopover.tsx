/*
 * Puts setting controls, passed as children, into a popover that opens from a small icon button.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconSettings } from '@/components/icons/IconSettings'
import { Popover } from '@/components/Popover/Popover'
import { cx } from '@/utils/cx'
import styles from './overlay.module.css'

interface SettingsPopoverProps {
  label?: string
  className?: string
  children: ReactNode
}

export function SettingsPopover({ label, className, children }: SettingsPopoverProps) {
  const { t } = useTranslation()
  // The popover and its button share this name. The button needs it because it shows an icon
  // without text; a caller can replace the general wording with `label`.
  const name = label ?? t('common.a11y.settings')
  return (
    <Popover
      aria-label={name}
      placement="bottom-end"
      offset={4}
      className={cx(styles.popover, className)}
      content={children}
    >
      <IconButton icon={<IconSettings />} size="xs" variant="ghost" aria-label={name} />
    </Popover>
  )
}
