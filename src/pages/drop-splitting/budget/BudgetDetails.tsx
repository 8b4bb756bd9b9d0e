/*
 * Shows one budget with its header and two tabs: pending contributions by party, and the full
 * contribution history. Three queries share the budget's id: the budget itself decides whether
 * anything is shown, the contributions fill both tabs, and the summaries feed the party cards.
 * Actions are passed up to the parent, which owns the dialogs and the selected tab; only the
 * screenshot preview is kept here.
 */
import { useQuery } from '@tanstack/react-query'
import { BudgetStatus, ContributionStatus } from '@tarnwick/common'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { Budget } from '@/api/records/budget'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { FloatingButton } from '@/components/FloatingButton/FloatingButton'
import { IconPlus } from '@/components/icons/IconPlus'
import { ImagePreviewModal } from '@/components/ImagePreviewModal/ImagePreviewModal'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { Tabs } from '@/components/Tabs/Tabs'
import styles from './BudgetDetails.module.css'
import { BudgetDetailsHeader } from './BudgetDetailsHeader'
import { ContributionsTimeline } from './ContributionsTimeline'
import { PartyCardsGrid } from './PartyCardsGrid'
import { budgetQuery, contributionsQuery, partiesSummaryQuery } from './queries'
import type { ReviewTarget } from './useBudgetMutations'

export type DetailsTab = 'parties' | 'history'

/**
 * The review callbacks take the budget's id together with the contribution's, so the parent can
 * act without looking up the current selection.
 */
interface BudgetDetailsProps {
  budgetId: number
  tab: DetailsTab
  onTabChange: (tab: DetailsTab) => void
  isClanLeader: boolean
  canContribute: boolean
  onEdit: (budget: Budget) => void
  onContribute: (budget: Budget) => void
  onApprove: (target: ReviewTarget) => void
  onReject: (target: ReviewTarget) => void
}

export function NoBudget() {
  const { t } = useTranslation()
  return (
    <EmptyState
      transparent={false}
      title={t('clan_budget.empty_title')}
      description={t('clan_budget.empty_description')}
    />
  )
}

export function BudgetDetails({ budgetId, tab, isClanLeader, canContribute, ...actions }: BudgetDetailsProps) {
  const { t } = useTranslation()
  // The URL also serves as the open flag: `undefined` closes the preview.
  const [screenshotUrl, setScreenshotUrl] = useState<string>()
  const { data: budget, isPending } = useQuery(budgetQuery(budgetId))
  // The empty default covers loading and failure alike, so `isLoading` is what keeps an unfinished
  // request from looking like a budget without contributions.
  const { data: contributions = [], isLoading } = useQuery(contributionsQuery(budgetId))
  // Has no loading state of its own: until the summaries arrive, the cards get an empty list.
  const partySummaries = useQuery(partiesSummaryQuery(budgetId)).data?.parties ?? []
  // Pending is checked first, so a missing budget on the next check means the request ended
  // without data. Both returns come after the hooks, which must run in the same order on each
  // render.
  if (isPending) return <LoadingState title={t('common.states.loading')} />
  // The list beside it does have budgets.
  if (!budget) return <EmptyState transparent={false} title={t('common.states.no_data')} />

  // The history receives contributions of every status, the cards only those still waiting for a
  // decision. With one approved and two pending, the history lists three and the cards get two. A
  // budget without a recommended amount passes 0.
  const content =
    tab === 'history' ? (
      <ContributionsTimeline contributions={contributions} onViewScreenshot={setScreenshotUrl} />
    ) : (
      <PartyCardsGrid
        partySummaries={partySummaries}
        contributions={contributions.filter(({ status }) => status === ContributionStatus.PENDING)}
        recommendedAmount={budget.recommendedPerParty ?? 0}
        isClanLeader={isClanLeader}
        onViewScreenshot={setScreenshotUrl}
        onApprove={(id) => actions.onApprove({ budgetId, id })}
        onReject={(id) => actions.onReject({ budgetId, id })}
      />
    )

  // The header and tabs stay in place while contributions load, so the user can already switch.
  // The contribute button needs the permission, the parties tab and an active budget all at once.
  return (
    <div className={styles.details}>
      <BudgetDetailsHeader budget={budget} isClanLeader={isClanLeader} onEdit={() => actions.onEdit(budget)} />
      <Tabs
        aria-label={budget.title}
        items={[
          { value: 'parties', label: t('clan_budget.party_contributions') },
          { value: 'history', label: t('clan_budget.contributions_history') },
        ]}
        value={tab}
        onChange={actions.onTabChange}
      />
      {isLoading ? <LoadingState title={t('common.states.loading')} /> : content}
      {canContribute && tab === 'parties' && budget.status === BudgetStatus.ACTIVE && (
        <FloatingButton
          className={styles.contribute}
          icon={<IconPlus />}
          label={t('clan_budget.contribute')}
          onClick={() => actions.onContribute(budget)}
        />
      )}
      <ImagePreviewModal
        open={screenshotUrl !== undefined}
        onClose={() => setScreenshotUrl(undefined)}
        imageUrl={screenshotUrl ?? ''}
        title={t('clan_budget.screenshot_preview')}
      />
    </div>
  )
}
