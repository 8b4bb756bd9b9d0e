/*
 * Joins the member table with the dialogs that act on it. useRoster supplies the rows and the
 * selection to the toolbar and the table, whose buttons merely record a target here or request a
 * confirmation. The dialogs stay mounted and open according to those targets, and
 * useMemberMutations carries out the confirmed actions.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { User } from '@/api/records/user'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { latestOf } from '@/utils/records'
import { nicknamesOf } from '../roster/bulkDelete'
import { MemberFormSideModal } from '../roster/MemberFormSideModal'
import { MembersTable } from '../roster/MembersTable'
import { ResetPasswordModal } from '../roster/ResetPasswordModal'
import { RosterToolbar } from '../roster/RosterToolbar'
import { useMemberMutations } from '../roster/useMemberMutations'
import { useRoster } from '../roster/useRoster'

export function Members() {
  const { t } = useTranslation()
  const roster = useRoster()
  // The mutations receive the setter of the selection, so they can change which rows are selected.
  const { deleteOne, deleteMany, resetTwoFactor } = useMemberMutations(roster.setSelectedIds)
  // Three states in one: null is closed, an object with a null member is the form for a new
  // member, and an object with a member edits that one.
  const [form, setForm] = useState<{ member: User | null } | null>(null)
  const [resetPasswordTarget, setResetPasswordTarget] = useState<User | null>(null)

  // Shared by the single and the bulk deletion. as const keeps variant as the literal danger,
  // where a plain object would widen it to string.
  const deletion = {
    variant: 'danger',
    confirmLabel: t('common.actions.delete'),
    confirmLoadingLabel: t('common.actions.deleting'),
  } as const
  // The bulk dialog is rendered even when nothing is requested, so its count and names need a
  // list: without a target they come from an empty one.
  const bulkTargets = deleteMany.target ?? []

  return (
    <Page>
      <PageHeader title={t('members.title')} subtitle={t('members.subtitle')} />
      <RosterToolbar
        roster={roster}
        onCreate={() => setForm({ member: null })}
        onDeleteSelected={() => deleteMany.request(roster.selected)}
      />
      <MembersTable
        roster={roster}
        actions={{
          // Wraps the member, since a bare one would not fit the form state; the other three
          // actions take the member directly.
          edit: (member) => setForm({ member }),
          resetPassword: setResetPasswordTarget,
          resetTwoFactor: resetTwoFactor.request,
          delete: deleteOne.request,
        }}
      />

      <MemberFormSideModal
        open={form !== null}
        onClose={() => setForm(null)}
        member={latestOf(roster.rows, form?.member ?? undefined) ?? null}
      />
      <ResetPasswordModal
        open={resetPasswordTarget !== null}
        onClose={() => setResetPasswordTarget(null)}
        member={resetPasswordTarget}
      />
      <ConfirmModal
        {...resetTwoFactor.modalProps}
        variant="danger"
        title={t('two_factor.reset.title', { name: resetTwoFactor.target?.nickname })}
        message={t('two_factor.reset.text')}
        confirmLabel={t('two_factor.reset.confirm')}
      />
      <ConfirmModal
        {...deleteOne.modalProps}
        {...deletion}
        title={t('members.modal.delete_title')}
        message={t('members.modal.delete_message', { user: deleteOne.target?.nickname })}
      />
      <ConfirmModal
        {...deleteMany.modalProps}
        {...deletion}
        title={t('members.modal.bulk_delete_title', { number: bulkTargets.length })}
        message={t('members.modal.bulk_delete_message', { names: nicknamesOf(bulkTargets) })}
      />
    </Page>
  )
}
