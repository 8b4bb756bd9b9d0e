/*
 * Writes an event's points out as a sum: people plus bonus minus penalty equals the result. The
 * terms are read from the score, while the result comes from eventPoints and isn't added up here,
 * so a change to that calculation has to be matched in the terms shown.
 */
import { effectiveHeadcount } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { ClanEventScore } from '@/api/records/dropSplit'
import { Typography, type TypographyColor } from '@/components/Typography/Typography'
import { eventPoints } from '../report/figures'
import styles from './eventDetails.module.css'

/**
 * A null or missing value shows as 0, so the sum keeps all its terms. Strings are accepted for the
 * people term, which can be a product.
 */
function Term({ label, value, color }: { label: string; value?: number | string | null; color?: TypographyColor }) {
  return (
    <span className={styles.term}>
      <Typography type="xs-body" color="tertiary">
        {label}
      </Typography>
      <Typography type="l-strong" color={color}>
        {value ?? 0}
      </Typography>
    </span>
  )
}

export function EventPoints({ score }: { score: ClanEventScore }) {
  const { t } = useTranslation()
  const title = t('drop_splitting.event_details.points')
  const { borrowedMembersCount, lentMembersCount } = score
  // Without points from the server, each person counts once in the sum.
  const pointsPerPerson = score.points == null ? 1 : (score.pointsPerPerson ?? 1)
  // Borrowed and lent members go into this headcount, so it can differ from the plain
  // score.people. A headcount of 10 at 3 points each reads 10 × 3, with non-breaking spaces to
  // keep the product on one line; at 1 point it reads just 10.
  const people = effectiveHeadcount({ people: score.people, borrowedMembersCount, lentMembersCount })
  return (
    <section aria-label={title} className={styles.section}>
      <Typography type="m-strong" tag="h3">
        {title}
      </Typography>
      <div className={styles.formula}>
        <Term
          label={t('drop_splitting.event_details.people')}
          value={pointsPerPerson === 1 ? people : `${people}\u00a0×\u00a0${pointsPerPerson}`}
        />
        <span>+</span>
        <Term label={t('drop_splitting.event_details.bonus')} value={score.bonus} color="success" />
        <span>−</span>
        <Term label={t('drop_splitting.event_details.penalty')} value={score.penalty} color="danger" />
        <span>=</span>
        <Typography type="xl-strong" color="accent" className={styles.result}>
          {eventPoints(score)}
        </Typography>
      </div>
    </section>
  )
}
