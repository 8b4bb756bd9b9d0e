/*
 * Provides the reset and PDF export of one member's check, both for the scope the hook was called
 * with. The reset runs through a confirm action and refreshes cached data on success; the export
 * goes straight to a download.
 */
import { useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { boostCheckApi } from '@/api/boostCheck'
import { invalidateKeys } from '@/api/invalidation'
import { queryKeys } from '@/api/queryKeys'
import type { BoostCheckMember, BoostCheckScope } from '@/api/records/boostCheck'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import { downloadBlob } from '@/utils/downloadBlob'
import { memberCheckKey } from '../queries'

export function useMemberActions(scope: BoostCheckScope) {
  const { t } = useTranslation()
  const client = useQueryClient()

  const reset = useConfirmAction({
    action: ({ id }: BoostCheckMember) => boostCheckApi.resetUserBoostCheck({ params: { id }, query: { scope } }),
    onSuccess: (_, { id }) => {
      // Merely stale, the old answers would still fill the panel, and Save would store them again.
      client.removeQueries({ queryKey: memberCheckKey(id) })
      invalidateKeys(client, [queryKeys.boostCheck.all])
    },
    successMessage: t('boost_check.reset_success'),
    errorMessage: t('boost_check.reset_error'),
  })

  async function exportPdf({ id, nickname }: BoostCheckMember) {
    // A failure is logged and not rethrown, so callers see the promise resolve either way.
    try {
      const pdf = await boostCheckApi.getUserBoostCheckPdf({ params: { id }, query: { scope } })
      downloadBlob(pdf, `Boost-Check-${nickname}.pdf`)
    } catch (error) {
      console.error('Error exporting boost check:', error)
    }
  }

  return { reset, exportPdf }
}
