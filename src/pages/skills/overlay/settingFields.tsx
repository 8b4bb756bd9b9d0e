/*
 * Provides the small form controls from which overlay settings are built, with labels given as
 * translation keys. The controls keep no values of their own: each gets its current value and
 * reports changes through `onChange`. `FontSettings` combines three number fields and turns each
 * change into an update of one stored field.
 */
import type { ComponentProps } from 'react'
import { useTranslation } from 'react-i18next'
import { NumberField } from '@/components/NumberField/NumberField'
import { Slider } from '@/components/Slider/Slider'
import { Switch } from '@/components/Switch/Switch'
import type { MessageKey } from '@/locales/i18n'
import type { OverlayFonts } from './fontStyle'
import styles from './overlay.module.css'
import type { UpdateSettings } from './useStoredSettings'

export function SettingList(props: ComponentProps<'div'>) {
  // The props are spread last, so a `className` from the caller replaces the default one instead
  // of adding to it.
  return <div className={styles.settings} {...props} />
}

interface SwitchSettingProps {
  label: MessageKey
  checked: boolean
  disabled?: boolean
  onChange: (checked: boolean) => void
}

export function SwitchSetting({ label, ...props }: SwitchSettingProps) {
  const { t } = useTranslation()
  return <Switch size="s" label={t(label)} {...props} />
}

interface NumberSettingProps {
  label: MessageKey
  /**
   * Stored font settings may be strings, so the value is converted with `Number` before it reaches
   * the field.
   */
  value: number | string
  /** What an emptied field stores. */
  fallback: number
  min?: number
  max?: number
  step?: number
  onChange: (value: number) => void
}

/** A font size, unless given other bounds. It applies while typed, so the "1" of "16" must stay within them too. */
export function NumberSetting({ label, value, fallback, min = 8, max = 24, step, onChange }: NumberSettingProps) {
  const { t } = useTranslation()
  // Each typed value is clamped before it is passed on: with the default bounds 30 becomes 24 and
  // 1 becomes 8. The fallback replaces just a missing value, so a typed 0 is raised to `min`
  // instead.
  return (
    <NumberField
      size="s"
      label={t(label)}
      value={Number(value)}
      min={min}
      max={max}
      step={step}
      onChange={(typed) => onChange(Math.min(max, Math.max(min, typed ?? fallback)))}
    />
  )
}

export function FontSettings({ fonts, onChange }: { fonts: OverlayFonts; onChange: UpdateSettings<OverlayFonts> }) {
  // Values are stored as strings, hence the `String` calls. The weight needs its own bounds, since
  // the default maximum of 24 would turn 600 into 24.
  return (
    <>
      <NumberSetting
        label="division.km_window.header_font_size"
        value={fonts.headerFontSize}
        fallback={14}
        onChange={(size) => onChange({ headerFontSize: String(size) })}
      />
      <NumberSetting
        label="division.km_window.body_font_size"
        value={fonts.bodyFontSize}
        fallback={12}
        onChange={(size) => onChange({ bodyFontSize: String(size) })}
      />
      <NumberSetting
        label="division.km_window.header_font_weight"
        value={fonts.headerFontWeight}
        fallback={600}
        min={100}
        max={900}
        step={100}
        onChange={(weight) => onChange({ headerFontWeight: String(weight) })}
      />
    </>
  )
}

interface OpacitySliderProps {
  /**
   * Opacity in percent; the slider offers 30 to 100, so it cannot make a window fully transparent.
   */
  value: number
  onChange: (percent: number) => void
  /** Without a visible label, for a title bar. */
  compact?: boolean
}

export function OpacitySlider({ compact, ...props }: OpacitySliderProps) {
  const { t } = useTranslation()
  const label = t('division.km_window.opacity')
  // The compact form still passes the label as `aria-label`, so the slider keeps a name for screen
  // readers. The full form shows the label and the current value.
  const look = compact ? { 'aria-label': label, className: styles.opacity } : { label, showValue: true }
  return <Slider size="s" min={30} max={100} {...look} {...props} />
}
