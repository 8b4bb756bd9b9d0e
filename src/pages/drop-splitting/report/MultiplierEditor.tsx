/*
 * Edits a party's points multiplier in place, as a whole percentage, and saves it when the field
 * loses focus. Typing changes the draft alone; `commit` then bounds the value and sends it if it
 * differs from the one last sent or read.
 */
import { useTranslation } from 'react-i18next'
import type { DropSplitReportRow } from '@/api/records/dropSplit'
import { NumberField } from '@/components/NumberField/NumberField'
import { clampNumber } from '@/components/NumberField/numberRules'
import { useDraft } from '@/hooks/useDraft'
import { useSaveMultiplier } from '../queries'
import styles from './cells.module.css'

/**
 * Shared by the field and `commit`, so that both bound a value alike. There is no upper limit.
 */
const LIMITS = { min: 0, precision: 0 }

interface MultiplierEditorProps {
  row: DropSplitReportRow
  /** When the report was last read. */
  readAt: number
}

export function MultiplierEditor({ row, readAt }: MultiplierEditorProps) {
  const { t } = useTranslation()
  const { values, draft } = useDraft({ multiplier: row.dropPointsMultiplier }, readAt)
  const save = useSaveMultiplier(row.id)

  function commit() {
    // The field corrects a value out of bounds in this same event, too late for the save.
    const multiplier = clampNumber(draft.read().values.multiplier, LIMITS)
    draft.setAt('multiplier', multiplier)
    // While a save is pending, the value on its way is what counts. With a base of 100 and 120
    // being saved, a return to 100 is still sent, whereas a second blur at 120 sends nothing.
    const sent = save.isPending ? save.variables : draft.read().base
    if (multiplier !== sent.multiplier) save.mutate({ multiplier, markSaved: draft.startSave().markSaved })
  }

  // Enter only blurs the field, so that both ways of finishing run `commit` through `onBlur`. An
  // emptied field counts as 0.
  return (
    <NumberField
      {...LIMITS}
      hideControls
      size="s"
      step={5}
      suffix="%"
      className={styles.multiplier}
      aria-label={`${t('drop_splitting.points_multiplier')}: ${row.partyInfo.title}`}
      value={values.multiplier}
      onChange={(value) => draft.setAt('multiplier', value ?? 0)}
      onBlur={commit}
      onKeyDown={(event) => event.key === 'Enter' && event.currentTarget.blur()}
    />
  )
}
