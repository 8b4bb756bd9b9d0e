/*
 * Lays out editable combat figures as a table, one row for each member. The container draws the
 * column heads and takes the rows as children; a row holds no figures itself but reports each edit
 * to its caller. The heads follow FIGURES while a row lists its cells in a fixed order, so the two
 * orders must agree.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import type { CombatFigures } from '@/api/records/activity'
import { NumberField } from '@/components/NumberField/NumberField'
import { useIsMobileLayout } from '@/hooks/useIsMobileLayout'
import { cx } from '@/utils/cx'
import { DamageField } from './DamageField'
import styles from './FigureRows.module.css'
import { FIGURE_LABELS, FIGURES } from './figures'

/** The table of per-member figures that the report form and the extraction review share. */
export function FigureRows({ withActions, children }: { withActions?: boolean; children: ReactNode }) {
  // The heads are hidden from assistive technology because each field in a row carries a name of
  // its own.
  const { t } = useTranslation()
  return (
    <div className={cx(styles.rows, withActions && styles.withActions)}>
      <div className={styles.head} aria-hidden>
        <span>{t('party_detail.member_stats.member')}</span>
        {FIGURES.map((figure) => (
          <span key={figure}>{t(FIGURE_LABELS[figure])}</span>
        ))}
      </div>
      {children}
    </div>
  )
}

interface FigureRowProps {
  /** Tells this row's fields from those of the others for assistive technology. */
  name: string
  figures: CombatFigures
  /**
   * Gets only the figure that changed, such as { kills: 3 }, so the caller has to merge it into
   * the rest.
   */
  onChange: (figures: Partial<CombatFigures>) => void
  /**
   * The caller must put the given naming on its control, or the member field has no name.
   */
  renderMember: (naming: { label?: string; 'aria-label'?: string }) => ReactNode
  action?: ReactNode
  className?: string
}

export function FigureRow({ name, figures, onChange, renderMember, action, className }: FigureRowProps) {
  const { t } = useTranslation()
  const isMobile = useIsMobileLayout()
  // The narrow layout shows a visible label on each field. The wide one relies on the heads and
  // gives an aria-label with the row's name in front, as in "Mira: Kills".
  const naming = (label: string) => (isMobile ? { label } : { 'aria-label': `${name}: ${label}` })

  // A cleared number field reports no value, which is stored as 0.
  return (
    <div role="group" aria-label={name} className={cx(styles.row, className)}>
      <div className={styles.member}>{renderMember(naming(t('party_detail.member_stats.member')))}</div>
      {(['kills', 'deaths'] as const).map((figure) => (
        <NumberField
          key={figure}
          {...naming(t(FIGURE_LABELS[figure]))}
          size="s"
          min={0}
          hideControls
          value={figures[figure]}
          onChange={(value) => onChange({ [figure]: value ?? 0 })}
        />
      ))}
      {(['pvpDamage', 'pveDamage'] as const).map((figure) => (
        <DamageField
          key={figure}
          {...naming(t(FIGURE_LABELS[figure]))}
          value={figures[figure]}
          onChange={(value) => onChange({ [figure]: value })}
        />
      ))}
      {action && <div className={styles.action}>{action}</div>}
    </div>
  )
}
