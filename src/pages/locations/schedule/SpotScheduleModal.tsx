/*
 * Shows the timeline and the statistics of a location's spots as two tabs of one dialog. Only the
 * chosen tab is mounted, so the statistics are not requested until their tab is opened, and their
 * chosen period starts over each time.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { MapSpot } from '@/api/records/spot'
import { Modal } from '@/components/Modal/Modal'
import { Tabs } from '@/components/Tabs/Tabs'
import { Schedule } from './Schedule'
import styles from './SpotScheduleModal.module.css'
import { Stats } from './Stats'

/**
 * Each value is both the tab's state and the end of its translation key, as in
 * `locations.statsTab`.
 */
const TABS = ['scheduleTab', 'statsTab'] as const

interface SpotScheduleModalProps {
  open: boolean
  onClose: () => void
  locationId: number
  spots: MapSpot[]
  now: number
}

export function SpotScheduleModal({ open, onClose, locationId, spots, now }: SpotScheduleModalProps) {
  const { t } = useTranslation()
  const [tab, setTab] = useState<(typeof TABS)[number]>('scheduleTab')

  return (
    <Modal open={open} onClose={onClose} size="l" title={t('locations.scheduleTitle')} className={styles.modal}>
      <div className={styles.content}>
        <Tabs items={TABS.map((value) => ({ value, label: t(`locations.${value}`) }))} value={tab} onChange={setTab} />
        {tab === 'scheduleTab' ? <Schedule spots={spots} now={now} /> : <Stats locationId={locationId} spots={spots} />}
      </div>
    </Modal>
  )
}
