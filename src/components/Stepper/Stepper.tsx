/*
 * Draws an ordered list of steps in which those before the current index count as completed. It
 * keeps no state: a step's position against currentStep decides its circle, text colour and
 * aria-current, so the parent moves the progress by changing that one number.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { IconCheck } from '@/components/icons/IconCheck'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import styles from './Stepper.module.css'

export interface StepperStep {
  label: ReactNode
  description?: ReactNode
}

interface StepperProps {
  steps: readonly StepperStep[]
  /** Counted from 0. */
  currentStep: number
  size?: 's' | 'm'
  orientation?: 'horizontal' | 'vertical'
  className?: string
}

/**
 * The constant assertion keeps the type names as literals, so they do not widen to plain strings.
 */
const SIZES = {
  s: { check: 10, strong: 'xs-strong', description: 'xs-body' },
  m: { check: 12, strong: 's-strong', description: 'xs-midi' },
} as const

/**
 * The index is not clamped: when currentStep equals steps.length, all steps are completed and none
 * is current.
 */
export function Stepper({ steps, currentStep, size = 'm', orientation = 'horizontal', className }: StepperProps) {
  const { t } = useTranslation()
  const look = SIZES[size]

  // With three steps and currentStep 1, the first shows a check, the second shows 2 and is
  // current, and the third shows 3 with a paler label colour. Two connectors are drawn, as the
  // last step has none.
  return (
    <ol
      aria-label={t('common.a11y.progress')}
      className={cx(styles.stepper, styles[size], styles[orientation], className)}
    >
      {steps.map(({ label, description }, index) => (
        <li
          key={index}
          aria-current={index === currentStep ? 'step' : undefined}
          className={cx(styles.step, index < currentStep && styles.completed)}
        >
          <div aria-hidden className={styles.indicator}>
            <span className={styles.circle}>
              {index < currentStep ? (
                <IconCheck size={look.check} />
              ) : (
                <Typography type={look.strong} color="inherit">
                  {index + 1}
                </Typography>
              )}
            </span>
            {index < steps.length - 1 && <span className={styles.connector} />}
          </div>
          <div className={styles.text}>
            <Typography type={look.strong} color={index > currentStep ? 'tertiary' : 'primary'}>
              {label}
            </Typography>
            {description && (
              <Typography type={look.description} color="tertiary">
                {description}
              </Typography>
            )}
          </div>
        </li>
      ))}
    </ol>
  )
}
