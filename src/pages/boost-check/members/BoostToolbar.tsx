/*
 * Renders the controls above the member table: a party picker, a scope switch and three summary
 * figures. It keeps no state of its own: the picker and the tabs write through `view`, and the
 * figures are derived from `check` on each render. The count of complete members is judged by
 * `view.scope`, so it matches the percentages in the table when both receive the same scope.
 */
import { useTranslation } from 'react-i18next'
import type { BoostCheckScope, PartyBoostCheck } from '@/api/records/boostCheck'
import { Card } from '@/components/Card/Card'
import { Label } from '@/components/Label/Label'
import { SelectField } from '@/components/SelectField/SelectField'
import { Tabs } from '@/components/Tabs/Tabs'
import { Typography } from '@/components/Typography/Typography'
import styles from './BoostToolbar.module.css'
import { countComplete } from './scores'
import type { BoostView } from './useBoostView'

/**
 * The picker appears only when there are parties to offer. SelectField works with string values
 * while party ids are numbers, hence `toString()` on the way in and `Number(id)` on the way out.
 * An empty selection is ignored, so clearing the field can't turn into a party id of 0 or NaN.
 */
export function BoostToolbar({ view, check }: { view: BoostView; check: PartyBoostCheck | undefined }) {
  const { t } = useTranslation()
  // Until a check arrives the list is empty, so the figures read 0%, 0 and 0 instead of vanishing.
  const rows = check?.members ?? []

  return (
    <Card padding="m" className={styles.toolbar}>
      {view.partyOptions.length > 0 && (
        <SelectField
          label={t('boost_check.select_party')}
          placeholder={t('boost_check.select_party')}
          options={view.partyOptions}
          value={view.partyId?.toString()}
          onChange={(id) => id && view.chooseParty(Number(id))}
          disabled={view.isLocked}
          showAvatar
          avatarShape="square"
          className={styles.party}
        />
      )}
      <div className={styles.scope}>
        <Label size="m">{t('boost_check.scope_label')}</Label>
        <Tabs<BoostCheckScope>
          variant="pill"
          aria-label={t('boost_check.scope_label')}
          value={view.scope}
          onChange={view.changeScope}
          items={[
            { value: 'clan', label: t('boost_check.scope.clan') },
            { value: 'party', label: t('boost_check.scope.party'), disabled: !view.canViewParty },
          ]}
        />
      </div>
      <div role="group" aria-label={t('boost_check.stats')} className={styles.stats}>
        <StatItem label={t('boost_check.party_score')} value={`${check?.boostScore ?? 0}%`} />
        <StatItem label={t('boost_check.total_members')} value={rows.length} />
        <StatItem label={t('boost_check.complete_members')} value={countComplete(rows, view.scope)} variant="success" />
      </div>
    </Card>
  )
}

/**
 * The variant colours the figure alone; the label keeps its tertiary colour.
 */
interface StatItemProps {
  label: string
  value: string | number
  variant?: 'accent' | 'success'
}

function StatItem({ label, value, variant = 'accent' }: StatItemProps) {
  return (
    <div className={styles.stat}>
      <Typography type="xl-strong" color={variant}>
        {value}
      </Typography>
      <Typography type="xs-body" color="tertiary">
        {label}
      </Typography>
    </div>
  )
}
