/*
 * Lays out the release history as a page: a heading with two totals, then one list item per
 * release. Totals and list both come from the releaseHistory constant, so there is nothing to load
 * and no state to keep. The entry at index 0 is marked as the latest, which relies on the history
 * being ordered newest first.
 */
import { useTranslation } from 'react-i18next'
import { IconHistory } from '@/components/icons/IconHistory'
import { IconLayers } from '@/components/icons/IconLayers'
import { IconLightbulb } from '@/components/icons/IconLightbulb'
import { Page } from '@/components/Page/Page'
import { Status } from '@/components/Status/Status'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { countChanges, formatReleaseDate, type ReleaseEntry, releaseHistory } from '../releases/release-history'
import { ReleaseChanges } from '../releases/ReleaseChanges'
import styles from './Changelog.module.css'

/**
 * Worked out once, when the module loads, since the history does not change while the app runs.
 * The const assertion keeps each wordKey a literal type instead of a plain string.
 */
const FIGURES = [
  { Icon: IconLayers, count: releaseHistory.length, wordKey: 'changelog_page.releases' },
  { Icon: IconHistory, count: countChanges(releaseHistory), wordKey: 'changelog_page.changes' },
] as const

/**
 * The version is the React key of a list item, so no two entries of the history may share one.
 */
export function Changelog() {
  const { t } = useTranslation()
  return (
    <Page>
      <div className={styles.hero}>
        <div className={styles.title}>
          <IconLightbulb size={32} aria-hidden />
          <Typography tag="h1" type="3xl-strong">
            {t('changelog_page.title')}
          </Typography>
        </div>
        <Typography tag="p" color="secondary">
          {t('changelog_page.description')}
        </Typography>
        <div className={styles.figures}>
          {FIGURES.map(({ Icon, count, wordKey }) => (
            <p key={wordKey} className={styles.figure}>
              <Icon size={16} aria-hidden />
              <Typography type="s-strong">{count}</Typography>{' '}
              <Typography type="s-body" color="secondary">
                {t(wordKey)}
              </Typography>
            </p>
          ))}
        </div>
      </div>
      {/* The page has no control, so this is the keyboard's way into it for scrolling. */}
      <ol tabIndex={0} aria-label={t('changelog_page.title')}>
        {releaseHistory.map((entry, index) => (
          <ReleaseItem key={entry.version} entry={entry} isLatest={index === 0} />
        ))}
      </ol>
    </Page>
  )
}

/**
 * An entry does not know its own position, so the list tells it. Of three releases, index 0 gets
 * the accent colour and the pill, and indexes 1 and 2 get neither.
 */
function ReleaseItem({ entry, isLatest }: { entry: ReleaseEntry; isLatest: boolean }) {
  // The date is formatted for the language chosen in the app, and the hook renders the item again
  // when that language changes.
  const { t, i18n } = useTranslation()
  return (
    <li className={cx(styles.release, isLatest && styles.latest)}>
      <div className={styles.releaseHeader}>
        <Typography tag="h2" type="l-strong" color={isLatest ? 'accent' : 'primary'}>
          v{entry.version}
        </Typography>
        <Typography type="xs-body" color="tertiary">
          {formatReleaseDate(entry.date, i18n.language)}
        </Typography>
        {isLatest && (
          <Status pill color="accent" variant="outline" live={false}>
            {t('changelog_page.latest')}
          </Status>
        )}
      </div>
      <div className={styles.body}>
        <ReleaseChanges changes={entry.changes} columns />
      </div>
    </li>
  )
}
