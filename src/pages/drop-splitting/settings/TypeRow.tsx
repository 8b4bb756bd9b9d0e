/*
 * Renders one party type as a list item: its label, its coefficient with an explanatory tooltip,
 * and the controls behind that coefficient. The row keeps no state of its own; it shows the entry
 * it is given and reports an edit upwards as a patch of the changed fields. The type's metric is
 * looked at first and picks between a dash, a percentage field, and a reference with a top count.
 * The stored mode matters only for a type that has a metric other than support.
 */
import { DROP_SPLIT_LIMITS, PartyRoleMetric, SplitTypeMode, topCountForRole, TopReference } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import { useTranslation } from 'react-i18next'
import type { DropSplitSettings, SplitPreviewType, TypeSplitSettings } from '@/api/records/dropSplit'
import { NumberField } from '@/components/NumberField/NumberField'
import { SelectField } from '@/components/SelectField/SelectField'
import { Switch } from '@/components/Switch/Switch'
import { Tooltip } from '@/components/Tooltip/Tooltip'
import { Typography } from '@/components/Typography/Typography'
import { formatCompact } from '@/utils/numbers'
import { TypeLabel } from '../explanation/TypeLabel'
import { countedMetrics, formatTimes } from '../method'
import styles from './settings.module.css'
import { unlessEmptied } from './SettingsCard'

interface TypeRowProps {
  type: SplitPreviewType
  entry: TypeSplitSettings
  settings: DropSplitSettings
  onChange: (change: Partial<TypeSplitSettings>) => void
}

/**
 * The caller passes byDamage as false for support rows as well as manual ones, so both get the
 * manual-value text. The metric check has to come first: a type without a role also arrives with
 * byDamage false and would otherwise lose its own message.
 */
function describeCoefficient(type: SplitPreviewType, byDamage: boolean, t: TFunction): string {
  const value = (type.manualCoefficient ?? 1).toFixed(2)
  if (type.metric === null) return t('drop_split_beta.no_role', { value })
  if (!byDamage) return t('drop_split_beta.manual_value', { value })

  // A party that appears in two parts is listed once for each, with that part's metric after its
  // damage.
  const parties = type.parts.flatMap(({ metric, topParties }) =>
    topParties.map(({ title, damage }) => `${title} ${formatCompact(damage)} ${t(`party_roles.metrics.${metric}`)}`),
  )
  return parties.length > 0 ? `${t('drop_split_beta.counted')}: ${parties.join(', ')}` : t('drop_split_beta.no_damage')
}

/** "3", or "3/2" for a type measured by both metrics when the clan's two numbers differ. */
function clanTopCounts(settings: DropSplitSettings, role: PartyRoleMetric): string {
  // The Set keeps first-seen order, so the numbers follow the order of countedMetrics.
  return [...new Set(countedMetrics(role).map((metric) => topCountForRole(settings, metric)))].join('/')
}

export function TypeRow({ type, entry, settings, onChange }: TypeRowProps) {
  const { t } = useTranslation()
  const { metric, title } = type
  const isSupport = metric === PartyRoleMetric.SUPPORT
  // A type without a metric is manual whatever its entry says, and a support type is not, even if
  // its entry still stores MANUAL.
  const isManual = metric === null || (!isSupport && entry.mode === SplitTypeMode.MANUAL)

  function renderControls() {
    // Past this return metric cannot be null, which clanTopCounts needs further down.
    if (isManual) {
      return (
        <Typography color="tertiary" className={styles.grow}>
          —
        </Typography>
      )
    }
    // Emptying the percentage changes nothing. A new number also writes mode DAMAGE, which
    // replaces a MANUAL left in the entry.
    if (isSupport) {
      return (
        <>
          <Typography type="s-body" color="secondary" className={styles.grow}>
            {t('drop_split_beta.support_percent_label')}
          </Typography>
          <NumberField
            {...DROP_SPLIT_LIMITS.supportPercent}
            step={5}
            suffix="%"
            size="s"
            className={styles.number}
            aria-label={t('drop_split_beta.support_percent_for', { type: title })}
            value={entry.supportPercent}
            onChange={unlessEmptied((supportPercent) => onChange({ supportPercent, mode: SplitTypeMode.DAMAGE }))}
          />
        </>
      )
    }
    // Unlike the percentage, an emptied top count is a setting in itself: it is reported as null,
    // and the placeholder shows the clan's number instead. A cleared reference is ignored.
    return (
      <>
        <SelectField
          size="s"
          showAvatar={false}
          className={styles.yardstick}
          aria-label={t('drop_split_beta.reference_for', { type: title })}
          options={Object.values(TopReference).map((value) => ({
            value,
            label: t(`drop_split_beta.reference_${value}`),
          }))}
          value={entry.reference ?? TopReference.CLAN_TOP}
          onChange={(reference) => reference && onChange({ reference })}
        />
        <NumberField
          {...DROP_SPLIT_LIMITS.topCount}
          size="s"
          className={styles.topCount}
          aria-label={t('drop_split_beta.type_top_for', { type: title })}
          placeholder={clanTopCounts(settings, metric)}
          value={entry.topCount}
          onChange={(topCount) => onChange({ topCount: topCount ?? null })}
        />
      </>
    )
  }

  // The switch patches the mode alone, so the reference and top count stay in the entry and
  // reappear when manual is turned off.
  return (
    <li aria-label={title} className={styles.item}>
      <div className={styles.typeHead}>
        <TypeLabel type={type} />
        <Tooltip content={describeCoefficient(type, !isManual && !isSupport, t)}>
          <Typography type="m-strong" color="warning" noWrap>
            {formatTimes(type.coefficient)}
          </Typography>
        </Tooltip>
      </div>
      <div className={styles.typeControls}>
        {renderControls()}
        {!isSupport && (
          <Switch
            size="s"
            label={t('drop_split_beta.manual')}
            checked={isManual}
            disabled={metric === null}
            onChange={(isOn) => onChange({ mode: isOn ? SplitTypeMode.MANUAL : SplitTypeMode.DAMAGE })}
          />
        )}
      </div>
    </li>
  )
}
