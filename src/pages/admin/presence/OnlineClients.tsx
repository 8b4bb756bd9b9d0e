/*
 * Draws the kinds of client people are connected with, either as bare icons for one person or as
 * counts for a group. Both forms share the icons and the translated names, keyed by client type.
 */
import { ClientType } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { IconDesktop } from '@/components/icons/IconDesktop'
import { IconGlobe } from '@/components/icons/IconGlobe'
import { cx } from '@/utils/cx'
import styles from './presence.module.css'

const CLIENT_ICONS = {
  [ClientType.DESKTOP]: <IconDesktop size={14} aria-hidden />,
  [ClientType.WEB]: <IconGlobe size={14} aria-hidden />,
}

/** Where somebody is connected from. */
export function OnlineClients({ kinds, className }: { kinds: readonly ClientType[]; className?: string }) {
  const { t } = useTranslation()
  // Kinds without an icon are dropped, and if none remains nothing is drawn, not even an empty
  // wrapper.
  const known = kinds.filter((kind) => kind === ClientType.DESKTOP || kind === ClientType.WEB)
  if (known.length === 0) return null
  // The index is the key, so a kind that occurs twice causes no clash.
  return (
    <span className={cx(styles.clients, className)}>
      {known.map((kind, index) => (
        <span
          key={index}
          role="img"
          title={t(`online.${kind}`)}
          aria-label={t(`online.${kind}`)}
          className={styles.client}
        >
          {CLIENT_ICONS[kind]}
        </span>
      ))}
    </span>
  )
}

/**
 * The rest object holds just the two counts and is read by client type. The order is fixed with
 * desktop first, and a 0 is shown too.
 */
export function OnlineClientCounts({ className, ...counts }: { desktop: number; web: number; className?: string }) {
  const { t } = useTranslation()
  return (
    <span className={cx(styles.counts, className)}>
      {[ClientType.DESKTOP, ClientType.WEB].map((kind) => (
        <span key={kind} title={t(`online.${kind}`)} className={styles.client}>
          {CLIENT_ICONS[kind]}
          <span>
            <b>{counts[kind]}</b> {t(`online.${kind}_count`)}
          </span>
        </span>
      ))}
    </span>
  )
}
