/*
 * Shows a small form for a new event type inside the event's own form. Title and picture address
 * live in local state, apart from the event's values, and reach the server only through the create
 * button. On success the new id is written to the form's `partyEventTypeId` and the panel closes;
 * going back closes it without touching that field. Local drafts are lost when the parent stops
 * rendering the panel.
 */
import { useEffect, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { PartyEventType } from '@/api/records/partySplit'
import { Avatar } from '@/components/Avatar/Avatar'
import { Divider } from '@/components/Divider/Divider'
import { useField } from '@/components/form/useField'
import { IconChevron } from '@/components/icons/IconChevron'
import { IconImage } from '@/components/icons/IconImage'
import { IconPlus } from '@/components/icons/IconPlus'
import { TextButton } from '@/components/TextButton/TextButton'
import { TextField } from '@/components/TextField/TextField'
import { useSingleFlight } from '@/hooks/useSingleFlight'
import { useCreateEventType } from '../queries'
import styles from './events.module.css'

/** Creates a type without leaving the event's form, and makes it the form's choice. */
export function NewEventTypeFields({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation()
  const typeField = useField<string>('partyEventTypeId')
  const [title, setTitle] = useState('')
  const [imageUrl, setImageUrl] = useState('')
  // The trimmed values feed the preview, the button's check and the request alike, so a title of
  // three spaces counts as empty and keeps the button disabled.
  const type = { title: title.trim(), imageUrl: imageUrl.trim() }
  const creation = useSingleFlight(useCreateEventType())

  // Runs with the created type. The id is turned into text because the form keeps its choice as a
  // string, as toPartyEventValues does; toPartyEventInput makes it a number again on saving.
  function choose({ id }: PartyEventType) {
    typeField.setValue(String(id))
    onClose()
  }

  // The select that led here is now disabled and cannot hold the focus.
  const titleRef = useRef<HTMLInputElement>(null)
  // The empty dependency list runs this once per mount, so later typing in the address field does
  // not pull the focus back to the title. The panel is mounted anew each time adding begins, so
  // the focus moves then too.
  useEffect(() => titleRef.current?.focus(), [])

  return (
    <div className={styles.newType}>
      <Divider label={t('party_events.add_type_modal.title')} />
      <Avatar
        size="xl"
        shape="square"
        className={styles.preview}
        src={type.imageUrl}
        placeholder={<IconImage />}
        aria-hidden
      />
      <TextField
        ref={titleRef}
        label={{ text: t('party_events.add_type_modal.fields.title'), required: true }}
        placeholder={t('party_events.add_type_modal.placeholders.title')}
        value={title}
        onChange={setTitle}
      />
      <TextField
        label={{ text: t('party_events.add_type_modal.fields.image_url'), required: true }}
        placeholder={t('party_events.add_type_modal.placeholders.image_url')}
        helperText={t('party_events.add_type_modal.image_hint')}
        value={imageUrl}
        onChange={setImageUrl}
      />
      <div className={styles.buttons}>
        <TextButton variant="muted" startIcon={<IconChevron direction="left" />} onClick={onClose}>
          {t('common.actions.back')}
        </TextButton>
        <TextButton
          variant="success"
          startIcon={<IconPlus />}
          disabled={!type.title || !type.imageUrl || creation.isPending}
          onClick={() => creation.mutate(type, choose)}
        >
          {t(creation.isPending ? 'common.saving' : 'party_events.add_type_modal.create')}
        </TextButton>
      </div>
    </div>
  )
}
