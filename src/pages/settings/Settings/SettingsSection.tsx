/*
 * Lays out one settings card: an icon, a heading with description, an optional control at the
 * right and the summary below. The card works in two ways, which the caller picks by its props:
 * onClick turns the whole surface into a keyboard-reachable button, while onEdit adds a separate
 * edit button in the header. If both are given, a click on the edit button runs onEdit alone.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Card } from '@/components/Card/Card'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconEdit } from '@/components/icons/IconEdit'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { IconTile } from '@/components/IconTile/IconTile'
import { toneClass } from '@/components/styles/tone'
import { Typography } from '@/components/Typography/Typography'
import { onActivationKey } from '@/utils/activationKeys'
import { cx } from '@/utils/cx'
import styles from './Settings.module.css'

interface SettingsSectionProps {
  icon: ReactNode
  title: string
  description: string
  children?: ReactNode
  onEdit?: () => void
  editAriaLabel?: string
  /** Makes the whole card a button. */
  onClick?: () => void
  /** Shows where a click on the card leads; it has no action of its own. */
  actionIcon?: ReactNode
  /**
   * Used as the tooltip of the action icon, with the title as fallback. The icon is hidden from
   * assistive technology, so this text isn't what a screen reader announces for the card; that is
   * the title.
   */
  actionAriaLabel?: string
  variant?: 'default' | 'telegram'
}

export function SettingsSection({
  icon,
  title,
  description,
  children,
  onEdit,
  editAriaLabel,
  onClick,
  actionIcon,
  actionAriaLabel,
  variant = 'default',
}: SettingsSectionProps) {
  const { t } = useTranslation()
  // Without onClick this is undefined, and spreading undefined adds nothing, so the card gets no
  // role, tab stop or handlers. With it, the card needs tabIndex and a key handler of its own,
  // because a role alone gives an element neither focus nor keyboard activation.
  const asButton = onClick && {
    role: 'button',
    tabIndex: 0,
    'aria-label': title,
    onClick,
    onKeyDown: onActivationKey(onClick),
  }

  return (
    <Card
      {...asButton}
      padding="m"
      interactive={Boolean(onClick)}
      className={cx(styles.card, onClick && styles.clickable)}
    >
      <div className={styles.header}>
        <IconTile icon={icon} className={toneClass(variant === 'telegram' ? 'info' : 'accent')} />
        <div className={styles.heading}>
          <Typography tag="h2" type="xl-strong">
            {title}
          </Typography>
          <Typography tag="p" type="s-body" color="tertiary">
            {description}
          </Typography>
        </div>
        {onEdit && (
          <IconButton
            variant="ghost"
            size="s"
            icon={<IconEdit />}
            aria-label={editAriaLabel ?? t('common.actions.edit')}
            onClick={(event) => {
              // The button lies inside the card, so its click would bubble up and run the card's
              // onClick as well.
              event.stopPropagation()
              onEdit()
            }}
          />
        )}
        {actionIcon && (
          <span className={styles.action} title={actionAriaLabel ?? title} aria-hidden>
            <IconWrapper icon={actionIcon} />
          </span>
        )}
      </div>
      {children}
    </Card>
  )
}
