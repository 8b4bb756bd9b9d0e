/*
 * Side form that creates or edits a party skill. The skill becomes form values through toValues
 * and goes back to a request through toInput; when an existing skill is saved, layOver first lays
 * the form's changes over its latest state. One rule runs through all of this: a request carries
 * either a member or classes, not both. The two select fields lock each other, toValues and
 * toInput drop the classes beside a member, and layOver settles the case where two people chose
 * differently.
 */
import { CharacterClass } from '@tarnwick/common'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { PartySkill, PartySkillInput } from '@/api/records/skill'
import { BoundNumberField } from '@/components/form/BoundNumberField'
import { BoundSelectField } from '@/components/form/BoundSelectField'
import { BoundSwitch } from '@/components/form/BoundSwitch'
import { BoundTextField } from '@/components/form/BoundTextField'
import { FormSideModal } from '@/components/form/FormSideModal'
import { min, required, trimmed } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'
import type { FormSave } from '@/components/form/types'
import { useFormState } from '@/components/form/useFormState'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconBolt } from '@/components/icons/IconBolt'
import { IconImage } from '@/components/icons/IconImage'
import { MediaLibraryPicker } from '@/components/MediaLibraryPicker/MediaLibraryPicker'
import { enumToOption, memberToOption } from '@/utils/options'
import { SkillAvatar } from '../catalogue/SkillAvatar'
import type { SkillFormProps } from '../catalogue/useSkillEditor'
import { assignableMembers, type Roster } from './assignment'
import styles from './PartySkillsPage.module.css'

interface Values {
  title: string
  cooldown: number
  order: number | undefined
  imageUrl: string
  isActive: boolean
  /**
   * Held as text for the select field; toInput turns it back into a number, or into null when
   * nobody is chosen.
   */
  assignedUserId: string | undefined
  assignedClasses: CharacterClass[]
}

/**
 * A new skill starts with a cooldown of 0, which is below the minimum of 1, so the user has to
 * enter one before the form can be saved.
 */
const schema: FormSchema<Values> = {
  title: [trimmed(required('my_party.skills.form.title_required'))],
  cooldown: [min(1, 'my_party.skills.form.cooldown_min'), required()],
}

/**
 * Used for the skill the form opens with and again for the latest one when saving, so both sides
 * of the merge have the same shape. The ?? operator keeps a stored order of 0 and a stored false
 * for isActive, where || would replace them with the defaults. Classes are emptied beside a member
 * even if the record holds both.
 */
const toValues = (skill: PartySkill | undefined, defaultOrder: number): Values => ({
  title: skill?.title ?? '',
  cooldown: skill?.cooldown ?? 0,
  order: skill?.order ?? defaultOrder,
  imageUrl: skill?.imageUrl ?? '',
  isActive: skill?.isActive ?? true,
  assignedUserId: skill?.assignedUserId?.toString(),
  assignedClasses: skill?.assignedUserId ? [] : (skill?.assignedClasses ?? []),
})

/** A member excludes classes. Where somebody else has assigned the one meanwhile and this form the other, it wins. */
function layOver(latest: Values, { values: { assignedClasses }, over }: FormSave<Values>): Values {
  // Say this form has chosen a class while somebody else stored member 7: the merge then holds
  // both and is mixed. Laying the changes over a state without the member leaves only the class.
  // The other way round, with member 7 chosen here and a class stored meanwhile, the form's own
  // empty class list replaces the stored one and member 7 remains.
  const merged = over(latest)
  const isMixed = merged.assignedUserId && merged.assignedClasses.length > 0
  // Laid over no member, the changes bring one only if this form has chosen it.
  return isMixed ? over({ ...latest, assignedUserId: undefined, assignedClasses }) : merged
}

function IconField() {
  const { t } = useTranslation()
  const { values, setFieldValue } = useFormState<Values>()
  const [isPicking, setPicking] = useState(false)

  // Writes to the same field as the text box, so a picked image replaces a typed address and the
  // avatar beside it follows either one.
  function pick(url: string) {
    setFieldValue('imageUrl', url)
    setPicking(false)
  }

  return (
    <div className={styles.iconField}>
      <BoundTextField<Values> name="imageUrl" label={t('my_party.skills.form.image_url')} placeholder="https://…" />
      <IconButton
        icon={<IconImage />}
        variant="ghost"
        aria-label={t('media_library.select_action')}
        onClick={() => setPicking(true)}
      />
      <SkillAvatar title={values.title.trim() || '?'} imageUrl={values.imageUrl} size="sm" />
      <MediaLibraryPicker open={isPicking} onClose={() => setPicking(false)} onSelect={pick} />
    </div>
  )
}

