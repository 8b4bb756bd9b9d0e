/*
 * Heads a currency column with the icon, a shortened name and an info hint.
 */
import { Avatar } from '@/components/Avatar/Avatar'
import { IconInfo } from '@/components/icons/IconInfo'
import { Typography } from '@/components/Typography/Typography'
import { abbreviateCurrencyName } from './abbreviateCurrencyName'
import styles from './headers.module.css'
import { InfoHint } from './InfoHint'

export function CurrencyHeader({ iconSrc, name, hint }: { iconSrc: string; name: string; hint: string }) {
  const shortName = abbreviateCurrencyName(name)
  // "Blood Coin" is shown as "BCs", so the full name moves to the title and in front of the hint.
  // A single-word name comes back unchanged and needs neither.
  const isShortened = shortName !== name
  return (
    <div className={styles.currency}>
      <Avatar src={iconSrc} size="sm" shape="square" aria-hidden />
      <span className={styles.currencyName} title={isShortened ? name : undefined}>
        <Typography type="xs-strong" uppercase truncate>
          {shortName}
        </Typography>
        <InfoHint icon={<IconInfo />} hint={isShortened ? `${name}: ${hint}` : hint} />
      </span>
    </div>
  )
}
