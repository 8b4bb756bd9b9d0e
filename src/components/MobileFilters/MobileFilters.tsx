/*
 * Shows the given filter fields directly, or on a mobile layout behind a button that opens them in
 * a modal, with a chip beside it for each chosen value. The values live outside: chips and reset
 * only call back, and the one state kept here is whether the sheet is open.
 */
import { memo, type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { Chip } from '@/components/Chip/Chip'
import { IconFilter } from '@/components/icons/IconFilter'
import { Modal } from '@/components/Modal/Modal'
import { useIsMobileLayout } from '@/hooks/useIsMobileLayout'
import type { FilterChip } from './buildFilterChips'
import styles from './MobileFilters.module.css'

interface MobileFiltersProps {
  /**
   * Their number is also the count on the button, and with none the reset button is disabled.
   */
  chips: readonly FilterChip[]
  onReset?: () => void
  children?: ReactNode
}

/** Leaves the filter fields in place on a wide screen, and folds them into a sheet on a narrow one. */
export const MobileFilters = memo(function MobileFilters({ chips, onReset, children }: MobileFiltersProps) {
  const { t } = useTranslation()
  const isMobile = useIsMobileLayout()
  const [isOpen, setOpen] = useState(false)
  // Must stay below the hooks, which have to run in the same order on each render, also when the
  // layout changes.
  if (!isMobile) return children

  // Carries no values, so the button that shows the results and a plain dismissal do the same
  // thing.
  const close = () => setOpen(false)
  return (
    <div className={styles.bar}>
      <Button variant="secondary" size="s" startIcon={<IconFilter />} onClick={() => setOpen(true)}>
        {chips.length > 0 ? t('common.filters.button_count', { count: chips.length }) : t('common.filters.button')}
      </Button>
      {chips.map(({ key, label, onRemove }) => (
        <Chip key={key} size="s" onRemove={onRemove}>
          {label}
        </Chip>
      ))}
      <Modal
        open={isOpen}
        onClose={close}
        title={t('common.filters.button')}
        footer={
          <>
            <Button variant="secondary" disabled={chips.length === 0} onClick={() => onReset?.()}>
              {t('common.actions.reset')}
            </Button>
            <Button onClick={close}>{t('common.filters.show_results')}</Button>
          </>
        }
      >
        <div className={styles.fields}>{children}</div>
      </Modal>
    </div>
  )
})
