import { Feature, ServiceRequestStatus } from '@tarnwick/common'
import { useState } from 'react'
import { adminApi } from '@/api/admin'
import type { ClanService } from '@/api/clanServices'
import type { ServiceDecision, Tenant } from '@/api/records/tenant'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { parseDate } from '@/utils/dates'
import { useApplyTenantDetail } from '../queries'
import { areSameLimits, isSameEnd, NO_LIMITS, toEndDay } from './terms'

/** The end date and the limits as chosen on a service's card, and the requests that store them. */
export function useServiceDraft({ slug, aiAssistantLimits }: Tenant, { feature, status, activeUntil }: ClanService) {
  const applyTenantDetail = useApplyTenantDetail(slug)
  const savedUntil = parseDate(activeUntil)
  const savedLimits = aiAssistantLimits ?? NO_LIMITS
  const [until, setUntil] = useState(savedUntil)
  const [limits, setLimits] = useState(savedLimits)

  const isConnected = status === ServiceRequestStatus.ACTIVE
  const hasLimits = isConnected && feature === Feature.AI_ASSISTANT
  const sendsPeriod = !isConnected || !isSameEnd(until, savedUntil)
  const sendsLimits = hasLimits && !areSameLimits(limits, savedLimits)

  const decide = (body: ServiceDecision) => adminApi.updateTenantService({ params: { slug, feature }, body })

  async function sendChanges() {
    const detail = sendsPeriod ? await decide({ active: true, activeUntil: toEndDay(until) }) : undefined
    return sendsLimits ? adminApi.updateTenantAiAssistantLimits({ params: { slug }, body: limits }) : detail
  }

  const { mutate, isPending } = useMutationWithToast({
    mutationFn: (send: () => Promise<Tenant | undefined>) => send(),
    onDone: (detail) => {
      if (detail) applyTenantDetail(detail)
    },
    success: 'services.admin.saved',
    failure: 'services.admin.error',
  })

  return {
    until,
    setUntil,
    limits,
    setLimits,
    isConnected,
    hasLimits,
    isBusy: isPending,
    canSave: !isPending && (sendsPeriod || sendsLimits),
    save: () => mutate(sendChanges),
    disconnect: () => mutate(() => decide({ active: false, activeUntil: null })),
  }
}
