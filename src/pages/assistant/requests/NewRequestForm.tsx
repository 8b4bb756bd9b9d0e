/*
 * Renders the form for a new feedback request and sends it. Type, title and description live in a
 * draft that the parent owns: an edit goes out through `onDraftChange` and comes back as a prop.
 * Picked files live in `useAttachmentUploads` instead and go when the form unmounts. Submitting
 * sends the trimmed text with the references of the finished uploads. The answer is first merged
 * into the cached list; then `finish` empties the draft and reports the request, unless something
 * was edited meanwhile.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query'
import { FeedbackType } from '@tarnwick/common'
import { type SyntheticEvent, useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { applyAnswer } from '@/api/invalidation'
import type { FeedbackRequest, NewFeedbackRequest } from '@/api/records/feedback'
import { userFeedbackApi } from '@/api/userFeedback'
import { Button } from '@/components/Button/Button'
import { IconBug } from '@/components/icons/IconBug'
import { IconChatFeedback } from '@/components/icons/IconChatFeedback'
import { IconSparklesOutline } from '@/components/icons/IconSparklesOutline'
import { SelectField } from '@/components/SelectField/SelectField'
import { Textarea } from '@/components/Textarea/Textarea'
import { TextField } from '@/components/TextField/TextField'
import { Typography } from '@/components/Typography/Typography'
import { useStableHandlers } from '@/hooks/useStableHandlers'
import { APP_VERSION } from '@/utils/config'
import { areEqual } from '@/utils/records'
import { singleClick } from '@/utils/singleClick'
import { lowerCase } from '@/utils/text'
import { myFeedbackQuery } from '../queries'
import { AttachmentPicker } from './AttachmentPicker'
import styles from './NewRequestForm.module.css'
import { useAttachmentUploads } from './useAttachmentUploads'

const { queryKey } = myFeedbackQuery
const TITLE_MAX_LENGTH = 500

/**
 * Labels are added while rendering, since they need `t`, which is at hand only inside the
 * component.
 */
const FEEDBACK_TYPE_OPTIONS = [
  { value: FeedbackType.BUG, startIcon: <IconBug /> },
  { value: FeedbackType.FEATURE, startIcon: <IconSparklesOutline /> },
  { value: FeedbackType.OTHER, startIcon: <IconChatFeedback /> },
]

type RequestDraft = Pick<NewFeedbackRequest, 'type' | 'title' | 'description'>
/**
 * The draft is set back to this after a send, which also returns the type to a bug report.
 */
export const EMPTY_DRAFT: RequestDraft = { type: FeedbackType.BUG, title: '', description: '' }

interface NewRequestFormProps {
  /** Emptied when it has been sent, and when the form is left while it is on its way. */
  draft: RequestDraft
  onDraftChange: (draft: RequestDraft) => void
  /**
   * Runs on the change events that bubble up to the form, and from `attach`. It carries no values;
   * those go through `onDraftChange`.
   */
  onEdit: () => void
  /** Not called when the form has been left or written in since. */
  onSent: (request: FeedbackRequest) => void
}

export function NewRequestForm({ draft, onDraftChange, onEdit, onSent }: NewRequestFormProps) {
  const { t } = useTranslation()
  const { type, title, description } = draft
  const uploads = useAttachmentUploads()
  const client = useQueryClient()
  // This `onSuccess` belongs to the mutation itself, so it runs even when the form has unmounted.
  // The list gets the new request although `finish` is not reached then.
  const sending = useMutation({
    mutationFn: (body: NewFeedbackRequest) => userFeedbackApi.create({ body }),
    async onSuccess(request) {
      // The new request goes first, and an entry with the same id is dropped, so a list that
      // already holds it does not show it twice. With no list to merge into, it stands alone.
      await applyAnswer(client, queryKey, (list) => ({
        data: [request, ...(list?.data.filter(({ id }) => id !== request.id) ?? [])],
      }))
      // Not awaited: the mutation would otherwise stay pending, and the button disabled, until the
      // refetch is over.
      void client.invalidateQueries({ queryKey })
    },
  })

  // What counts as an edit while sending. The upload entries are part of it, so adding or removing
  // a file keeps the form from being emptied, just as typing does.
  const content = { type, title, description, files: uploads.entries }
  const { finish, leave } = useStableHandlers({
    finish(request: FeedbackRequest, sent: typeof content) {
      if (!areEqual(sent, content)) return
      onDraftChange(EMPTY_DRAFT)
      onSent(request)
    },
    leave() {
      // The callback given to `mutate` is dropped on unmount, so `finish` cannot empty the draft
      // any more. Without this, text that is already on its way would be back when the form is
      // reopened.
      if (sending.isPending) onDraftChange(EMPTY_DRAFT)
    },
  })
  useEffect(() => leave, [leave])
  // Spaces alone do not count as text, though `required` would let them through. A failed upload
  // does not hold up sending: it is no longer uploading, and it has no reference to send.
  const canSend = title.trim() !== '' && description.trim() !== '' && !uploads.isUploading && !sending.isPending

  function handleSubmit(event: SyntheticEvent) {
    event.preventDefault()
    if (!canSend) return
    const body = {
      type,
      title: title.trim(),
      description: description.trim(),
      attachments: uploads.attachments,
      userAgent: navigator.userAgent,
      appVersion: APP_VERSION,
    }
    // `content` is the untrimmed state of this render. Comparing with `body` instead would make a
    // title typed as "Crash " differ from the "Crash" that was sent, and look like an edit.
    sending.mutate(body, { onSuccess: (request) => finish(request, content) })
  }

  // A pasted or dropped file raises no change event.
  function attach(files: File[]) {
    onEdit()
    uploads.add(files)
  }

  return (
    <form className={styles.form} onChange={onEdit} onSubmit={handleSubmit}>
      <Typography tag="h2" type="l-strong">
        {t('feedback.new')}
      </Typography>
      <div className={styles.firstRow}>
        <TextField
          autoFocus
          required
          label={{ text: t('feedback.fields.title'), required: true }}
          placeholder={t('feedback.placeholders.title')}
          maxLength={TITLE_MAX_LENGTH}
          className={styles.title}
          value={title}
          onChange={(text) => onDraftChange({ ...draft, title: text })}
        />
        <SelectField
          label={t('feedback.fields.type')}
          options={FEEDBACK_TYPE_OPTIONS.map((option) => ({
            ...option,
            label: t(`feedback.types.${lowerCase(option.value)}.short`),
          }))}
          className={styles.type}
          value={type}
          onChange={(chosen) => chosen && onDraftChange({ ...draft, type: chosen })}
        />
      </div>
      <Textarea
        required
        rows={6}
        label={{ text: t('feedback.fields.description'), required: true }}
        placeholder={t('feedback.placeholders.description')}
        value={description}
        onChange={(text) => onDraftChange({ ...draft, description: text })}
      />
      <AttachmentPicker uploads={{ ...uploads, add: attach }} />
      <div className={styles.footer}>
        {uploads.isUploading && (
          <Typography type="xs-body" color="tertiary">
            {t('feedback.attachments.wait')}
          </Typography>
        )}
        <Button type="submit" disabled={!canSend} onClick={singleClick()}>
          {t(sending.isPending ? 'feedback.submitting' : 'feedback.submit')}
        </Button>
      </div>
    </form>
  )
}
