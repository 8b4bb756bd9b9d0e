/*
 * Draws a strip of labelled buttons next to a trigger that folds and unfolds it. The caller
 * supplies the entries and names the current one; only the folded state is kept here, and it
 * starts unfolded. Folding just adds a class, so the buttons stay mounted.
 */
import { Fragment, memo, useState, type ReactElement } from 'react'
import { useTranslation } from 'react-i18next'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { cx } from '@/utils/cx'
import styles from './QuickActions.module.css'

export interface QuickAction {
  id: string
  label: string
  icon: ReactElement
  onClick: () => void
}

interface QuickActionsProps {
  items: QuickAction[]
  triggerIcon: ReactElement
  /**
   * Compared with the `id` of the items to mark one. Any non-empty value tints the trigger, even
   * if no item matches.
   */
  selectedId?: string
  className?: string
}

/**
 * `memo` compares props by identity, so it saves a render only while the caller passes the same
 * `items` array and the same `triggerIcon` element.
 */
export const QuickActions = memo(function QuickActions({
  items,
  triggerIcon,
  selectedId,
  className,
}: QuickActionsProps) {
  const { t } = useTranslation()
  const [isExpanded, setIsExpanded] = useState(true)

  return (
    <div className={cx(styles.strip, className)}>
      <div className={cx(styles.actions, !isExpanded && styles.collapsed)}>
        {items.map((item) => (
          <Fragment key={item.id}>
            <button
              type="button"
              className={cx(styles.action, item.id === selectedId && styles.selected)}
              aria-label={item.label}
              aria-current={item.id === selectedId ? 'page' : undefined}
              onClick={item.onClick}
            >
              <IconWrapper icon={item.icon} aria-hidden />
              <span className={styles.label}>{item.label}</span>
            </button>
            <span className={styles.divider} />
          </Fragment>
        ))}
      </div>
      <IconButton
        variant="ghost"
        size="s"
        className={cx(styles.trigger, selectedId && styles.tinted)}
        icon={triggerIcon}
        aria-label={t('common.a11y.quick_actions')}
        aria-expanded={isExpanded}
        onClick={() => setIsExpanded(!isExpanded)}
      />
    </div>
  )
})
