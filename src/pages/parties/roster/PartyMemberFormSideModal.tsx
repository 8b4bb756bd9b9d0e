/*
 * Shows the side form that adds a party member or edits one, depending on whether a member is
 * passed in. It turns the member into form values, or starts from an empty set, and on submit
 * hands the values to onSave together with the member. The place limit for main members is applied
 * here by locking the member type select. Saving itself, and the choice between creating and
 * updating, is left to the caller.
 */
import { CharacterClass } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { PartyMember } from '@/api/records/party'
import { Alert } from '@/components/Alert/Alert'
import { BoundSelectField } from '@/components/form/BoundSelectField'
import { BoundTextField } from '@/components/form/BoundTextField'
import { FormSideModal } from '@/components/form/FormSideModal'
import { IconAt } from '@/components/icons/IconAt'
import { IconNumberCircle10 } from '@/components/icons/IconNumberCircle10'
import { IconNumberCircle9 } from '@/components/icons/IconNumberCircle9'
import { IconWizardHat } from '@/components/icons/IconWizardHat'
import { enumToOption } from '@/utils/options'
import { MAIN_MEMBERS_LIMIT } from './members'
import { NICKNAME_MAX_LENGTH, type PartyMemberFormValues, partyMemberSchema, toFormValues } from './partyMemberForm'
import type { PartyMemberSave } from './useRosterMutations'

interface PartyMemberFormSideModalProps {
  open: boolean
  onClose: () => void
  /** None to add one. */
  member?: PartyMember
  /**
   * The save carries over as well as the values, so that the caller can apply the form to a record
   * read later than the one shown.
   */
  onSave: (save: PartyMemberSave) => Promise<unknown>
  mainMembersCount: number
}

export function PartyMemberFormSideModal({
  member,
  onSave,
  mainMembersCount,
  ...dialog
}: PartyMemberFormSideModalProps) {
  const { t } = useTranslation()
  // Somebody who is already main is part of the count, so their select stays open at 9 of 9 and
  // they can be moved out. With 8 main members it is open to anyone; with 9 it is locked for a new
  // or an additional member.
  const hasNoMainPlace = !member?.isMain && mainMembersCount >= MAIN_MEMBERS_LIMIT
  // The type is text because the select works with text. A new member starts as "true" while a
  // main place is free and as "false" at 9, which matches the locked select.
  const newMember: PartyMemberFormValues = { nickname: '', class: undefined, isMain: String(!hasNoMainPlace) }
  // Sorted by the translated label, so the order follows the language and not the enum.
  const classOptions = Object.values(CharacterClass)
    .map((value) => enumToOption(value, t))
    .toSorted((a, b) => a.label.localeCompare(b.label))

  return (
    <FormSideModal
      {...dialog}
      title={t(member ? 'my_party.modal.edit_title' : 'my_party.modal.add_title')}
      submitLabel={t(member ? 'common.actions.save' : 'common.actions.add')}
      initialValues={member ? toFormValues(member) : newMember}
      validationSchema={partyMemberSchema}
      onSubmit={(values, { over }) => onSave({ member, values, over })}
    >
      <BoundTextField<PartyMemberFormValues>
        name="nickname"
        label={t('my_party.fields.nickname')}
        placeholder={t('my_party.placeholders.nickname')}
        startIcon={<IconAt />}
        maxLength={NICKNAME_MAX_LENGTH}
      />
      <BoundSelectField<PartyMemberFormValues>
        name="class"
        label={t('my_party.fields.class')}
        placeholder={t('my_party.placeholders.class')}
        startIcon={<IconWizardHat />}
        searchable
        avatarShape="square"
        options={classOptions}
      />
      <BoundSelectField<PartyMemberFormValues>
        name="isMain"
        label={t('my_party.fields.member_type')}
        showAvatar={false}
        disabled={hasNoMainPlace}
        options={[
          { value: 'true', label: t('my_party.member_type.main'), startIcon: <IconNumberCircle9 /> },
          { value: 'false', label: t('my_party.member_type.additional'), startIcon: <IconNumberCircle10 /> },
        ]}
      />
      <Alert color="warning" compact>
        {t('my_party.modal.boost_warning')}
      </Alert>
    </FormSideModal>
  )
}
