import { CharacterClass } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { PartyMember, PartyMemberInput } from '@/api/records/party'
import { Alert } from '@/components/Alert/Alert'
import { BoundSelectField } from '@/components/form/BoundSelectField'
import { BoundTextField } from '@/components/form/BoundTextField'
import { FormSideModal } from '@/components/form/FormSideModal'
import { maxLength, required } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'
import type { FormRead } from '@/components/form/types'
import { IconAt } from '@/components/icons/IconAt'
import { IconNumberCircle10 } from '@/components/icons/IconNumberCircle10'
import { IconNumberCircle9 } from '@/components/icons/IconNumberCircle9'
import { IconWizardHat } from '@/components/icons/IconWizardHat'
import { enumToOption } from '@/utils/options'
import { MAIN_MEMBERS_LIMIT } from './members'

const NICKNAME_MAX_LENGTH = 16

interface PartyMemberFormValues {
  nickname: string
  class: CharacterClass | undefined
  /** "true" or "false": the control is a select. */
  isMain: string
}

const partyMemberSchema: FormSchema<PartyMemberFormValues> = {
  nickname: [maxLength(NICKNAME_MAX_LENGTH)],
  class: [required()],
  isMain: [required()],
}

interface PartyMemberFormSideModalProps {
  open: boolean
  onClose: () => void
  /** None to add one. */
  member?: PartyMember
  onSubmit: (input: PartyMemberInput) => Promise<unknown>
  reads: readonly FormRead[]
  isLoading: boolean
  mainMembersCount: number
}

export function PartyMemberFormSideModal({
  member,
  onSubmit,
  mainMembersCount,
  ...dialog
}: PartyMemberFormSideModalProps) {
  const { t } = useTranslation()
  const hasNoMainPlace = !member?.isMain && mainMembersCount >= MAIN_MEMBERS_LIMIT
  const initialValues: PartyMemberFormValues = {
    nickname: member?.nickname ?? '',
    class: member?.class,
    isMain: String(member?.isMain ?? !hasNoMainPlace),
  }
  const classOptions = Object.values(CharacterClass)
    .map((value) => enumToOption(value, t))
    .toSorted((a, b) => a.label.localeCompare(b.label))

  async function submit({ nickname, class: characterClass, isMain }: PartyMemberFormValues) {
    if (characterClass) await onSubmit({ nickname, class: characterClass, isMain: isMain === 'true' })
  }

  return (
    <FormSideModal
      {...dialog}
      title={t(member ? 'my_party.modal.edit_title' : 'my_party.modal.add_title')}
      submitLabel={t(member ? 'common.actions.save' : 'common.actions.add')}
      initialValues={initialValues}
      validationSchema={partyMemberSchema}
      onSubmit={submit}
    >
      <BoundTextField
        name="nickname"
        label={t('my_party.fields.nickname')}
        placeholder={t('my_party.placeholders.nickname')}
        startIcon={<IconAt />}
        maxLength={NICKNAME_MAX_LENGTH}
      />
      <BoundSelectField
        name="class"
        label={t('my_party.fields.class')}
        placeholder={t('my_party.placeholders.class')}
        startIcon={<IconWizardHat />}
        searchable
        avatarShape="square"
        options={classOptions}
      />
      <BoundSelectField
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
