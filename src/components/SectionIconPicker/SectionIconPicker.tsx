/*
 * Shows the section icons as a grid of buttons that acts as one radio group. A single button is in
 * the tab order, and the arrow keys move choice and focus together from there. The parent owns the
 * value: a click or an arrow just calls onChange, and the checked state follows from the value
 * passed back.
 */
import { MediaSectionIcon } from '@tarnwick/common'
import { useRef, type KeyboardEvent } from 'react'
import { Field, type FieldProps } from '@/components/Field/Field'
import { useFieldIds } from '@/components/Field/useFieldIds'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { MEDIA_SECTION_ICONS } from '@/components/icons/mediaSectionIcon'
import { formatEnumLabel } from '@/utils/text'
import styles from './SectionIconPicker.module.css'

export const SECTION_ICON_CHOICES = Object.values(MediaSectionIcon)

/**
 * Up and Down go to the neighbouring icon like Left and Right, not to another row of the grid.
 */
const ARROW_STEPS: Partial<Record<string, number>> = { ArrowRight: 1, ArrowDown: 1, ArrowLeft: -1, ArrowUp: -1 }

export interface SectionIconPickerProps extends Pick<FieldProps, 'label' | 'error' | 'className'> {
  value?: MediaSectionIcon
  onChange: (icon: MediaSectionIcon) => void
}

export function SectionIconPicker({ value, onChange, label, error, className }: SectionIconPickerProps) {
  const { ids, controlProps } = useFieldIds({ error })
  const groupRef = useRef<HTMLDivElement>(null)
  // Without a value findIndex gives -1, which becomes 0: the first icon can then be reached with
  // Tab although none is checked.
  const current = Math.max(
    SECTION_ICON_CHOICES.findIndex((icon) => icon === value),
    0,
  )

  // Works before the parent has passed the new value back, since every button is already rendered
  // and tabIndex -1 still allows focus from code.
  function focusIcon(icon: MediaSectionIcon | undefined) {
    groupRef.current?.querySelector<HTMLElement>(`[value="${icon}"]`)?.focus()
  }

  function moveByArrow(event: KeyboardEvent) {
    const step = ARROW_STEPS[event.key]
    // Wraps at both ends. With 5 icons, a step of 1 from index 4 gives 5 % 5 = 0, and a step of -1
    // from 0 gives at(-1), the last. Other keys have no step and keep their normal effect.
    const next = step && SECTION_ICON_CHOICES.at((current + step) % SECTION_ICON_CHOICES.length)
    if (!next) return
    // Keeps the arrow key from scrolling the page as well.
    event.preventDefault()
    onChange(next)
    focusIcon(next)
  }

  return (
    <Field {...{ ids, label, error, className }} onLabelClick={() => focusIcon(SECTION_ICON_CHOICES[current])}>
      <div
        ref={groupRef}
        role="radiogroup"
        aria-labelledby={label ? ids.label : undefined}
        className={styles.grid}
        {...controlProps}
      >
        {SECTION_ICON_CHOICES.map((icon, index) => (
          <button
            key={icon}
            type="button"
            role="radio"
            value={icon}
            aria-checked={icon === value}
            aria-label={formatEnumLabel(icon)}
            tabIndex={index === current ? 0 : -1}
            className={styles.option}
            onClick={() => onChange(icon)}
            onKeyDown={moveByArrow}
          >
            <IconWrapper icon={MEDIA_SECTION_ICONS[icon]} aria-hidden />
          </button>
        ))}
      </div>
    </Field>
  )
}
