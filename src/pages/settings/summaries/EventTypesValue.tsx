/*
 * Shows the clan's active event types with their schedules.
 */
import { useTranslation } from 'react-i18next'
import type { ClanSetting } from '@/api/records/setting'
import { useClanEventTypes } from '@/hooks/useClanEventTypes'
import { formatEventSchedule } from '@/pages/events/eventSchedule'
import { PictureTile, TileGrid } from './TileGrid'

/**
 * Without a setting, or without an entry for a type, the formatter gets undefined and the tile is
 * still drawn. The logo is preferred as the picture, with the general image as fallback.
 */
export function EventTypesValue({ setting }: { setting?: ClanSetting<'EVENTS_CREATE_SCHEDULE'> }) {
  const { t } = useTranslation()
  const { types, isLoading } = useClanEventTypes()
  return (
    <TileGrid placeholders={isLoading ? 4 : 0} emptyText={t('settings.schedule.no_active')}>
      {types
        .filter(({ isActive }) => isActive)
        .map(({ id, title, logoUrl, imageUrl }) => (
          <PictureTile
            key={id}
            title={title}
            imageUrl={logoUrl || imageUrl}
            time={formatEventSchedule(setting?.meta.schedule?.[id], t)}
          />
        ))}
    </TileGrid>
  )
}
