/*
 * Shows the clan-wide numbers of the drop split: the top counts for PvP and PvE, the weight of own
 * play, and the lowest and highest coefficient. The card holds no state: each field shows its
 * value from `settings` and passes a change holding just its own key to `onChange`, which leaves
 * the merging to the caller.
 */
import { DROP_SPLIT_LIMITS, PartyRoleMetric, topCountForRole } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { FieldRow } from '@/components/form/FieldRow'
import { IconInformationCircle } from '@/components/icons/IconInformationCircle'
import { NumberField } from '@/components/NumberField/NumberField'
import type { MessageKey } from '@/locales/i18n'
import { hasValidBounds } from '../method'
import { SettingsCard, type SettingsCardProps, unlessEmptied } from './SettingsCard'

/**
 * Both coefficient fields share this, so they accept the same range in steps of 0.05. `step` and
 * `precision` follow the spread and so win over limits of the same name.
 */
const COEFFICIENT = { ...DROP_SPLIT_LIMITS.coefficient, step: 0.05, precision: 2 }

export function ClanSettings({ settings, onChange }: SettingsCardProps) {
  const { t } = useTranslation()
  // Typed as `MessageKey`, so a misspelt translation key fails at type checking.
  const label = (text: MessageKey, hint: MessageKey) => ({
    text: t(text),
    icon: <IconInformationCircle />,
    iconTooltip: t(hint),
  })

  // The PvE field reads through `topCountForRole` but writes `pveTopCount`, so editing it leaves
  // `topCount` as it is. The two coefficients are checked as a pair, yet the error is shown at the
  // minimum, even when the maximum was the one changed. The check only marks the field: a change
  // that makes the pair invalid still goes to `onChange`.
  return (
    <SettingsCard title={t('drop_split_beta.settings_title')}>
      <FieldRow>
        <NumberField
          {...DROP_SPLIT_LIMITS.topCount}
          label={label('drop_split_beta.top_count_pvp', 'drop_split_beta.top_count_hint')}
          value={settings.topCount}
          onChange={unlessEmptied((topCount) => onChange({ topCount }))}
        />
        <NumberField
          {...DROP_SPLIT_LIMITS.topCount}
          label={label('drop_split_beta.top_count_pve', 'drop_split_beta.top_count_hint')}
          value={topCountForRole(settings, PartyRoleMetric.PVE_DAMAGE)}
          onChange={unlessEmptied((pveTopCount) => onChange({ pveTopCount }))}
        />
      </FieldRow>
      <NumberField
        {...DROP_SPLIT_LIMITS.ownPlayWeight}
        step={10}
        suffix="%"
        label={label('drop_split_beta.own_play', 'drop_split_beta.own_play_hint')}
        value={settings.ownPlayWeight}
        onChange={unlessEmptied((ownPlayWeight) => onChange({ ownPlayWeight }))}
      />
      <FieldRow>
        <NumberField
          {...COEFFICIENT}
          label={label('drop_split_beta.min', 'drop_split_beta.min_hint')}
          error={hasValidBounds(settings) ? undefined : t('drop_split_beta.bounds_error')}
          value={settings.minCoefficient}
          onChange={unlessEmptied((minCoefficient) => onChange({ minCoefficient }))}
        />
        <NumberField
          {...COEFFICIENT}
          label={label('drop_split_beta.max', 'drop_split_beta.max_hint')}
          value={settings.maxCoefficient}
          onChange={unlessEmptied((maxCoefficient) => onChange({ maxCoefficient }))}
        />
      </FieldRow>
    </SettingsCard>
  )
}
