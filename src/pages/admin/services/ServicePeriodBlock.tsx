/*
 * Lets an admin choose when a service ends, by date or by a chip for a common period. Both ways
 * call the same onChange, and the parent holds the value, so the picker and the chips always show
 * the same choice.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Chip } from '@/components/Chip/Chip'
import { DatepickerField } from '@/components/DatepickerField/DatepickerField'
import { IconLink } from '@/components/icons/IconLink'
import { TextButton } from '@/components/TextButton/TextButton'
import { Typography } from '@/components/Typography/Typography'
import { currentDate, startOfDay } from '@/utils/dates'
import { ServiceBlockTitle } from './ServiceBlockTitle'
import styles from './services.module.css'
import { isSameEnd, periodEnd, SERVICE_PERIOD_MONTHS } from './terms'

interface ServicePeriodBlockProps {
  until: Date | null
  onChange: (until: Date | null) => void
  /**
   * Left out when there is nothing to turn off, which removes the button.
   */
  onTurnOff?: () => void
  busy: boolean
}

export function ServicePeriodBlock({ until, onChange, onTurnOff, busy }: ServicePeriodBlockProps) {
  const { t } = useTranslation()
  // The initializer runs once per mount, so the picker gets the same Date object on every render.
  const [firstDay] = useState(() => startOfDay(currentDate()))

  function periodLabel(months: number | null) {
    if (months === null) return t('services.admin.no_end')
    return months === 12 ? t('services.admin.year') : t('services.admin.months', { count: months })
  }

  return (
    <div className={styles.block}>
      <div className={styles.blockHeader}>
        <ServiceBlockTitle icon={<IconLink />}>{t('services.admin.connection')}</ServiceBlockTitle>
        {onTurnOff && (
          <TextButton variant="danger" size="s" disabled={busy} onClick={onTurnOff}>
            {t('services.admin.turn_off')}
          </TextButton>
        )}
      </div>
      <DatepickerField
        size="s"
        clearable
        label={t('services.admin.until')}
        placeholder={t('services.admin.no_end')}
        minDate={firstDay}
        value={until}
        onChange={onChange}
        className={styles.date}
      />
      <div className={styles.chips}>
        {SERVICE_PERIOD_MONTHS.map((months) => {
          // Selection compares calendar days, so a date picked by hand selects a chip too: on 10
          // March, choosing 10 June marks the 3-month chip. A null end matches a null until, which
          // marks the chip for no end.
          const end = periodEnd(months, currentDate())
          return (
            <Chip key={months ?? 'none'} size="s" selected={isSameEnd(end, until)} onSelect={() => onChange(end)}>
              {periodLabel(months)}
            </Chip>
          )
        })}
      </div>
      <Typography tag="p" type="xs-body" color="tertiary">
        {t('services.admin.hint')}
      </Typography>
    </div>
  )
}
