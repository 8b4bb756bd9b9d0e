/*
 * Draws a small label that can be selected, removed, both or neither, depending on which handlers
 * it gets. The body and the remove control are siblings inside a span, because HTML does not allow
 * a button within a button. The chip keeps no state: `selected` comes from the owner.
 */
import type { KeyboardEvent, ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { IconClose } from '@/components/icons/IconClose'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { type Tone, toneClass } from '@/components/styles/tone'
import { Typography } from '@/components/Typography/Typography'
import { isActivationKey } from '@/utils/activationKeys'
import { cx } from '@/utils/cx'
import { singleClick } from '@/utils/singleClick'
import styles from './Chip.module.css'

interface ChipProps {
  children: ReactNode
  size?: 's' | 'm'
  /** Shows only while the chip is selected. */
  color?: Tone
  selected?: boolean
  disabled?: boolean
  startIcon?: ReactNode
  onSelect?: () => void
  onRemove?: () => void
  className?: string
}

// A chip often sits in a select field, which would take these keys as "open the list".
function keepActivationKeys(event: KeyboardEvent) {
  // Only the bubbling is stopped. The browser's default action stays, so the key still presses the
  // remove button.
  if (isActivationKey(event)) event.stopPropagation()
}

export function Chip({
  children,
  size = 'm',
  color = 'default',
  selected = false,
  disabled = false,
  startIcon,
  onSelect,
  onRemove,
  className,
}: ChipProps) {
  const { t } = useTranslation()
  // Without a handler, or while disabled, the body is a plain span, which takes no focus and
  // announces no pressed state.
  const clickable = onSelect !== undefined && !disabled
  const content = (
    <>
      <IconWrapper icon={startIcon} aria-hidden />
      <Typography type={size === 's' ? 'xs-strong' : 's-strong'} color="inherit" truncate>
        {children}
      </Typography>
    </>
  )

  return (
    <span
      aria-disabled={disabled || undefined}
      className={cx(
        styles.chip,
        styles[size],
        toneClass(color),
        Boolean(startIcon) && styles.withIcon,
        clickable && styles.clickable,
        selected && styles.selected,
        className,
      )}
    >
      {clickable ? (
        <button type="button" aria-pressed={selected} className={styles.body} onClick={() => onSelect()}>
          {content}
        </button>
      ) : (
        <span className={styles.body}>{content}</span>
      )}
      {onRemove && !disabled && (
        <button
          type="button"
          aria-label={t('common.actions.remove')}
          className={styles.remove}
          onKeyDown={keepActivationKeys}
          onClick={(event) => {
            // Keeps a removal from also counting as a click on whatever surrounds the chip.
            event.stopPropagation()
            singleClick(onRemove)(event)
          }}
        >
          <IconClose size={size === 's' ? 12 : 14} aria-hidden />
        </button>
      )}
    </span>
  )
}
