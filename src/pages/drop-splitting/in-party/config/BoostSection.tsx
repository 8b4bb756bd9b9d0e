/*
 * Renders the boost score part of the split settings: the scope of the calculation and the members
 * whose boost score is ignored. Both fields are bound by name to the surrounding `ConfigValues`
 * form, so the section holds no values and has no save of its own. The choice of members comes
 * from the query for the user's own party.
 */
import { useQuery } from '@tanstack/react-query'
import { BoostCalculationScope } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { BoundSelectField } from '@/components/form/BoundSelectField'
import { IconMightyForce } from '@/components/icons/IconMightyForce'
import { memberToOption } from '@/utils/options'
import { ownPartyQuery } from '../queries'
import type { ConfigValues } from './configForm'
import { Section } from './layout'

export function BoostSection({ disabled }: { disabled: boolean }) {
  const { t } = useTranslation()
  // Falls back to an empty list while the query has no data, so the section renders at once and
  // the options appear when the members arrive.
  const members = useQuery(ownPartyQuery).data?.members ?? []

  return (
    <Section title={t('drop_split_config.boost_score_settings')} icon={<IconMightyForce />}>
      <BoundSelectField<ConfigValues>
        name="boostCalculationScope"
        label={t('drop_split_config.boost_calculation_scope')}
        helperText={t('drop_split_config.boost_calculation_scope_hint')}
        disabled={disabled}
        options={[
          { value: BoostCalculationScope.CLAN, label: t('drop_split_config.boost_scope_clan') },
          { value: BoostCalculationScope.PARTY, label: t('drop_split_config.boost_scope_party') },
        ]}
      />
      <BoundSelectField<ConfigValues>
        name="ignoreBoostScoreFor"
        multiple
        searchable
        showAvatar
        avatarShape="square"
        label={t('drop_split_config.ignore_boost_score_for')}
        placeholder={t('drop_split_config.select_members')}
        helperText={t('drop_split_config.ignore_boost_hint')}
        disabled={disabled}
        options={members.map((member) =>
          memberToOption({
            ...member,
            id: member.userId,
            nickname: member.nickname || t('common.states.unknown_user'),
          }),
        )}
      />
    </Section>
  )
}
