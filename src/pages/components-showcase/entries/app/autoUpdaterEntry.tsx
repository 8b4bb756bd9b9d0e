/*
 * Shows the updater's modal in three fixed states, without running any update. Each demo names a
 * state, AutoUpdaterDemo looks its texts and icon up in VIEWS, and DialogDemo supplies the button
 * and the open flag. TransferBox is added for the states that have transfer figures.
 */
import type { ReactNode } from 'react'
import { IconDanger } from '@/components/icons/IconDanger'
import { IconSuccess } from '@/components/icons/IconSuccess'
import { Modal } from '@/components/Modal/Modal'
import { Progress } from '@/components/Progress/Progress'
import { Spinner } from '@/components/Spinner/Spinner'
import { Typography } from '@/components/Typography/Typography'
import { DialogDemo } from '../../demo/DialogDemo'
import { Column } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'
import styles from './shellCopies.module.css'

/**
 * Percent is a number because it feeds the progress bar, while the amount and speed are ready-made
 * text.
 */
interface Transfer {
  status: string
  percent: number
  amount: string
  speed?: string
}

/**
 * A view without a transfer shows just the icon, title and message, as the error state does.
 */
interface UpdateView {
  button: string
  icon: ReactNode
  title: string
  message: string
  transfer?: Transfer
}

/**
 * Adding a state here makes the compiler demand a view for it, since VIEWS is a Record over this
 * union.
 */
type UpdateState = 'downloading' | 'downloaded' | 'error'

/**
 * The percentages are written by hand to agree with the amounts: 23.5 of 52.0 is about 45 percent.
 * Change both together, as nothing computes one from the other.
 */
const VIEWS: Record<UpdateState, UpdateView> = {
  downloading: {
    button: 'Show Downloading',
    icon: <Spinner size="l" />,
    title: 'Update Available',
    message: 'A new version is being downloaded. Please wait...',
    transfer: { status: 'Downloading...', percent: 45, amount: '23.5 MB / 52.0 MB', speed: '2.4 MB/s' },
  },
  downloaded: {
    button: 'Show Downloaded',
    icon: <IconSuccess size={48} className={styles.success} />,
    title: 'Ready to Install',
    message: 'The update has been downloaded. Restart to apply changes.',
    transfer: { status: 'Complete', percent: 100, amount: '52.0 MB / 52.0 MB' },
  },
  error: {
    button: 'Show Error',
    icon: <IconDanger size={48} className={styles.danger} />,
    title: 'Update Failed',
    message: 'Failed to download update. Check your connection.',
  },
}

/**
 * The status doubles as the progress bar's accessible name. A finished transfer has no speed, so
 * the lower row then holds the amount alone.
 */
function TransferBox({ status, percent, amount, speed }: Transfer) {
  return (
    <div className={styles.progress}>
      <div className={styles.ends}>
        <Typography type="s-midi" color="secondary">
          {status}
        </Typography>
        <Typography type="s-midi" color="accent">
          {percent}%
        </Typography>
      </div>
      <Progress value={percent} aria-label={status} />
      <div className={styles.ends}>
        <Typography type="xs-body" color="tertiary">
          {amount}
        </Typography>
        {speed && (
          <Typography type="xs-body" color="tertiary">
            {speed}
          </Typography>
        )}
      </div>
    </div>
  )
}

/**
 * The modal has no close button and none of its content closes it, so closing is left to the
 * onClose passed in with the dialog props.
 */
function AutoUpdaterDemo({ state }: { state: UpdateState }) {
  const { button, icon, title, message, transfer } = VIEWS[state]
  return (
    <DialogDemo button={button}>
      {(dialog) => (
        <Modal {...dialog} showCloseButton={false} aria-label={title}>
          <Column gap={20}>
            <div className={styles.lead}>
              <span className={styles.mark}>{icon}</span>
              <Column gap={4}>
                <Typography type="xl-strong">{title}</Typography>
                <Typography type="m-body" color="secondary">
                  {message}
                </Typography>
              </Column>
            </div>
            {transfer && <TransferBox {...transfer} />}
          </Column>
        </Modal>
      )}
    </DialogDemo>
  )
}

/**
 * The props table is empty, and each demo picks its view through the state prop.
 */
export const autoUpdaterEntry: ShowcaseEntry = {
  id: 'auto-updater',
  name: 'AutoUpdater',
  category: 'app',
  description: 'Shows update progress modal during Electron app updates.',
  props: [],
  demos: [
    { title: 'Downloading', render: () => <AutoUpdaterDemo state="downloading" /> },
    { title: 'Downloaded', render: () => <AutoUpdaterDemo state="downloaded" /> },
    { title: 'Error', render: () => <AutoUpdaterDemo state="error" /> },
  ],
}
