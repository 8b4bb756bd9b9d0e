/*
 * Shows the figures of the linked devices as tiles above a table of them, with a clan filter when
 * several clans are present. One polled query feeds everything: its devices are narrowed by the
 * filter, and the tiles and the table both work from that narrowed list. They also share the time
 * of the answer, so the online tile and the online rows agree.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { IconCalendar } from '@/components/icons/IconCalendar'
import { IconClock } from '@/components/icons/IconClock'
import { IconPlay } from '@/components/icons/IconPlay'
import { IconUsers } from '@/components/icons/IconUsers'
import { IconVandrel } from '@/components/icons/IconVandrel'
import { IconTile } from '@/components/IconTile/IconTile'
import { SelectField } from '@/components/SelectField/SelectField'
import { toneClass } from '@/components/styles/tone'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { overlayDevicesQuery } from '../queries'
import { clanOptions, deviceFigures } from './deviceFigures'
import styles from './devices.module.css'
import { DevicesTable } from './DevicesTable'

/**
 * Each key is both a field of the computed figures and the end of a translation key. The const
 * assertion keeps the keys as literals, so a key without a figure fails the type check.
 */
const TILES = [
  { key: 'devices', icon: <IconVandrel />, tone: styles.purple },
  { key: 'players', icon: <IconUsers />, tone: toneClass('info') },
  { key: 'online', icon: <IconPlay />, tone: toneClass('success') },
  { key: 'day', icon: <IconClock />, tone: toneClass('warning') },
  { key: 'week', icon: <IconCalendar />, tone: toneClass('accent') },
] as const

/** The linked companion devices of one tenant, or of all without a slug. */
export function OverlayDevices({ slug }: { slug?: string }) {
  const { t } = useTranslation()
  // Presence is judged as of the answer, so that an old answer doesn't turn everybody offline.
  const { data: devices = [], dataUpdatedAt: now, isLoading } = useQuery(overlayDevicesQuery(slug))
  // The raw choice, which may name a clan that has since left the list. It stays stored, so the
  // filter applies again if that clan returns.
  const [chosenSlug, setChosenSlug] = useState<string>()
  // Taken from all devices and not from the filtered ones, otherwise choosing one clan would
  // remove the others from the select.
  const clans = clanOptions(devices)
  // With a slug given, or with fewer than two clans, there is nothing to choose between.
  const canFilter = !slug && clans.length > 1
  // A choice that the select no longer shows could not be cleared.
  const filter = canFilter ? clans.find(({ value }) => value === chosenSlug)?.value : undefined
  // Without a filter each device passes.
  const shown = devices.filter(({ clan }) => !filter || clan.slug === filter)
  const figures = deviceFigures(shown, now)

  return (
    <>
      <div className={styles.toolbar}>
        <ul className={styles.tiles}>
          {TILES.map(({ key, icon, tone }) => (
            <li key={key} className={cx(styles.tile, tone)}>
              <IconTile icon={icon} />
              <div className={styles.stack}>
                <Typography type="l-strong">{figures[key]}</Typography>
                <Typography type="xs-body" color="tertiary" truncate>
                  {t(`admin.overlay.stats.${key}`)}
                </Typography>
              </div>
            </li>
          ))}
        </ul>
        {canFilter && (
          <SelectField
            size="s"
            searchable
            clearable
            label={t('admin.overlay.columns.clan')}
            placeholder={t('admin.overlay.all_clans')}
            options={clans}
            value={filter}
            onChange={setChosenSlug}
            className={styles.filter}
          />
        )}
      </div>
      <DevicesTable devices={shown} now={now} withClan={!slug} isLoading={isLoading} />
    </>
  )
}
