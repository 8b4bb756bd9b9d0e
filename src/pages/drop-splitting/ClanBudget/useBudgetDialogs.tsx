/*
 * Keeps the state behind four budget dialogs: the create and edit form, contributing, approving
 * and rejecting. The caller renders the returned `dialogs` once and wires the `on...` functions to
 * its buttons. Opening a dialog means storing its target, and closing it sets that state back to
 * `undefined`; only approval keeps its state inside `useConfirmAction`.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { Budget } from '@/api/records/budget'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import { RejectModal } from '@/components/RejectModal/RejectModal'
import { BudgetModal } from '../budget/BudgetModal'
import { ContributeModal } from '../budget/ContributeModal'
import { budgetQuery } from '../budget/queries'
import { type ReviewTarget, useApproveContribution, useRejectContribution } from '../budget/useBudgetMutations'

/** Each dialog holds the budget it was opened for, since a reload of the list moves the page's selection. */
export function useBudgetDialogs() {
  const { t } = useTranslation()
  // Three states in one value: `undefined` is closed, `{}` is open for a new budget, and `{ budget
  // }` is open for editing that budget.
  const [form, setForm] = useState<{ budget?: Budget }>()
  const [contributingTo, setContributingTo] = useState<Budget>()
  const [rejecting, setRejecting] = useState<ReviewTarget>()
  // The id 0 only fills the key while nothing is edited, as `enabled` holds the request back then.
  // Until the fresh record arrives, the form shows the budget it was opened with.
  const { data: edited } = useQuery({ ...budgetQuery(form?.budget?.id ?? 0), enabled: form?.budget !== undefined })

  const approve = useApproveContribution()
  const reject = useRejectContribution()
  // `mutateAsync` returns a promise, so the confirmation can follow the request to its end, which
  // `mutate` would not allow.
  const approval = useConfirmAction({ action: (target: ReviewTarget) => approve.mutateAsync(target) })

  const dialogs = (
    <>
      <BudgetModal
        open={form !== undefined}
        onClose={() => setForm(undefined)}
        budget={form?.budget && (edited ?? form.budget)}
      />
      <ContributeModal
        open={contributingTo !== undefined}
        onClose={() => setContributingTo(undefined)}
        budget={contributingTo}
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
        onConfirm={(rejectionReason) => rejecting && reject.mutate({ ...rejecting, rejectionReason })}
        title={t('clan_budget.reject_modal.title')}
        message={t('clan_budget.reject_modal.description')}
        inputLabel={t('clan_budget.reject_modal.reason_label')}
        inputPlaceholder={t('clan_budget.reject_modal.reason_placeholder')}
        confirmLabel={t('clan_budget.actions.reject')}
        isLoading={reject.isPending}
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
