/*
 * The side modal for writing a post or editing an existing one. Whether post is null decides the
 * icon, the texts and the initial values, and the same post goes to useSavePost along with the
 * submitted values. Fields are tied to PostFormValues by name, so a renamed value must change here
 * and in postForm together. Clan leadership gets an extra field for the party.
 */
import { PrimeTime } from '@tarnwick/common'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { partiesApi } from '@/api/parties'
import type { RecruitingEntry } from '@/api/records/recruiting'
import { BoundCheckbox } from '@/components/form/BoundCheckbox'
import { BoundSelectField } from '@/components/form/BoundSelectField'
import { BoundTextarea } from '@/components/form/BoundTextarea'
import { FormSideModal } from '@/components/form/FormSideModal'
import { IconEdit } from '@/components/icons/IconEdit'
import { IconPlus } from '@/components/icons/IconPlus'
import { IconWizardHat } from '@/components/icons/IconWizardHat'
import { isClanLeadership } from '@/store/roles'
import { partyToOption } from '@/utils/options'
import { lowerCase } from '@/utils/text'
import { useClassOptions } from '../characterClasses'
import { PrimeTimeIcon } from '../entries/PrimeTimeIcon'
import { postFormInitialValues, postFormSchema, type PostFormValues } from './postForm'
import styles from './PostModal.module.css'
import { useSavePost } from './useSavePost'

/**
 * Lists the parties a post can go to. Until the query has answered the list is empty. Parties are
 * left out only when isActive is exactly false, so one without the flag still counts as active.
 */
function PartyField({ post }: { post: RecruitingEntry | null }) {
  const { t } = useTranslation()
  const { data } = useQuery({
    queryKey: ['recruiting-post-parties'],
    queryFn: () => partiesApi.getList({ query: { limit: '100' } }),
  })
  // A post keeps its party, which should still be named after it has gone inactive.
  const parties = (data?.data ?? []).filter(({ id, isActive }) => isActive !== false || id === post?.partyId)
  // The choice is locked once the post has a party; a new post, or one without a party, leaves it
  // open.
  return (
    <BoundSelectField<PostFormValues>
      name="partyId"
      searchable
      avatarShape="square"
      disabled={Boolean(post?.partyId)}
      label={t('recruiting.form.party')}
      placeholder={t('recruiting.form.party_placeholder')}
      options={parties.map(({ id, title, partyType }) => partyToOption({ id, title, icon: partyType?.icon }))}
    />
  )
}

interface PostModalProps {
  open: boolean
  onClose: () => void
  /** Null writes a new post. */
  post: RecruitingEntry | null
}

export function PostModal({ post, ...dialog }: PostModalProps) {
  const { t } = useTranslation()
  // The function itself is passed, so React calls it once, on mount. The answer then stays fixed
  // while the modal is mounted, even if the stored role changes, and a half-filled form can't gain
  // or lose its party field.
  const [choosesParty] = useState(isClanLeadership)
  const classOptions = useClassOptions()
  const save = useSavePost()

  // The schema and the party field depend on the same choosesParty. If they differed, a user
  // without the field could be stopped by a required party that the form gives no way to enter.
  // The submit handler returns the promise of the save, which lets the form wait for it and learn
  // of a failure.
  return (
    <FormSideModal
      {...dialog}
      size="m"
      icon={post ? <IconEdit /> : <IconPlus />}
      title={t(post ? 'recruiting.form.edit_title_party' : 'recruiting.form.title_party')}
      submitLabel={t(post ? 'common.actions.save' : 'recruiting.form.submit')}
      initialValues={postFormInitialValues(post)}
      validationSchema={postFormSchema(choosesParty)}
      onSubmit={(values, { over }) => save.mutateAsync({ post, values, over })}
    >
      {choosesParty && <PartyField post={post} />}
      <BoundSelectField<PostFormValues>
        name="class"
        multiple
        searchable
        avatarShape="square"
        startIcon={<IconWizardHat />}
        label={t('recruiting.form.class')}
        placeholder={t('recruiting.form.class_placeholder')}
        options={classOptions}
      />
      <BoundSelectField<PostFormValues>
        name="primeTime"
        label={t('recruiting.form.prime_time')}
        placeholder={t('recruiting.form.prime_time_placeholder')}
        options={Object.values(PrimeTime).map((value) => ({
          value,
          label: t(`common.prime_time.${lowerCase(value)}`),
          startIcon: <PrimeTimeIcon primeTime={value} />,
        }))}
      />
      <BoundTextarea<PostFormValues>
        name="comment"
        rows={4}
        label={t('recruiting.form.comment')}
        placeholder={t('recruiting.form.comment_placeholder')}
      />
      <div className={styles.choices}>
        <BoundCheckbox<PostFormValues> name="withMumble" label={t('recruiting.form.with_mumble')} />
        <BoundCheckbox<PostFormValues> name="isMain" label={t('recruiting.form.is_main')} />
      </div>
    </FormSideModal>
  )
}
