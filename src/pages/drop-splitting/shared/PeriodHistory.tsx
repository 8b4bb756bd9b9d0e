/*
 * Lets the user open the list of shared periods, choose one and, if allowed, delete it. The state
 * and the handlers live in the history object from useDropSplitPeriodSelect, and the options are
 * built from periods; this component only joins the two. The button and the select exclude each
 * other through showPeriodSelect.
 */
import { useTranslation } from 'react-i18next'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { IconHistory } from '@/components/icons/IconHistory'
import { IconTrash } from '@/components/icons/IconTrash'
import type { DropSplitPeriodSummary } from '@/components/PeriodSelect/PeriodRow'
import { useDropSplitPeriodOptions } from '@/components/PeriodSelect/useDropSplitPeriodOptions'
import type { useDropSplitPeriodSelect } from '@/components/PeriodSelect/useDropSplitPeriodSelect'
import { SelectField } from '@/components/SelectField/SelectField'
import { ToolbarButton } from './SplitToolbar'
import styles from './SplitToolbar.module.css'

/**
 * history is created by the caller, which can therefore react to the same active period that is
 * shown here.
 */
interface PeriodHistoryProps {
  periods: readonly DropSplitPeriodSummary[] | undefined
  history: ReturnType<typeof useDropSplitPeriodSelect>
  canDelete: boolean
}

/** The history button, the select of shared periods that replaces it, and deleting the chosen one. */
export function PeriodHistory({ periods, history, canDelete }: PeriodHistoryProps) {
  const { t } = useTranslation()
  const { periodOptions, renderPeriodOption, renderPeriodValue } = useDropSplitPeriodOptions(periods)
  // The ref goes on the wrapper around both the delete button and the select, so the hook sees
  // them as one element.
  const { activePeriodId, showPeriodSelect, periodSelectRef } = history
  // Somebody else may have deleted it.
  const isChosen = periodOptions.some(({ value }) => value === activePeriodId)

  // The history button needs at least one period, whereas an open select stays even if the list
  // becomes empty. The confirmation stands outside both conditions, so it remains mounted when the
  // select closes or the chosen period vanishes from the options.
  return (
    <>
      {!showPeriodSelect && periodOptions.length > 0 && (
        <ToolbarButton
          label={t('drop_splitting.history_button')}
          icon={<IconHistory />}
          onClick={history.handleHistoryButtonClick}
        />
      )}
      {showPeriodSelect && (
        <div ref={periodSelectRef} className={styles.history}>
          {canDelete && isChosen && (
            <ToolbarButton
              label={t('drop_splitting.delete_period')}
              icon={<IconTrash />}
              color="danger"
              onClick={history.handleDeletePeriod}
            />
          )}
          <SelectField
            autoFocus
            clearable
            className={styles.period}
            placeholder={t('drop_splitting.select_period')}
            options={periodOptions}
            value={activePeriodId}
            onChange={history.handlePeriodChange}
            renderOption={renderPeriodOption}
            renderValue={renderPeriodValue}
          />
        </div>
      )}
      <ConfirmModal
        {...history.deletePeriodModalProps}
        variant="danger"
        title={t('drop_splitting.delete_period_title')}
        message={t('drop_splitting.delete_period_message')}
        confirmLabel={t('common.actions.delete')}
        confirmLoadingLabel={t('drop_splitting.deleting')}
      />
    </>
  )
}
