/*
 * Shows a split preview together with the checkboxes that decide which factors count. The
 * switched-off list is worked out from the settings and the report on each render, and no copy is
 * kept here. A click sends the parent a patch with the complete new list, and the boxes and the
 * table change once new props come back.
 */
import { useTranslation } from 'react-i18next'
import type { DropSplitSettings, DropType, SplitExplanation } from '@/api/records/dropSplit'
import { Checkbox } from '@/components/Checkbox/Checkbox'
import { Typography } from '@/components/Typography/Typography'
import { useCurrency } from '@/hooks/useCurrency'
import { HowCounted } from '../explanation/HowCounted'
import { SPLIT_FACTORS, switchedOffFactors } from '../method'
import { yardstickLine } from './describe'
import { PreviewTable } from './PreviewTable'
import styles from './SplitPreview.module.css'

interface SplitPreviewProps extends SplitExplanation {
  /**
   * Affects just the warning; the table is drawn either way.
   */
  hasGold: boolean
  dropType: DropType
  /**
   * The patch replaces `hiddenColumns` as a whole, so it must carry the factors that were off
   * already.
   */
  onChange: (patch: Pick<DropSplitSettings, 'hiddenColumns'>) => void
}

export function SplitPreview({ hasGold, dropType, onChange, ...explanation }: SplitPreviewProps) {
  const { t } = useTranslation()
  const { currencyName } = useCurrency()
  // An empty string means there is nothing to compare with, and the line is then left out.
  const yardsticks = yardstickLine(explanation.preview, t)
  const switchedOff = switchedOffFactors(explanation)

  // `counts` is the box's new state, the reverse of being in the list. With `['boostScore']` off,
  // unticking `extraPoints` sends both names, and ticking `boostScore` again sends
  // `['extraPoints']`. When the settings have no list yet, the report's list is the starting
  // point, so the first click also carries that into the settings. Both branches build a new array
  // and leave the current one untouched.
  function switchFactor(factor: string, counts: boolean) {
    onChange({ hiddenColumns: counts ? switchedOff.filter((name) => name !== factor) : [...switchedOff, factor] })
  }

  return (
    <div className={styles.preview}>
      <div className={styles.header}>
        <Typography type="s-body" color="secondary" tag="p" className={styles.hint}>
          {t('drop_split_beta.table_hint')}
        </Typography>
        {yardsticks && (
          <Typography type="s-midi" color="accent" tag="p">
            {yardsticks}
          </Typography>
        )}
      </div>
      {!hasGold && (
        <Typography type="s-body" color="warning" tag="p">
          {t('drop_split_beta.no_gold', { currency: currencyName(dropType) })}
        </Typography>
      )}
      <div className={styles.how}>
        <HowCounted {...explanation} />
      </div>
      <fieldset className={styles.factors}>
        <legend>{t('drop_split_beta.factors')}</legend>
        {SPLIT_FACTORS.map((factor) => (
          <Checkbox
            key={factor}
            size="s"
            label={t(`drop_split_beta.factor_${factor}`)}
            checked={!switchedOff.includes(factor)}
            onChange={(counts) => switchFactor(factor, counts)}
          />
        ))}
      </fieldset>
      <PreviewTable {...explanation} dropType={dropType} />
    </div>
  )
}
