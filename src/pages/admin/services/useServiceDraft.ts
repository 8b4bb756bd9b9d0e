import { useQuery, useQueryClient } from '@tanstack/react-query'
import { Feature, ServiceRequestStatus } from '@tarnwick/common'
import { adminApi } from '@/api/admin'
import type { ClanService } from '@/api/clanServices'
import type { AssistantLimits } from '@/api/records/assistant'
import type { ServiceDecision, Tenant } from '@/api/records/tenant'
import { useReads } from '@/components/form/useReads'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { useDraft } from '@/hooks/useDraft'
import { parseDate } from '@/utils/dates'
import { rebase } from '@/utils/records'
import { tenantQuery, tenantWrites, useApplyTenantDetail } from '../queries'
import { areSameLimits, isSameEnd, NO_LIMITS, toEndDay } from './terms'

interface ServiceTerms {
  until: Date | null
  limits: AssistantLimits
}

/** The end date and the limits as chosen on a service's card, and the requests that store them. */
export function useServiceDraft({ slug, aiAssistantLimits }: Tenant, { feature, status, activeUntil }: ClanService) {
  const client = useQueryClient()
  const applyTenantDetail = useApplyTenantDetail(slug)
  const source = useReads([useQuery(tenantQuery(slug))])
  const saved: ServiceTerms = { until: parseDate(activeUntil), limits: aiAssistantLimits ?? NO_LIMITS }
  const { values, draft } = useDraft(saved, source.isUpToDate)
  const { until, limits } = values

  const isConnected = status === ServiceRequestStatus.ACTIVE
  const hasLimits = isConnected && feature === Feature.AI_ASSISTANT
  const sendsPeriod = !isConnected || !isSameEnd(until, saved.until)
  const sendsLimits = hasLimits && !areSameLimits(limits, saved.limits)

  const decide = async (body: ServiceDecision) =>
    applyTenantDetail(await adminApi.updateTenantService({ params: { slug, feature }, body }))

  // The first request stays done when the second is refused, so each answer is shown at once.
  async function sendChanges() {
    if (sendsPeriod) await decide({ active: true, activeUntil: toEndDay(until) })
    if (sendsLimits) {
      // All limits go back together, so the unchanged ones are those that are stored now.
      const { aiAssistantLimits: stored } = await client.fetchQuery({ ...tenantQuery(slug), staleTime: 0 })
      const body = rebase(saved.limits, limits, stored ?? NO_LIMITS)
      applyTenantDetail(await adminApi.updateTenantAiAssistantLimits({ params: { slug }, body }))
    }
    draft.markSaved(values)
  }

  const { mutate, isPending } = useMutationWithToast({
    scope: tenantWrites(slug),
    mutationFn: (send: () => Promise<void>) => send(),
    success: 'services.admin.saved',
    failure: 'services.admin.error',
  })

  return {
    until,
    setUntil: (date: Date | null) => draft.setAt('until', date),
    limits,
    setLimits: (changed: AssistantLimits) => draft.setAt('limits', changed),
    isConnected,
    hasLimits,
    isBusy: isPending,
    canSave: !isPending && !source.isReading && (sendsPeriod || sendsLimits),
    save: () => source.ensure() && mutate(sendChanges),
    disconnect: () => mutate(() => decide({ active: false, activeUntil: null })),
  }
}
