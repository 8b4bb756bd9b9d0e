/*
 * Draws the inside of the trigger: the placeholder, one option, or a row of chips. The chosen
 * values are looked up among the options, so a value without an option is not shown. The returns
 * narrow the case step by step: past the first something is selected, and past the second it is a
 * multiple choice drawn as chips.
 */
import { memo } from 'react'
import { Chip } from '@/components/Chip/Chip'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { cx } from '@/utils/cx'
import { OptionAvatar } from './OptionAvatar'
import styles from './SelectField.module.css'
import type { AvatarSettings, SelectBaseProps } from './types'

type Inherited = 'options' | 'allowDuplicates' | 'maxVisibleChips' | 'renderValue' | 'renderMultipleValue' | 'disabled'

interface Props<Value extends string> extends AvatarSettings, Pick<SelectBaseProps<Value>, Inherited> {
  values: readonly Value[]
  multiple: boolean
  placeholder: string
  onRemove: (value: Value) => void
}

function TriggerContent<Value extends string>(props: Props<Value>) {
  const { options, values, multiple, renderValue, renderMultipleValue, showAvatar, avatarShape } = props
  // Filtering the options gives their order, not that of the values, and lists a value chosen
  // twice just once.
  const selected = options.filter((option) => values.includes(option.value))
  const [first] = selected

  // An empty choice ends here in both modes, so renderMultipleValue never receives an empty list.
  if (!first || (multiple && renderMultipleValue)) {
    return (
      <div className={styles.content}>
        <span className={cx(styles.label, !first && styles.placeholder)}>
          {first ? renderMultipleValue?.(selected) : props.placeholder}
        </span>
      </div>
    )
  }

  if (!multiple) {
    if (renderValue) return <div className={styles.content}>{renderValue(first)}</div>
    return (
      <div className={styles.content}>
        <OptionAvatar option={first} size="xs" showAvatar={showAvatar} avatarShape={avatarShape} />
        <IconWrapper icon={first.startIcon} className={styles.icon} aria-hidden />
        <span className={styles.label} title={first.label}>
          {first.label}
        </span>
      </div>
    )
  }

  // Zero turns into undefined, and slice then takes everything. With a limit of 1 and two options
  // selected, one chip and "+1" appear.
  const visible = selected.slice(0, props.maxVisibleChips || undefined)
  return (
    <div className={cx(styles.content, styles.chips)}>
      {visible.map(({ value, label }) => {
        // ['a', 'g', 'a'] gives "Aden (2)" for "a". The "+N" below counts options, not these
        // repetitions.
        const count = props.allowDuplicates ? values.filter((item) => item === value).length : 1
        return (
          <Chip key={value} size="s" onRemove={props.disabled ? undefined : () => props.onRemove(value)}>
            {count > 1 ? `${label} (${count})` : label}
          </Chip>
        )
      })}
      {selected.length > visible.length && <span className={styles.more}>+{selected.length - visible.length}</span>}
    </div>
  )
}

// memo() forgets the type parameter.
export const SelectTriggerContent = memo(TriggerContent) as typeof TriggerContent
