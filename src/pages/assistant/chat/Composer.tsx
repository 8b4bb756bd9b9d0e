/*
 * Collects the next question: typed text, pictures from the file chooser or the clipboard, and
 * below them a line with the remaining quota. The draft and the pending pictures live in the
 * session; this code passes changes to it and calls sendQuestion with the draft. Text or pictures
 * alone are enough to send, as long as the session is not busy. Focusing the field returns the
 * panel from the history to the conversation.
 */
import { useQuery } from '@tanstack/react-query'
import { AI_QUESTION_MAX_LENGTH } from '@tarnwick/common'
import type { ClipboardEvent, Ref } from 'react'
import { useTranslation } from 'react-i18next'
import { ChatInput } from '@/components/ChatInput/ChatInput'
import { useFileIntake } from '@/components/FileUploader/useFileIntake'
import { IconClose } from '@/components/icons/IconClose'
import { IconPaperclip } from '@/components/icons/IconPaperclip'
import { Typography } from '@/components/Typography/Typography'
import { quotaQuery } from '../queries'
import {
  ASSISTANT_IMAGE_TYPES,
  MAX_ASSISTANT_SCREENSHOTS,
  type PendingScreenshots,
} from '../screenshots/usePendingScreenshots'
import { questionsLeft } from './askRules'
import styles from './Composer.module.css'
import { PanelButton } from './PanelButton'
import type { ChatSession } from './useChatSession'

interface ComposerProps {
  ref: Ref<HTMLTextAreaElement>
  session: ChatSession
  /**
   * Runs once the attach promise has resolved; ChatPanel uses it to put the focus back into the
   * field.
   */
  onAttached: () => void
}

export function Composer({ ref, session, onAttached }: ComposerProps) {
  const { t } = useTranslation()
  const { draft, screenshots } = session
  // A waitingId of any chat counts, not just of the one shown. It marks the input as sending and
  // disables the paperclip.
  const isSending = session.waitingId !== undefined
  const { inputProps, openChooser } = useFileIntake(attach)

  /** False when there is no picture among the files. */
  function attach(files: File[]): boolean {
    // Files of other types are left out: an accepted picture that comes together with a text file
    // is attached alone.
    const pictures = files.filter((file) => ASSISTANT_IMAGE_TYPES.includes(file.type))
    if (pictures.length > 0) void screenshots.attach(pictures).then(onAttached)
    return pictures.length > 0
  }

  function handlePaste(event: ClipboardEvent) {
    // Only a paste with pictures is stopped. Plain text brings no files, so attach returns false
    // and the browser inserts the text as usual.
    if (attach([...event.clipboardData.files])) event.preventDefault()
  }

  return (
    <div className={styles.composer}>
      {screenshots.list.length > 0 && <Thumbnails screenshots={screenshots} />}
      {screenshots.notice && (
        <p role="alert">
          <Typography type="xs-body" color="warning">
            {screenshots.notice}
          </Typography>
        </p>
      )}
      <input {...inputProps} multiple accept={ASSISTANT_IMAGE_TYPES.join(',')} />
      <ChatInput
        ref={ref}
        value={draft}
        placeholder={t('ai_assistant.placeholder')}
        sendLabel={t('ai_assistant.send')}
        maxLength={AI_QUESTION_MAX_LENGTH}
        canSend={!session.isBusy && (draft.trim() !== '' || screenshots.list.length > 0)}
        isSending={isSending}
        onChange={session.setDraft}
        onSend={() => void session.sendQuestion(draft)}
        onFocus={() => session.setHistoryShown(false)}
        onPaste={handlePaste}
        startSlot={
          <PanelButton
            icon={<IconPaperclip />}
            label={t('ai_assistant.images.attach')}
            disabled={isSending || screenshots.list.length >= MAX_ASSISTANT_SCREENSHOTS}
            onClick={openChooser}
          />
        }
      />
      <QuotaLine />
    </div>
  )
}

/**
 * The numbers shown follow the position, so removing the first of three makes the others 1 and 2,
 * while the ids used as keys stay with their pictures.
 */
function Thumbnails({ screenshots }: { screenshots: PendingScreenshots }) {
  const { t } = useTranslation()
  return (
    <ul aria-label={t('ai_assistant.images.list')} className={styles.thumbs}>
      {screenshots.list.map(({ id, url }, index) => (
        <li key={id} className={styles.thumb}>
          <img src={url} alt={t('ai_assistant.images.screenshot', { number: index + 1 })} />
          <PanelButton
            size="xs"
            variant="secondary"
            icon={<IconClose />}
            label={t('ai_assistant.images.remove', { number: index + 1 })}
            className={styles.thumbRemove}
            onClick={() => screenshots.remove(id)}
          />
        </li>
      ))}
    </ul>
  )
}

/** Mounted with the panel, so the quota is read anew at every opening and never while the panel is closed. */
function QuotaLine() {
  const { t } = useTranslation()
  const { data: quota } = useQuery(quotaQuery)
  if (!quota) return null
  // With 18 of 20 questions used, left is 2 and isLow is true, so the line takes the warning
  // colour.
  const { left, isLow } = questionsLeft(quota)
  return (
    <Typography tag="p" type="xs-body" align="center" color={isLow ? 'warning' : 'tertiary'}>
      {t('ai_assistant.quota', { left, limit: quota.limit })}
    </Typography>
  )
}
