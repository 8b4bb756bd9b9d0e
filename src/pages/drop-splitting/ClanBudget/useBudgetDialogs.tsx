import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { Budget } from '@/api/records/budget'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import { RejectModal } from '@/components/RejectModal/RejectModal'
import { BudgetModal } from '../budget/BudgetModal'
import { ContributeModal } from '../budget/ContributeModal'
import { budgetInput, budgetUpdate, type BudgetValues, type ContributionValues } from '../budget/forms'
import { budgetQuery } from '../budget/queries'
import { useBudgetMutations, type ReviewTarget } from '../budget/useBudgetMutations'

/** Each dialog holds the budget it was opened for, since a reload of the list moves the page's selection. */
export function useBudgetDialogs() {
  const { t } = useTranslation()
  const [form, setForm] = useState<{ budget?: Budget }>()
  const [contributingTo, setContributingTo] = useState<Budget>()
  const [rejecting, setRejecting] = useState<ReviewTarget>()
  const edited = useQuery({ ...budgetQuery(form?.budget?.id ?? 0), enabled: form?.budget !== undefined })

  const {
    createBudgetMutation,
    updateBudgetMutation,
    createContributionMutation,
    approveContributionMutation,
    rejectContributionMutation,
  } = useBudgetMutations()
  const approval = useConfirmAction({
    action: (target: ReviewTarget) => approveContributionMutation.mutateAsync(target),
  })

  const saveBudget = (values: BudgetValues) =>
    form?.budget
      ? updateBudgetMutation.mutateAsync({ budgetId: form.budget.id, ...budgetUpdate(values) })
      : createBudgetMutation.mutateAsync(budgetInput(values))

  async function contribute(values: ContributionValues) {
    if (contributingTo) await createContributionMutation.mutateAsync({ budgetId: contributingTo.id, ...values })
  }

  const dialogs = (
    <>
      <BudgetModal
        open={form !== undefined}
        onClose={() => setForm(undefined)}
        onSubmit={saveBudget}
        budget={form?.budget && (edited.data ?? form.budget)}
        reads={[edited]}
        isSubmitting={createBudgetMutation.isPending || updateBudgetMutation.isPending}
      />
      <ContributeModal
        open={contributingTo !== undefined}
        onClose={() => setContributingTo(undefined)}
        onSubmit={contribute}
        currencyUnit={contributingTo?.currencyUnit}
        isSubmitting={createContributionMutation.isPending}
      />
      <ConfirmModal
        {...approval.modalProps}
        title={t('clan_budget.approve_modal.title')}
        message={t('clan_budget.approve_modal.description')}
        confirmLabel={t('clan_budget.actions.approve')}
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
    onApprove: approval.request,
    onReject: setRejecting,
  }
}
