/*
 * Renders a field's label with an optional icon, a required or optional mark and a description
 * below. The outer box takes `className` and the disabled look, while other attributes, such as
 * `htmlFor`, go to the `label` element itself. The description stands outside that element, so it
 * is not part of the label's text.
 */
import type { ComponentProps, ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Tooltip } from '@/components/Tooltip/Tooltip'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import styles from './Label.module.css'

/** What a field accepts in place of a plain text label. */
export interface LabelConfig {
  text: string
  required?: boolean
  /**
   * Has no effect together with `required`: the star wins.
   */
  optional?: boolean
  description?: string
  icon?: ReactNode
  /**
   * Needs `icon`; without one no tooltip is rendered.
   */
  iconTooltip?: ReactNode
}

/**
 * `text` is dropped because the words come in as `children` here.
 */
export interface LabelProps extends Omit<LabelConfig, 'text'>, ComponentProps<'label'> {
  children: ReactNode
  size?: 's' | 'm'
  disabled?: boolean
}

export function Label({
  children,
  size = 'm',
  required,
  optional,
  description,
  icon,
  iconTooltip,
  disabled,
  className,
  ...attributes
}: LabelProps) {
  const { t } = useTranslation()
  // One step below the label's own size: "m" gives the type "s-midi" and "s" gives "xs-midi".
  const type = size === 's' ? 'xs' : 's'
  const iconHolder = <IconWrapper icon={icon} className={styles.icon} aria-hidden />

  return (
    <div
      className={cx(styles.box, styles[size], disabled && styles.disabled, className)}
      aria-disabled={disabled || undefined}
    >
      <label className={styles.label} {...attributes}>
        {icon && iconTooltip ? <Tooltip content={iconTooltip}>{iconHolder}</Tooltip> : iconHolder}
        <Typography type={`${type}-midi`} color="inherit" className={styles.text}>
          {children}
          {required && <span className={styles.required}> *</span>}
          {optional && !required && <span className={styles.optional}> {t('common.a11y.optional')}</span>}
        </Typography>
      </label>
      {description && (
        <Typography type="xs-body" color="tertiary">
          {description}
        </Typography>
      )}
    </div>
  )
}
