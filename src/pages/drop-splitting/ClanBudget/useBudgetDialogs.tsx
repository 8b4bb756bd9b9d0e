import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { Budget } from '@/api/records/budget'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { RejectModal } from '@/components/RejectModal/RejectModal'
import { useSingleFlight } from '@/hooks/useSingleFlight'
import { BudgetModal } from '../budget/BudgetModal'
import { ContributeModal } from '../budget/ContributeModal'
import { budgetInput, budgetUpdate, type BudgetValues } from '../budget/forms'
import { useBudgetMutations, type ReviewTarget } from '../budget/useBudgetMutations'

/** Each dialog holds the budget it was opened for, since a reload of the list moves the page's selection. */
export function useBudgetDialogs() {
  const { t } = useTranslation()
  const [form, setForm] = useState<{ budget?: Budget }>()
  const [contributingTo, setContributingTo] = useState<Budget>()
  const [approving, setApproving] = useState<ReviewTarget>()
  const [rejecting, setRejecting] = useState<ReviewTarget>()
  const closeForm = () => setForm(undefined)
  const closeContribution = () => setContributingTo(undefined)
  const closeApproval = () => setApproving(undefined)

  const {
    createBudgetMutation,
    updateBudgetMutation,
    createContributionMutation,
    approveContributionMutation,
    rejectContributionMutation,
  } = useBudgetMutations({ onBudgetSaved: closeForm, onContributed: closeContribution, onApproved: closeApproval })
  const approval = useSingleFlight(approveContributionMutation)

  function saveBudget(values: BudgetValues) {
    if (form?.budget) updateBudgetMutation.mutate({ budgetId: form.budget.id, ...budgetUpdate(values) })
    else createBudgetMutation.mutate(budgetInput(values))
  }

  const dialogs = (
    <>
      <BudgetModal
        open={form !== undefined}
        onClose={closeForm}
        onSubmit={saveBudget}
        budget={form?.budget}
        isSubmitting={createBudgetMutation.isPending || updateBudgetMutation.isPending}
      />
      <ContributeModal
        open={contributingTo !== undefined}
        onClose={closeContribution}
        onSubmit={(values) =>
          contributingTo && createContributionMutation.mutate({ budgetId: contributingTo.id, ...values })
        }
        currencyUnit={contributingTo?.currencyUnit}
        isSubmitting={createContributionMutation.isPending}
      />
      <ConfirmModal
        open={approving !== undefined}
        onClose={closeApproval}
        onConfirm={() => approving && approval.mutate(approving)}
        title={t('clan_budget.approve_modal.title')}
        message={t('clan_budget.approve_modal.description')}
        confirmLabel={t('clan_budget.actions.approve')}
        isLoading={approval.isPending}
      />
      <RejectModal
        open={rejecting !== undefined}
        onClose={() => setRejecting(undefined)}
        onConfirm={(rejectionReason) =>
          rejecting && rejectContributionMutation.mutateAsync({ ...rejecting, rejectionReason })
        }
        title={t('clan_budget.reject_modal.title')}
        message={t('clan_budget.reject_modal.description')}
        inputLabel={t('clan_budget.reject_modal.reason_label')}
        inputPlaceholder={t('clan_budget.reject_modal.reason_placeholder')}
        confirmLabel={t('clan_budget.actions.reject')}
        isLoading={rejectContributionMutation.isPending}
      />
    </>
  )

  return {
    dialogs,
    onCreate: () => setForm({}),
    onEdit: (budget: Budget) => setForm({ budget }),
    onContribute: setContributingTo,
    onApprove: setApproving,
    onReject: setRejecting,
  }
}
