/*
 * Wraps a party's points in a button that opens the calculation behind them. PartyCalc finds the
 * party in the preview and its row in the report by the same id and hands both to Calculation.
 * That one shows who the party is and its damage, then asks damageStep, pointsStep and goldStep
 * for their results, which StepCard draws in that order. The step functions supply the figures and
 * texts of the cards; the components here lay them out.
 */
import { PartyRoleMetric } from '@tarnwick/common'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import type { DropSplitReportRow, SplitExplanation, SplitPreviewParty } from '@/api/records/dropSplit'
import { ClassAvatar } from '@/components/Avatar/ClassAvatar'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Popover } from '@/components/Popover/Popover'
import { Typography } from '@/components/Typography/Typography'
import { PARTY_ROLE_ICONS } from '@/pages/parties/partyRoleIcon'
import { cx } from '@/utils/cx'
import { formatCompact } from '@/utils/numbers'
import { firstLetters } from '@/utils/text'
import { COUNTED_METRICS, damageOf, METRIC_LABELS } from '../method'
import { Note } from '../shared/Note'
import { notByDamage } from './explainer'
import styles from './explanation.module.css'
import { renderFormulaBlock } from './FormulaBlock'
import { type CalcStep, damageStep, goldStep, measuredMetrics, pointsStep } from './partySteps'
import { RolePill } from './RolePill'

/**
 * The result stands next to the title, ahead of the formulas that lead to it. Notes are used as
 * keys, so they have to differ within a step.
 */
function StepCard({ title, result, formulas, notes, warning }: CalcStep) {
  return (
    <section aria-label={title} className={styles.card}>
      <div className={styles.spread}>
        <Typography type="s-strong" tag="h3">
          {title}
        </Typography>
        <span className={styles.result}>{result}</span>
      </div>
      {formulas.map(renderFormulaBlock)}
      {notes.map((note) => (
        <Note key={note}>{note}</Note>
      ))}
      {warning && (
        <Typography type="xs-midi" color="warning" tag="p">
          {warning}
        </Typography>
      )}
    </section>
  )
}

/**
 * With party and row taken off, the remaining props are a SplitExplanation again, which is what
 * the step functions take. The damage step works from the preview's party, the points and gold
 * steps from the report's row.
 */
function Calculation({
  party,
  row,
  ...explanation
}: SplitExplanation & { party: SplitPreviewParty; row: DropSplitReportRow }) {
  const { t } = useTranslation()
  const type = explanation.preview.types.find(({ partyTypeId }) => partyTypeId === party.partyTypeId)
  // Decides which damage tiles are highlighted. A type that notByDamage picks out highlights none;
  // when no type was found, measuredMetrics gets undefined and settles it.
  const activeMetrics = type && notByDamage(type) ? [] : measuredMetrics(type)
  // This step can come back empty, so it is worked out ahead and its card is left out in that
  // case.
  const gold = goldStep(explanation, row, t)

  // The pill keeps two cases apart: a type whose metric is null is passed on as null, while a
  // party without a type is shown under PvP damage. A plain `??` would merge them. The tiles
  // follow the PVP_PVE_DAMAGE list whatever the type, so a metric that isn't active still shows
  // its figure, only without the highlight.
  return (
    <div className={styles.content}>
      <div className={styles.head}>
        <div className={styles.identity}>
          <ClassAvatar icon={type?.icon} text={firstLetters(party.title)} size="m" />
          <div className={styles.names}>
            <Typography type="m-strong" truncate className={styles.partyTitle}>
              {party.title}
            </Typography>
            {type && (
              <Typography type="xs-body" color="secondary" truncate>
                {type.title}
              </Typography>
            )}
            <RolePill metric={type ? type.metric : PartyRoleMetric.PVP_DAMAGE} />
          </div>
        </div>
        <div className={styles.line}>
          {COUNTED_METRICS.PVP_PVE_DAMAGE.map((metric) => (
            <div key={metric} className={cx(styles.tile, activeMetrics.includes(metric) && styles.active)}>
              <IconWrapper icon={PARTY_ROLE_ICONS[metric]} aria-hidden />
              <strong>{formatCompact(damageOf(party, metric))}</strong>
              {METRIC_LABELS[metric]}
            </div>
          ))}
        </div>
      </div>
      <StepCard {...damageStep(explanation, party, t)} />
      <StepCard {...pointsStep(explanation, row, t)} />
      {gold && <StepCard {...gold} />}
    </div>
  )
}

/** A party's final points, which open the calculation behind them. */
export function PartyCalc({
  partyId,
  children,
  ...explanation
}: SplitExplanation & { partyId: number; children: ReactNode }) {
  const { t } = useTranslation()
  const party = explanation.preview.parties.find((each) => each.partyId === partyId)
  const row = explanation.preview.report.data.find(({ id }) => id === partyId)
  // A party missing from either list has no full calculation, so its points are shown bare, with
  // nothing to click.
  if (!party || !row) return children

  // The aria-label replaces the figure as the button's accessible name, so it tells whose
  // calculation opens. type="button" keeps a click from submitting a form around it.
  return (
    <Popover
      title={t('drop_split_beta.how_title')}
      placement="bottom"
      className={styles.popover}
      content={<Calculation {...explanation} party={party} row={row} />}
    >
      <button
        type="button"
        className={styles.trigger}
        aria-label={t('drop_split_beta.calc_title', { party: party.title })}
      >
        {children}
      </button>
    </Popover>
  )
}
