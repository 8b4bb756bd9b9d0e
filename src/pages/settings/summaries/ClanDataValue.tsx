/*
 * Sums up the clan data setting: the name and logo on one line, the two currencies below. Name and
 * logo are each shown if present, and the empty text appears when both are missing. The currencies
 * are listed in either case, since they have default icons and names.
 */
import { Currency } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { ClanSetting } from '@/api/records/setting'
import { Avatar } from '@/components/Avatar/Avatar'
import { Picture } from '@/components/Picture/Picture'
import { Typography } from '@/components/Typography/Typography'
import { assetUrls } from '@/utils/assets'
import styles from './summaries.module.css'
import { EmptyText } from './TileGrid'

interface ClanDataProps {
  setting: ClanSetting<'CLAN_DATA'>
}

export function ClanDataValue({ setting }: ClanDataProps) {
  const { t } = useTranslation()
  const { clanName, clanLogo } = setting.meta
  // The logo can be set without a name, so its alternative text has a form that does not mention
  // one.
  const logoText = clanName
    ? t('settings.clan_data.logo_alt', { name: clanName })
    : t('settings.clan_data.logo_alt_default')

  return (
    <>
      <div className={styles.line}>
        {clanName && <Typography type="m-midi">{clanName}</Typography>}
        {clanLogo && <Picture src={clanLogo} alt={logoText} className={styles.logo} />}
        {!clanName && !clanLogo && <EmptyText>{t('settings.empty')}</EmptyText>}
      </div>
      <CurrencyValue setting={setting} />
    </>
  )
}

function CurrencyValue({ setting: { meta } }: ClanDataProps) {
  // Adena is fixed, while gold can be renamed and given its own icon. `||` is used so that an
  // empty string falls back as null does: a name of spaces is trimmed to '' and shown as "Gold".
  const currencies = [
    { code: Currency.ADENA, icon: assetUrls.currency.adena, name: 'Adena' },
    { code: Currency.GOLD, icon: meta.goldIcon || assetUrls.currency.gold, name: meta.goldName?.trim() || 'Gold' },
  ]
  return (
    <ul className={styles.line}>
      {currencies.map(({ code, icon, name }) => (
        <li key={code} className={styles.tile}>
          <Avatar aria-hidden size="xs" shape="square" src={icon} text={name} />
          <Typography type="m-midi">{name}</Typography>
        </li>
      ))}
    </ul>
  )
}
