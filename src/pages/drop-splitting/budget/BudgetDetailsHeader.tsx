/*
 * Renders the top card of one budget: title, deadline, description, the sum collected against the
 * target and the amount per party. It keeps no state of its own; the record arrives as a prop and
 * a click on the edit button goes out through onEdit. The deadline passes through toDay before
 * both the urgency check and the formatting, so colour and text are worked out from the same day.
 */
import { useTranslation } from 'react-i18next'
import type { Budget } from '@/api/records/budget'
import { Card } from '@/components/Card/Card'
import { ActionButton } from '@/components/IconButton/ActionButton'
import { IconEdit } from '@/components/icons/IconEdit'
import { IconUsers } from '@/components/icons/IconUsers'
import { Typography } from '@/components/Typography/Typography'
import { useCurrency } from '@/hooks/useCurrency'
import { deadlineUrgency, formatDate, toDay } from '@/utils/dates'
import { formatBudgetAmount } from './amounts'
import styles from './BudgetDetails.module.css'

/**
 * Keyed by what deadlineUrgency returns, so a new urgency level needs an entry here. The const
 * assertion keeps the values as literal types, which a plain string record would lose.
 */
const URGENCY_COLORS = { urgent: 'danger', warning: 'warning', normal: 'primary' } as const

export function BudgetDetailsHeader({
  budget,
  isClanLeader,
  onEdit,
}: {
  budget: Budget
  /**
   * Decides just whether the edit button is rendered; the rest of the card is the same for
   * everyone.
   */
  isClanLeader: boolean
  onEdit: () => void
}) {
  const { t } = useTranslation()
  const { ownGoldName } = useCurrency()
  // An empty deadline or description leaves its block out. An amount per party of 0 does too, but
  // through a ternary ending in null, since React would print the 0 that a && leaves behind.
  const { deadline, description, recommendedPerParty } = budget
  // Ties the budget's unit to each sum on the card: 1500 in GOLD with the gold name "Coins" reads
  // "1.5K Coins".
  const withUnit = (amount: number) => formatBudgetAmount(amount, budget.currencyUnit, ownGoldName)

  return (
    <Card padding="m" className={styles.header}>
      <div className={styles.spread}>
        <div className={styles.title}>
          <Typography tag="h2" type="l-strong">
            {budget.title}
          </Typography>
          {isClanLeader && <ActionButton label={t('common.actions.edit')} icon={<IconEdit />} onClick={onEdit} />}
        </div>
        {deadline && (
          <div className={styles.deadline}>
            <Typography type="s-body" color="secondary">
              {t('clan_budget.deadline')}
            </Typography>
            <Typography type="s-strong" color={URGENCY_COLORS[deadlineUrgency(toDay(deadline))]}>
              {formatDate(toDay(deadline))}
            </Typography>
          </div>
        )}
      </div>
      {description && (
        <Typography tag="p" type="s-body" color="secondary" className={styles.description}>
          {description}
        </Typography>
      )}
      <div className={styles.spread}>
        <Typography tag="p" type="s-body" color="secondary">
          {t('clan_budget.total_collected')}:{' '}
          <Typography type="xl-strong" color="accent" noWrap>
            {withUnit(budget.currentAmount)}
          </Typography>{' '}
          {t('clan_budget.of')}{' '}
          <Typography type="m-strong" color="primary" noWrap>
            {withUnit(budget.targetAmount)}
          </Typography>
        </Typography>
        {recommendedPerParty ? (
          <Typography tag="p" type="s-body" color="secondary" className={styles.perParty}>
            <IconUsers size={16} aria-hidden />
            {t(budget.isMandatory ? 'clan_budget.required_per_party' : 'clan_budget.recommended_per_party')}:{' '}
            {withUnit(recommendedPerParty)}
          </Typography>
        ) : null}
      </div>
    </Card>
  )
}
