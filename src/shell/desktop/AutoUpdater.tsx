/*
 * Turns the host's update events into a modal dialog. Each event is stored as the status, looked
 * up in the table of stages, and drawn as an icon, a title and a text, with either the download's
 * progress or a close button below. Nothing here starts or steers the update; the component only
 * listens.
 */
import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { IconDanger } from '@/components/icons/IconDanger'
import { IconSuccess } from '@/components/icons/IconSuccess'
import { Modal } from '@/components/Modal/Modal'
import { Spinner } from '@/components/Spinner/Spinner'
import { Typography } from '@/components/Typography/Typography'
import { desktopBridge } from '@/store/desktopBridge'
import { clearSession } from '@/store/session'
import type { UpdateProgress, UpdateStatus } from '@host/messages'
import { DownloadProgress } from './DownloadProgress'
import styles from './AutoUpdater.module.css'

/**
 * Shared by two events, so the dialog keeps its look when the first progress report follows the
 * announcement.
 */
const DOWNLOADING = {
  icon: <Spinner size="l" />,
  title: 'auto_updater.title',
  text: 'auto_updater.downloading_desc',
} as const

/** What the dialog shows after each of the host's events; the others close it. */
const STAGES = {
  CHECKING: undefined,
  NOT_AVAILABLE: undefined,
  AVAILABLE: DOWNLOADING,
  PROGRESS: DOWNLOADING,
  DOWNLOADED: {
    icon: <IconSuccess size={48} className={styles.success} />,
    title: 'auto_updater.ready_title',
    text: 'auto_updater.downloaded_desc',
  },
  ERROR: {
    icon: <IconDanger size={48} className={styles.danger} />,
    title: 'auto_updater.error_title',
    text: 'auto_updater.error_desc',
  },
} as const

/** Shows the self-update that the host runs on its own. */
export function AutoUpdater() {
  const { t } = useTranslation()
  const [status, setStatus] = useState<UpdateStatus>()
  // Kept apart from the status so that the last figures outlive their event: after DOWNLOADED the
  // total size is still shown.
  const [progress, setProgress] = useState<UpdateProgress>()

  // The effect returns what `on` returns, so the listener is removed on unmount. The empty list
  // keeps one subscription for the component's lifetime.
  useEffect(
    () =>
      desktopBridge.on('update-message', (message) => {
        setStatus(message)
        if (message.event === 'PROGRESS') setProgress(message.data.progress)
        // The host restarts the program in a moment, and the new version starts signed out.
        if (message.event === 'DOWNLOADED') clearSession()
      }),
    [],
  )

  // Undefined before the first event and for stages without content, and either case closes the
  // dialog.
  const stage = status && STAGES[status.event]
  // Only a failure can be dismissed; otherwise an unreachable feed would lock the program.
  const hasFailed = status?.event === 'ERROR'

  // Clearing the status closes the dialog until the host's next event sets it again. The check
  // makes a close request during a download do nothing.
  function dismiss() {
    if (hasFailed) setStatus(undefined)
  }

  // The modal's own close button and the click beside it are off throughout. Escape works after a
  // failure only, as does the button drawn below.
  return (
    <Modal
      open={Boolean(stage)}
      onClose={dismiss}
      size="s"
      showCloseButton={false}
      closeOnOverlay={false}
      closeOnEscape={hasFailed}
      aria-label={stage && t(stage.title)}
    >
      {stage && (
        <div className={styles.content}>
          <div className={styles.icon} aria-hidden>
            {stage.icon}
          </div>
          <Typography tag="h2" type="l-strong">
            {t(stage.title)}
          </Typography>
          <Typography tag="p" color="secondary" className={styles.text}>
            {t(stage.text, { error: hasFailed ? status.data.error : '' })}
          </Typography>
          {hasFailed ? (
            <Button variant="secondary" size="s" onClick={dismiss}>
              {t('common.actions.close')}
            </Button>
          ) : (
            <DownloadProgress progress={progress} isDone={status.event === 'DOWNLOADED'} />
          )}
        </div>
      )}
    </Modal>
  )
}
