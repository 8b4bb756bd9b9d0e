/*
 * Renders the two kinds of option row: one that is toggled as a whole, and one that holds a number
 * field. Both keep no state of their own; the current value comes in through props and each change
 * goes back through a callback.
 */
import type { BoostCheckOption } from '@/api/records/boostCheck'
import { Checkbox } from '@/components/Checkbox/Checkbox'
import { NumberField } from '@/components/NumberField/NumberField'
import { Typography } from '@/components/Typography/Typography'
import { useLanguage } from '@/hooks/useLanguage'
import { cx } from '@/utils/cx'
import { rangeMaxOf } from './answers'
import styles from './AttributeCard.module.css'
import { ItemHeading } from './ItemHeading'
import { ToggleTile } from './ToggleTile'

interface RowProps {
  option: BoostCheckOption
  hint: string
  disabled: boolean
}

/**
 * The remaining props go to ToggleTile, which handles click and keyboard; the Checkbox sits in its
 * inert mark and only mirrors the state. A weight of 0 shows no bonus at all.
 */
export function OptionItem({ option, ...tile }: RowProps & { checked: boolean; onToggle: () => void }) {
  return (
    <ToggleTile
      {...tile}
      className={styles.row}
      mark={<Checkbox size="s" checked={tile.checked} disabled={tile.disabled} />}
    >
      <ItemHeading item={option} hint={tile.hint} compact />
      {option.weight > 0 && (
        <Typography type="xs-midi" color="success">
          +{option.weight}
        </Typography>
      )}
    </ToggleTile>
  )
}

export function RangeItem({
  option,
  hint,
  disabled,
  value,
  onChange,
}: RowProps & { value: number; onChange: (value: number) => void }) {
  const { getLocalizedText } = useLanguage()
  // Falls back to 999 when the option has no maximum or a maximum of 0, so an untouched row
  // without a hint reads "0 / 999". The row lights up only once the value reaches this number, and
  // a missing entry is reported as 0.
  const max = rangeMaxOf(option)
  return (
    <div className={cx(styles.row, styles.wide, value >= max && styles.on)}>
      <ItemHeading item={option} hint={hint || `${value} / ${max}`} compact />
      <NumberField
        size="s"
        aria-label={getLocalizedText(option.title)}
        value={value}
        min={option.min ?? 0}
        max={max}
        disabled={disabled}
        onChange={(entered) => onChange(entered ?? 0)}
        className={styles.number}
      />
    </div>
  )
}
