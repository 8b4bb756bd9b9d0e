import { Feature, ServiceRequestStatus } from '@tarnwick/common'
import { useState } from 'react'
import { adminApi } from '@/api/admin'
import type { ClanService } from '@/api/clanServices'
import { readNow } from '@/api/readLatest'
import type { AssistantLimits } from '@/api/records/assistant'
import type { ServiceDecision, Tenant } from '@/api/records/tenant'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { type DraftSave, useDraft } from '@/hooks/useDraft'
import { parseDate } from '@/utils/dates'
import { tenantQuery, tenantWrites, useApplyTenantDetail } from '../queries'
import { areSameLimits, isSameEnd, NO_LIMITS, toEndDay } from './terms'

interface ServiceTerms {
  until: Date | null
  limits: AssistantLimits
}

/** The end date and the limits as chosen on a service's card, and the requests that store them. */
export function useServiceDraft({ slug, aiAssistantLimits }: Tenant, { feature, status, activeUntil }: ClanService) {
  const applyTenantDetail = useApplyTenantDetail(slug)
  const isConnected = status === ServiceRequestStatus.ACTIVE
  // A disconnected service keeps its end date on the card, for the next Connect.
  const [lastUntil, setLastUntil] = useState(activeUntil)
  if (isConnected && activeUntil !== lastUntil) setLastUntil(activeUntil)

  const saved: ServiceTerms = { until: parseDate(activeUntil ?? lastUntil), limits: aiAssistantLimits ?? NO_LIMITS }
  const { values, draft } = useDraft(saved)
  const { until, limits } = values

  const hasLimits = isConnected && feature === Feature.AI_ASSISTANT
  // After a save whose limits were refused, the server holds an end date that `saved` does not know.
  const [isHalfStored, setHalfStored] = useState(false)
  const sendsPeriod = !isConnected || isHalfStored || !isSameEnd(until, saved.until)
  const sendsLimits = hasLimits && !areSameLimits(limits, saved.limits)

  const decide = (body: ServiceDecision) => adminApi.updateTenantService({ params: { slug, feature }, body })

  // The answers are taken over once, after the last, so that what a refusal leaves half done is sent again as a whole.
  async function sendChanges({ over, markSaved }: DraftSave<ServiceTerms>) {
    let answer: Tenant | undefined
    if (sendsPeriod) {
      answer = await decide({ active: true, activeUntil: toEndDay(until) })
      setHalfStored(true)
    }
    if (sendsLimits) {
      // All limits go back together, so the unchanged ones are those that are stored now.
      const { aiAssistantLimits: stored } = await readNow(tenantQuery(slug))
      const { limits: body } = over({ until, limits: stored ?? NO_LIMITS })
      answer = await adminApi.updateTenantAiAssistantLimits({ params: { slug }, body })
    }
    if (answer) applyTenantDetail(answer)
    setHalfStored(false)
    markSaved()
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
    canSave: !isPending && (sendsPeriod || sendsLimits),
    save() {
      const changes = draft.startSave()
      mutate(() => sendChanges(changes))
    },
    disconnect: () => mutate(async () => applyTenantDetail(await decide({ active: false, activeUntil: null }))),
  }
}
