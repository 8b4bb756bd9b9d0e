/*
 * Shows the status tabs with the budgets of the chosen status below them. Both the tab and the
 * selected row are controlled from outside: a click reports the new status or id, and the
 * highlight moves once the parent passes it back. An empty list shows a message instead of rows,
 * and the create button stays available under either.
 */
import { BudgetStatus } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { Budget } from '@/api/records/budget'
import { Card } from '@/components/Card/Card'
import { IconPlus } from '@/components/icons/IconPlus'
import { Tabs } from '@/components/Tabs/Tabs'
import { TextButton } from '@/components/TextButton/TextButton'
import { Typography } from '@/components/Typography/Typography'
import styles from './BudgetList.module.css'
import { BudgetListItem } from './BudgetListItem'

interface BudgetListProps {
  status: BudgetStatus
  onStatusChange: (status: BudgetStatus) => void
  /**
   * Shown in the label of the active tab whichever tab is open, so it can't be taken from the
   * length of budgets.
   */
  activeCount: number
  /**
   * Rendered in the order given, with no filter by status here; the caller has to pass the ones
   * that fit the open tab.
   */
  budgets: readonly Budget[]
  /**
   * Undefined equals no id, so no row is marked.
   */
  selectedId: number | undefined
  onSelect: (id: number) => void
  /** Absent for those who may not create budgets. */
  onCreate?: () => void
}

export function BudgetList({
  status,
  onStatusChange,
  activeCount,
  budgets,
  selectedId,
  onSelect,
  onCreate,
}: BudgetListProps) {
  const { t } = useTranslation()
  return (
    <Card>
      <Tabs
        fullWidth
        aria-label={t('clan_budget.form.status')}
        items={[
          { value: BudgetStatus.ACTIVE, label: `${t('clan_budget.tabs.active')} (${activeCount})` },
          { value: BudgetStatus.COMPLETED, label: t('clan_budget.tabs.completed') },
          { value: BudgetStatus.CANCELLED, label: t('clan_budget.tabs.cancelled') },
        ]}
        value={status}
        onChange={onStatusChange}
      />
      <div className={styles.list}>
        {budgets.map((budget) => (
          <BudgetListItem
            key={budget.id}
            budget={budget}
            isSelected={budget.id === selectedId}
            onClick={() => onSelect(budget.id)}
          />
        ))}
        {budgets.length === 0 && (
          <Typography tag="p" type="s-body" color="tertiary" align="center" className={styles.empty}>
            {t('clan_budget.empty_description')}
          </Typography>
        )}
        {onCreate && (
          <TextButton className={styles.create} startIcon={<IconPlus />} onClick={onCreate}>
            {t('clan_budget.create_budget')}
          </TextButton>
        )}
      </div>
    </Card>
  )
}
