/*
 * Shows one side form for both creating and editing a member, with the presence of a member
 * choosing the title, initial values, validation schema and mutation. Submitted values go to the
 * create mutation as they are, while an update also gets the member and the form's `over`. The
 * role field depends on the viewer: it offers only the roles that viewer may grant and is locked
 * on their own account.
 */
import { UserRole, UserStatus } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { User } from '@/api/records/user'
import { BoundSelectField } from '@/components/form/BoundSelectField'
import { BoundTextField } from '@/components/form/BoundTextField'
import { FormSideModal } from '@/components/form/FormSideModal'
import { IconAt } from '@/components/icons/IconAt'
import { IconLock } from '@/components/icons/IconLock'
import { IconUser } from '@/components/icons/IconUser'
import { IconWizardHat } from '@/components/icons/IconWizardHat'
import { roleIcon } from '@/components/icons/roleIcon'
import { userStatusIcon } from '@/components/icons/userStatusIcon'
import { isClanLeader } from '@/store/roles'
import { lowerCase } from '@/utils/text'
import { useClassOptions } from '../characterClasses'
import { isOwnAccount } from './memberAccess'
import { memberFormSchema, memberFormValues, type MemberFormValues } from './memberForm'
import { useCreateMember, useUpdateMember } from './useMemberMutations'

/**
 * The order here is the order of the options in the select.
 */
const STATUSES = [UserStatus.PENDING, UserStatus.ACTIVE, UserStatus.UNACTIVE]

/**
 * A function rather than a constant, because the answer depends on who is signed in when the form
 * renders. The CL role is offered only to a clan leader; the other two are offered to anyone who
 * can open the form.
 */
const grantableRoles = () => [...(isClanLeader() ? [UserRole.CL] : []), UserRole.PL, UserRole.MEMBER]

interface MemberFormSideModalProps {
  open: boolean
  onClose: () => void
  /** Null creates a member. */
  member: User | null
}

/**
 * What remains in dialog is open and onClose, which pass straight to the modal.
 */
export function MemberFormSideModal({ member, ...dialog }: MemberFormSideModalProps) {
  const { t } = useTranslation()
  const classOptions = useClassOptions()
  const create = useCreateMember()
  const update = useUpdateMember()
  // Checked for null first, since a member being created is no account yet. When true, the role
  // select is disabled and a hint explains why.
  const editsSelf = member !== null && isOwnAccount(member)

  // Derives the label and placeholder keys from the field name, so a new field needs both
  // translations under that exact name. For nickname they are members.fields.nickname and
  // members.placeholders.nickname.
  const field = (name: keyof MemberFormValues) => ({
    name,
    label: t(`members.fields.${name}`),
    placeholder: t(`members.placeholders.${name}`),
  })

  // Login and password are rendered only on creation, and the schema is switched by the same
  // condition, so the two have to change together. Both mutations are returned as promises, which
  // lets the form wait for the outcome.
  return (
    <FormSideModal
      {...dialog}
      title={member ? t('members.modal.edit_title', { user: member.nickname }) : t('members.modal.create_title')}
      submitLabel={t(member ? 'common.actions.save' : 'common.actions.create')}
      initialValues={memberFormValues(member)}
      validationSchema={memberFormSchema[member ? 'edit' : 'create']}
      onSubmit={(values, { over }) =>
        member ? update.mutateAsync({ member, values, over }) : create.mutateAsync(values)
      }
    >
      {!member && (
        <>
          <BoundTextField<MemberFormValues> {...field('login')} startIcon={<IconUser />} autoComplete="off" />
          <BoundTextField<MemberFormValues>
            {...field('password')}
            type="password"
            withPasswordToggle
            startIcon={<IconLock />}
            autoComplete="new-password"
          />
        </>
      )}
      <BoundTextField<MemberFormValues> {...field('nickname')} startIcon={<IconAt />} />
      <BoundSelectField<MemberFormValues>
        {...field('class')}
        searchable
        avatarShape="square"
        startIcon={<IconWizardHat />}
        options={classOptions}
      />
      <BoundSelectField<MemberFormValues>
        {...field('status')}
        options={STATUSES.map((value) => ({
          value,
          label: t(`common.statuses.${lowerCase(value)}`),
          startIcon: userStatusIcon(value),
        }))}
      />
      <BoundSelectField<MemberFormValues>
        {...field('role')}
        disabled={editsSelf}
        helperText={editsSelf ? t('members.own_role_hint') : undefined}
        options={grantableRoles().map((value) => ({
          value,
          label: t(`common.roles.${lowerCase(value)}`),
          startIcon: roleIcon(value),
        }))}
      />
    </FormSideModal>
  )
}
