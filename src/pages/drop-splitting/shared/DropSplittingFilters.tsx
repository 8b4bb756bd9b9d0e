/*
 * Draws the date range and the combined currency and amount field of a split's filters. The
 * values, the date limits and the handlers come from useDropSplittingFilters, to which the
 * remaining props are passed on; this component only lays them out and decides what is hidden or
 * disabled.
 */
import { useTranslation } from 'react-i18next'
import type { DropType } from '@/api/records/dropSplit'
import { CombinedSelect } from '@/components/CombinedSelect/CombinedSelect'
import { DatepickerField } from '@/components/DatepickerField/DatepickerField'
import { useCurrency } from '@/hooks/useCurrency'
import styles from './DropSplittingFilters.module.css'
import { type DropSplittingFiltersOptions, useDropSplittingFilters } from './useDropSplittingFilters'

const DROP_TYPES: DropType[] = ['gold', 'adena']

interface DropSplittingFiltersProps extends DropSplittingFiltersOptions {
  disabled?: boolean
  hideDates?: boolean
}

/** Two loose fields, for a wrapping flex row. */
export function DropSplittingFilters({ disabled = false, hideDates = false, ...options }: DropSplittingFiltersProps) {
  const { t } = useTranslation()
  const { currencyIcon, currencyName } = useCurrency()
  // The hook runs even when hideDates is set, so hiding the date field does not by itself change
  // the filter state.
  const state = useDropSplittingFilters(options)

  // nothingLeft blocks only the dates; the amount stays editable until disabled is set. Clearing
  // the currency is ignored, which keeps the last drop type selected.
  return (
    <>
      {!hideDates && (
        <DatepickerField
          range
          clearable
          className={styles.dates}
          label={t('common.filters.date_range')}
          value={state.range}
          onChange={state.setRange}
          minDate={state.minDate}
          maxDate={state.maxDate}
          disabled={disabled || state.nothingLeft}
        />
      )}
      <CombinedSelect
        formatNumber
        showAvatar
        className={styles.amount}
        label={hideDates ? undefined : t('drop_splitting.amount')}
        disabled={disabled}
        options={DROP_TYPES.map((value) => ({
          value,
          label: currencyName(value),
          avatar: { src: currencyIcon(value), text: currencyName(value) },
        }))}
        selectPlaceholder={t('drop_splitting.amount')}
        selectValue={state.dropType}
        onSelectChange={(dropType) => dropType && state.setDropType(dropType)}
        inputType="number"
        inputPlaceholder={t('drop_splitting.amount_placeholder')}
        inputValue={state.amountText}
        onInputChange={state.typeAmount}
      />
    </>
  )
}
