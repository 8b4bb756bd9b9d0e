/*
 * Marks a discharge group in two ways, as a coloured number and as a stripe along a table cell's
 * edge. Both take their colour from `useGroupColor`, so the marks of one group match.
 */
import { useTranslation } from 'react-i18next'
import { Tooltip } from '@/components/Tooltip/Tooltip'
import { useDischargeGroupColors } from '@/hooks/useDischargeGroupColors'
import { cx } from '@/utils/cx'
import { dischargeGroupColor } from '@/utils/dischargeGroupColor'
import styles from './dischargeMarks.module.css'

/**
 * This is a hook, so components must call it unconditionally while rendering.
 */
const useGroupColor = (group: number) => dischargeGroupColor(useDischargeGroupColors().data, group)

export function DischargeNumber({ group }: { group: number }) {
  return (
    <span className={styles.number} style={{ color: useGroupColor(group) }}>
      {group}
    </span>
  )
}

interface DischargeStripeProps {
  group: number
  /** The edge of the table cell that the stripe runs along. */
  edge: 'start' | 'top'
  /**
   * The two flags tell whether the neighbouring party has the same group. For groups 1, 1, 2 the
   * first stripe joins the next, the second joins the previous and the third joins neither.
   */
  joinsPrevious: boolean
  joinsNext: boolean
}

export function DischargeStripe({ group, edge, joinsPrevious, joinsNext }: DischargeStripeProps) {
  const { t } = useTranslation()
  const backgroundColor = useGroupColor(group)
  // The tooltip wraps no content; its holder serves as the area to hover. It opens away from the
  // stripe's edge, below a top stripe and to the right of a start stripe.
  return (
    <span
      className={cx(styles.stripe, styles[edge], joinsPrevious && styles.joinsPrevious, joinsNext && styles.joinsNext)}
      style={{ backgroundColor }}
    >
      <Tooltip
        content={t('parties.discharge_group.option', { number: group })}
        position={edge === 'top' ? 'bottom' : 'right'}
        holderClassName={styles.hoverArea}
      >
        {null}
      </Tooltip>
    </span>
  )
}
