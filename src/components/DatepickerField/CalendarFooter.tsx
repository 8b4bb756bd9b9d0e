/*
 * Draws the quick choices under the calendar: the presets if there are any, otherwise a single
 * Today button.
 */
import { useTranslation } from 'react-i18next'
import type { DatePreset } from './calendar'
import styles from './Calendar.module.css'

interface CalendarFooterProps {
  /**
   * Labels serve as React keys, so they must differ within one list.
   */
  presets?: readonly DatePreset[]
  todayDisabled: boolean
  onToday: () => void
  onClose: () => void
}

export function CalendarFooter({ presets = [], todayDisabled, onToday, onClose }: CalendarFooterProps) {
  const { t } = useTranslation()

  // Only presets call `onClose` from here; the owner's `onToday` has to close the calendar itself.
  function apply(preset: DatePreset) {
    preset.onSelect()
    onClose()
  }

  return (
    <div className={styles.footer}>
      {presets.map((preset) => (
        <button key={preset.label} type="button" className={styles.preset} onClick={() => apply(preset)}>
          {preset.label}
        </button>
      ))}
      {presets.length === 0 && (
        <button type="button" className={styles.preset} disabled={todayDisabled} onClick={onToday}>
          {t('common.datepicker.today')}
        </button>
      )}
    </div>
  )
}
