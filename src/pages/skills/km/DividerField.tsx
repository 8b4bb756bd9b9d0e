/*
 * Edits the colour and the thickness of a divider in one combined field, where a select decides
 * which of the two inputs is shown. The values belong to the parent; only the choice of input is
 * kept here. Each input reports just its own half through `onChange`, while the reset button sends
 * both.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ColorPicker } from '@/components/ColorPicker/ColorPicker'
import { CombinedSelect } from '@/components/CombinedSelect/CombinedSelect'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconCircleHalfStroke } from '@/components/icons/IconCircleHalfStroke'
import { IconRuler } from '@/components/icons/IconRuler'
import { IconUndo } from '@/components/icons/IconUndo'
import { NumberField } from '@/components/NumberField/NumberField'
import { Tooltip } from '@/components/Tooltip/Tooltip'
import styles from './km.module.css'

/**
 * Upper case, because the comparison below converts the chosen colour to upper case first.
 */
const DEFAULT_COLOR = '#1F2D3A'
/**
 * In pixels. `min` is also the default thickness that a reset returns to.
 */
const WIDTH = { min: 1, max: 8 }

interface DividerFieldProps {
  /** Empty stands for the theme's own. */
  color: string
  width: number
  onChange: (change: { color?: string; width?: number }) => void
}

export function DividerField({ color, width, onChange }: DividerFieldProps) {
  const { t } = useTranslation()
  const [mode, setMode] = useState<'color' | 'width'>('color')
  // An empty colour counts as the default, and so does "#1f2d3a" in lower case. With either of
  // them, a width of 1 hides the reset button and a width of 3 shows it.
  const isChanged = width !== WIDTH.min || (color || DEFAULT_COLOR).toUpperCase() !== DEFAULT_COLOR

  // Drops an emptied field and anything outside 1 to 8, so typing 12 leaves the stored width as it
  // was.
  function changeWidth(typed: number | undefined) {
    if (typed !== undefined && typed >= WIDTH.min && typed <= WIDTH.max) onChange({ width: typed })
  }

  return (
    <div className={styles.dividerField}>
      <CombinedSelect
        size="s"
        label={{ text: t('division.km_window.divider'), description: t('division.km_window.divider_hint') }}
        options={[
          { value: 'color', label: t('division.km_window.divider_color'), startIcon: <IconCircleHalfStroke /> },
          { value: 'width', label: t('division.km_window.divider_thickness'), startIcon: <IconRuler /> },
        ]}
        selectValue={mode}
        onSelectChange={(chosen) => setMode(chosen ?? mode)}
        input={
          mode === 'color' ? (
            <ColorPicker
              size="s"
              showValue
              value={color || DEFAULT_COLOR}
              onChange={(picked) => onChange({ color: picked })}
            />
          ) : (
            <NumberField
              size="s"
              aria-label={t('division.km_window.divider_width')}
              suffix="px"
              {...WIDTH}
              value={width}
              onChange={changeWidth}
            />
          )
        }
      />
      {isChanged && (
        <Tooltip content={t('common.actions.reset')} position="left" holderClassName={styles.dividerReset}>
          <IconButton
            icon={<IconUndo />}
            size="xs"
            variant="ghost"
            aria-label={t('common.actions.reset')}
            onClick={() => onChange({ color: '', width: WIDTH.min })}
          />
        </Tooltip>
      )}
    </div>
  )
}
