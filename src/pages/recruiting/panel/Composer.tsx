import { RecruitingEventKind } from '@tarnwick/common'
import { useId } from 'react'
import { useTranslation } from 'react-i18next'
import type { RecruitingEventInput } from '@/api/records/recruiting'
import { ChatInput } from '@/components/ChatInput/ChatInput'
import { cx } from '@/utils/cx'
import styles from './Composer.module.css'

const RECRUITING_MESSAGE_MAX_LENGTH = 2000

const TEXT_KEYS = {
  MESSAGE_OUT: {
    placeholder: 'recruiting.composer.message_placeholder',
    send: 'recruiting.composer.send',
    footnote: 'recruiting.composer.message_footnote',
  },
  NOTE: {
    placeholder: 'recruiting.composer.note_placeholder',
    send: 'recruiting.composer.save_note',
    footnote: 'recruiting.composer.note_footnote',
  },
} as const

interface ComposerProps {
  kind: RecruitingEventInput['kind']
  value: string
  /** Takes an update rather than a text, since a send may finish long after the value it started with. */
  onChange: (update: (current: string) => string) => void
  /** Rejects when the text was not sent, having told the user why. */
  onSend: (text: string) => Promise<unknown>
  isSending: boolean
}

export function Composer({ kind, value, onChange, onSend, isSending }: ComposerProps) {
  const { t } = useTranslation()
  const footnoteId = useId()
  const keys = TEXT_KEYS[kind]

  function send() {
    onSend(value.trim()).then(
      // Whatever was typed while the text was on its way is the start of the next one.
      () => onChange((current) => (current.startsWith(value) ? current.slice(value.length).trimStart() : current)),
      () => undefined,
    )
  }

  return (
    <div className={cx(styles.composer, kind === RecruitingEventKind.NOTE && styles.note)}>
      <ChatInput
        value={value}
        onChange={(text) => onChange(() => text)}
        onSend={send}
        isSending={isSending}
        maxLength={RECRUITING_MESSAGE_MAX_LENGTH}
        placeholder={t(keys.placeholder)}
        sendLabel={t(keys.send)}
        aria-describedby={footnoteId}
      />
      <p id={footnoteId} className={styles.footnote}>
        {t(keys.footnote)}
      </p>
    </div>
  )
}
