/*
 * Keeps two things apart: whether the select is visible and which period is chosen in it. The
 * history button shows the select, choosing a period sets the id, and clearing it also hides the
 * select. A deletion is confirmed first, then the page's query is invalidated and the choice is
 * cleared if it was the deleted period.
 */
import { useQueryClient } from '@tanstack/react-query'
import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import { useOutsideClickClose } from '@/hooks/useOutsideClickClose'

/** The history of a drop-splitting page: which stored period is shown, and deleting it. */
export function useDropSplitPeriodSelect(queryKeyName: string, deletePeriod: (id: number) => Promise<unknown>) {
  const { t } = useTranslation()
  const queryClient = useQueryClient()
  const [activePeriodId, setActivePeriodId] = useState<string>()
  const [showPeriodSelect, setShowPeriodSelect] = useState(false)
  const periodSelectRef = useRef<HTMLDivElement>(null)

  // True only while the select is visible with nothing chosen, so a chosen period survives clicks
  // elsewhere on the page.
  useOutsideClickClose(periodSelectRef, showPeriodSelect && !activePeriodId, setShowPeriodSelect)

  function handlePeriodChange(periodId?: string | null) {
    // Null and an empty string both become undefined, the one value that means no choice.
    setActivePeriodId(periodId || undefined)
    if (!periodId) setShowPeriodSelect(false)
  }

  const deletion = useConfirmAction({
    action: deletePeriod,
    successMessage: t('drop_splitting.delete_period_success'),
    errorMessage: t('drop_splitting.delete_period_error'),
    refresh: () => void queryClient.invalidateQueries({ queryKey: [queryKeyName] }),
    onSuccess: (_, deletedId) => {
      // Another period may have been chosen since.
      if (activePeriodId === String(deletedId)) handlePeriodChange(undefined)
    },
  })

  return {
    activePeriodId,
    showPeriodSelect,
    periodSelectRef,
    deletePeriodModalProps: deletion.modalProps,
    handlePeriodChange,
    handleHistoryButtonClick: () => setShowPeriodSelect(true),
    handleDeletePeriod: () => {
      // The select holds the id as text and `deletePeriod` takes a number, so '12' goes out as 12.
      if (activePeriodId) deletion.request(Number(activePeriodId))
    },
  }
}
