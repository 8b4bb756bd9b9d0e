import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { DropSplitReportRow } from '@/api/records/dropSplit'
import { NumberField } from '@/components/NumberField/NumberField'
import { clampNumber } from '@/components/NumberField/numberRules'
import { useSaveMultiplier } from '../queries'
import styles from './cells.module.css'

const LIMITS = { min: 0, precision: 0 }

export function MultiplierEditor({ row }: { row: DropSplitReportRow }) {
  const { t } = useTranslation()
  const [typed, setTyped] = useState<number>()
  const save = useSaveMultiplier(row.id)

  function commit() {
    if (typed === undefined) return
    // The field corrects a value out of bounds in this same event, too late for `typed`.
    const value = clampNumber(typed, LIMITS)
    const forget = () => setTyped((current) => (current === value ? undefined : current))
    const saved = save.isPending ? save.variables : row.dropPointsMultiplier
    if (value !== saved) save.mutate(value, { onSuccess: forget })
    else if (!save.isPending) forget()
  }

  return (
    <NumberField
      {...LIMITS}
      hideControls
      size="s"
      step={5}
      suffix="%"
      className={styles.multiplier}
      aria-label={`${t('drop_splitting.points_multiplier')}: ${row.partyInfo.title}`}
      value={typed ?? row.dropPointsMultiplier}
      onChange={(value) => setTyped(value ?? 0)}
      onBlur={commit}
      onKeyDown={(event) => event.key === 'Enter' && event.currentTarget.blur()}
    />
  )
}
