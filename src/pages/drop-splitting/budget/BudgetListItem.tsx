/*
 * Draws one budget as a button with its title, percentage, progress bar, abbreviated sums and,
 * where there is one, the deadline. The whole row is the click target, and the selected one is
 * marked both by colour and by aria-current.
 */
import type { Budget } from '@/api/records/budget'
import { IconClock } from '@/components/icons/IconClock'
import { Typography } from '@/components/Typography/Typography'
import { formatDate, toDay } from '@/utils/dates'
import { formatAbbreviatedShort } from '@/utils/numbers'
import { budgetProgress } from './amounts'
import styles from './BudgetList.module.css'

export function BudgetListItem({
  budget,
  isSelected,
  onClick,
}: {
  budget: Budget
  isSelected: boolean
  onClick: () => void
}) {
  // The label shows this number as it is, while the bar's width is capped at 100. With 200
  // collected of 150 the text reads 133% and the bar is just full; a target of 0 gives 0%.
  const progress = budgetProgress(budget)
  return (
    <button type="button" className={styles.item} aria-current={isSelected} onClick={onClick}>
      <span className={styles.line}>
        <Typography type="s-strong" truncate>
          {budget.title}
        </Typography>
        <Typography type="s-strong" color={isSelected ? 'accent' : 'secondary'}>
          {progress}%
        </Typography>
      </span>
      <span className={styles.track}>
        <span className={styles.fill} style={{ width: `${Math.min(progress, 100)}%` }} />
      </span>
      <span className={styles.line}>
        <Typography type="xs-body" color="secondary">
          {formatAbbreviatedShort(budget.currentAmount)} / {formatAbbreviatedShort(budget.targetAmount)}
        </Typography>
        {budget.deadline && (
          <Typography type="xs-body" color="secondary" className={styles.deadline}>
            <IconClock size={12} aria-hidden />
            {formatDate(toDay(budget.deadline))}
          </Typography>
        )}
      </span>
    </button>
  )
}
