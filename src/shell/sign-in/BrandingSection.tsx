/*
 * Draws the introductory side of the sign-in page: the logo, a tagline and a list of features. The
 * list comes from a constant table, and the key of a row serves both as the React key and as a
 * part of the two translation keys for its texts.
 */
import type { ReactElement } from 'react'
import { useTranslation } from 'react-i18next'
import { IconBookCover } from '@/components/icons/IconBookCover'
import { IconCalendar } from '@/components/icons/IconCalendar'
import { IconChartBars } from '@/components/icons/IconChartBars'
import { IconSwapBag } from '@/components/icons/IconSwapBag'
import { IconTelegram } from '@/components/icons/IconTelegram'
import { IconUsers } from '@/components/icons/IconUsers'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Typography } from '@/components/Typography/Typography'
import { LOGO_URL } from '@/utils/assets'
import styles from './BrandingSection.module.css'

/**
 * A new row needs a title and a description under `sign_in.features.<key>` in the translations,
 * and renaming a key means moving both. `as const` keeps the keys as literal types instead of
 * `string`, so the message keys built from them can be type-checked.
 */
const FEATURES = [
  { key: 'members', icon: <IconUsers /> },
  { key: 'events', icon: <IconCalendar /> },
  { key: 'drops', icon: <IconSwapBag /> },
  { key: 'statistics', icon: <IconChartBars /> },
  // Despite its key, this line speaks of the Telegram bot.
  { key: 'discord', icon: <IconTelegram /> },
  { key: 'guides', icon: <IconBookCover /> },
] as const

export function BrandingSection() {
  const { t } = useTranslation()

  return (
    <div className={styles.section}>
      <div className={styles.logo}>
        <img src={LOGO_URL} alt={t('sign_in.logo_alt')} width={72} height={72} />
        <span>{t('sign_in.logo_text')}</span>
      </div>
      <Typography tag="p" type="l-body" color="secondary" align="center" className={styles.tagline}>
        {t('sign_in.tagline')}
      </Typography>
      <ul className={styles.features}>
        {FEATURES.map(({ key, icon }) => (
          <FeatureItem
            key={key}
            icon={icon}
            title={t(`sign_in.features.${key}.title`)}
            description={t(`sign_in.features.${key}.description`)}
          />
        ))}
      </ul>
    </div>
  )
}

/**
 * The icon is hidden from screen readers, which get the title and the description alone, so an
 * icon should not say anything that the two texts leave out.
 */
function FeatureItem({ icon, title, description }: { icon: ReactElement; title: string; description: string }) {
  return (
    <li className={styles.feature}>
      <span className={styles.icon} aria-hidden>
        <IconWrapper icon={icon} />
      </span>
      <div className={styles.texts}>
        <Typography type="s-strong">{title}</Typography>
        <Typography type="xs-body" color="tertiary">
          {description}
        </Typography>
      </div>
    </li>
  )
}
