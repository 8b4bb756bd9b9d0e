/*
 * Shows one tile per metric with the leading entry and its figure, and lets a tile be pressed to
 * choose that metric. The leaders are worked out from the entries on each render, so the component
 * keeps no state; the active metric belongs to the parent and comes back through activeKey.
 */
import { useTranslation } from 'react-i18next'
import { Typography } from '@/components/Typography/Typography'
import styles from './ChampionTiles.module.css'
import { EntityAvatar } from './EntityAvatar'
import { formatMetric, LEADERSHIP_METRICS, METRIC_LABEL_KEYS, type MetricKey } from './metrics'
import { type LeadershipEntity, rankEntries } from './ranking'

interface ChampionTilesProps {
  entries: LeadershipEntity[]
  activeKey: MetricKey
  /**
   * Receives the metric of the tile, not the entry shown on it.
   */
  onPick: (metric: MetricKey) => void
}

/** Who has the most of each metric. */
export function ChampionTiles({ entries, activeKey, onPick }: ChampionTilesProps) {
  const { t } = useTranslation()
  // A limit of 1 yields one ranked entry or none, and flatMap drops the none, so an empty list
  // gives no tiles. On a tie the entry that comes first in the list is shown.
  const champions = LEADERSHIP_METRICS.flatMap((metric) =>
    rankEntries(entries, metric.key, 1).map(({ entry }) => ({ ...metric, entry })),
  )

  return (
    <div className={styles.tiles}>
      {champions.map(({ key, Icon, entry }) => (
        <button
          key={key}
          type="button"
          aria-pressed={key === activeKey}
          className={styles.tile}
          onClick={() => onPick(key)}
        >
          <span className={styles.metric}>
            <Icon size={16} aria-hidden />
            {t(METRIC_LABEL_KEYS[key])}
          </span>
          <Typography type="2xl-strong">{formatMetric(key, entry[key])}</Typography>
          <span className={styles.champion}>
            <EntityAvatar entity={entry} size="xs" />
            <span className={styles.names}>
              <Typography type="s-strong" truncate>
                {entry.name}
              </Typography>
              {entry.sublabel && (
                <Typography type="xs-body" color="tertiary" truncate>
                  {entry.sublabel}
                </Typography>
              )}
            </span>
          </span>
        </button>
      ))}
    </div>
  )
}
