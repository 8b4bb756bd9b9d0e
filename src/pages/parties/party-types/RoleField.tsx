/*
 * Lets the user pick the role metric of a party type. One translated list of options feeds both
 * the select and the tooltip beside its label, so the explanations keep the order, names and icons
 * of the choices.
 */
import { useTranslation } from 'react-i18next'
import { BoundSelectField } from '@/components/form/BoundSelectField'
import { IconInfo } from '@/components/icons/IconInfo'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { PARTY_ROLE_ICONS, type PartyRoleKey } from '../partyRoleIcon'
import styles from './fields.module.css'
import type { PartyTypeFormValues } from './formValues'

/**
 * The type checks each entry but not that the list is complete, so a new role key must be added by
 * hand. 'NONE' is an ordinary choice here and becomes null in `toPartyTypeInput`.
 */
const CHOICES: PartyRoleKey[] = ['NONE', 'PVP_DAMAGE', 'PVE_DAMAGE', 'PVP_PVE_DAMAGE', 'SUPPORT']

export function RoleField() {
  const { t } = useTranslation()
  const options = CHOICES.map((value) => ({
    value,
    label: t(`party_roles.metrics.${value}`),
    startIcon: PARTY_ROLE_ICONS[value],
  }))

  const tips = (
    <div className={styles.tips}>
      <p>{t('party_setup.role_tip.intro')}</p>
      {options.map(({ value, label, startIcon }) => (
        <p key={value} className={styles.tip}>
          <IconWrapper icon={startIcon} aria-hidden />
          <span>
            <strong>{label}</strong> — {t(`party_setup.role_tip.${value}`)}
          </span>
        </p>
      ))}
      <p>{t('party_setup.role_tip.note')}</p>
    </div>
  )

  return (
    <BoundSelectField<PartyTypeFormValues>
      name="roleMetric"
      label={{ text: t('party_setup.fields.role_metric'), icon: <IconInfo />, iconTooltip: tips }}
      showAvatar={false}
      options={options}
    />
  )
}
