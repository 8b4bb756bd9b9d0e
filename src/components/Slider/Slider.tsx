/*
 * Pairs a native range input, which handles the pointer and the keyboard, with a drawn track, fill
 * and thumb. The value belongs to the parent: a drag reports a number through onChange, and the
 * drawing moves once the new value comes back as a prop.
 */
import { type ComponentProps, useId } from 'react'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { shareOfRange } from '@/utils/share'
import styles from './Slider.module.css'

/**
 * The omitted props are declared anew or, like type, fixed by the component; what remains is
 * passed on to the input.
 */
interface SliderProps extends Omit<ComponentProps<'input'>, 'value' | 'onChange' | 'min' | 'max' | 'size' | 'type'> {
  value?: number
  onChange?: (value: number) => void
  min?: number
  max?: number
  label?: string
  showValue?: boolean
  size?: 's' | 'm'
}

export function Slider({
  value = 0,
  onChange,
  min = 0,
  max = 100,
  step = 1,
  label,
  showValue = false,
  size = 'm',
  disabled = false,
  id,
  className,
  ...rest
}: SliderProps) {
  // Called even when an id is given, because hooks must run in the same order on every render.
  const ownId = useId()
  const inputId = id ?? ownId
  const share = `${shareOfRange(value, min, max)}%`

  // The rest props are spread first, so the type, value and range set after them win. The
  // className goes on the outer element and not on the input.
  return (
    <div className={cx(styles.slider, styles[size], disabled && styles.disabled, className)}>
      {(label || showValue) && (
        <div className={styles.header}>
          {label && (
            <label htmlFor={inputId}>
              <Typography type="m-midi" color={disabled ? 'disabled' : 'secondary'}>
                {label}
              </Typography>
            </label>
          )}
          {showValue && (
            <Typography type="s-midi" color={disabled ? 'disabled' : 'primary'} className={styles.value}>
              {value}
            </Typography>
          )}
        </div>
      )}
      <div className={styles.control}>
        <input
          {...rest}
          type="range"
          id={inputId}
          value={value}
          min={min}
          max={max}
          step={step}
          disabled={disabled}
          className={styles.input}
          onChange={(event) => onChange?.(Number(event.target.value))}
        />
        <div className={styles.track}>
          <div className={styles.fill} style={{ width: share }} />
          <div className={styles.thumb} style={{ left: share }} />
        </div>
      </div>
    </div>
  )
}