interface PartySkillFormModalProps extends SkillFormProps<PartySkill, PartySkillInput> {
  party: Roster | undefined
  defaultOrder: number
}

export function PartySkillFormModal({ skill, party, defaultOrder, onSubmit, ...props }: PartySkillFormModalProps) {
  const { t } = useTranslation()

  const members = assignableMembers(party)
  // Somebody who has left the party must still show in the field, or the assignment could never be cleared.
  if (skill?.assignedUserId && !members.some(({ id }) => id === skill.assignedUserId)) {
    // The roster no longer holds this person's nickname, so a general label stands in for it. The
    // id is the real one, which lets the select match the stored value and keeps the assignment
    // unchanged if the user does not touch it.
    members.push({ id: skill.assignedUserId, nickname: t('my_party.skills.assigned_member') })
  }

  // Turns empty form values into what the request carries: an empty image address becomes
  // undefined, and no member becomes null. With "7" as the member, the request gets the number 7
  // and an empty class list. A missing order falls back to the stored one, then to the default, so
  // the request always has a number there.
  const toInput = ({ assignedUserId, assignedClasses, ...values }: Values): PartySkillInput => ({
    ...values,
    order: values.order ?? skill?.order ?? defaultOrder,
    imageUrl: values.imageUrl || undefined,
    assignedUserId: assignedUserId ? Number(assignedUserId) : null,
    assignedClasses: assignedUserId ? [] : assignedClasses,
  })

  // The caller's onSubmit gets a function, not a finished input, so that the merge can run on the
  // skill as it is at that moment. Called without a latest skill, it sends the form's values as
  // they are. Each select is locked only while it is empty and the other is filled: one member and
  // no classes locks the classes, but one member and two classes leaves both open.
  return (
    <FormSideModal
      {...props}
      title={t(skill ? 'my_party.skills.edit' : 'my_party.skills.add')}
      icon={skill?.imageUrl ? <SkillAvatar title={skill.title} imageUrl={skill.imageUrl} size="xs" /> : <IconBolt />}
      submitLabel={t(skill ? 'common.actions.save' : 'common.actions.create')}
      initialValues={toValues(skill, defaultOrder)}
      validationSchema={schema}
      onSubmit={(values, { over }) =>
        onSubmit((latest) => toInput(latest ? layOver(toValues(latest, defaultOrder), { values, over }) : values))
      }
    >
      {({ values }) => (
        // Both assignments are there when somebody else has made the other one meanwhile: then either can be cleared.
        <>
          <BoundTextField<Values>
            name="title"
            label={t('my_party.skills.form.title')}
            placeholder={t('my_party.skills.form.title_placeholder')}
          />
          <BoundSelectField<Values>
            name="assignedClasses"
            label={t('my_party.skills.form.classes')}
            placeholder={t('my_party.skills.form.classes_placeholder')}
            helperText={t('my_party.skills.form.assignment_hint')}
            options={Object.values(CharacterClass).map((value) => enumToOption(value, t))}
            multiple
            searchable
            showAvatar
            avatarShape="square"
            disabled={Boolean(values.assignedUserId) && values.assignedClasses.length === 0}
          />
          <BoundSelectField<Values>
            name="assignedUserId"
            label={t('my_party.skills.form.member')}
            placeholder={t('my_party.skills.form.member_placeholder')}
            options={members.map(memberToOption)}
            searchable
            clearable
            showAvatar
            avatarShape="square"
            disabled={!values.assignedUserId && values.assignedClasses.length > 0}
          />
          <IconField />
          <BoundNumberField<Values> name="cooldown" label={t('my_party.skills.form.cooldown')} />
          <BoundNumberField<Values> name="order" label={t('my_party.skills.form.order')} />
          <BoundSwitch<Values> name="isActive" label={t('my_party.skills.form.is_active')} />
        </>
      )}
    </FormSideModal>
  )
}
