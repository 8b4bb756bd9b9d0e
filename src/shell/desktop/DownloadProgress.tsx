/*
 * Shows how far a download has come: a label with the percentage, a bar, and the transferred and
 * total size with the speed. Missing figures count as zero, so before the first report it reads 0%
 * and 0.0 MB / 0.0 MB.
 */
import { useTranslation } from 'react-i18next'
import { Progress } from '@/components/Progress/Progress'
import { Typography } from '@/components/Typography/Typography'
import type { UpdateProgress } from '@host/messages'
import styles from './AutoUpdater.module.css'

const BYTES_PER_MEGABYTE = 1024 * 1024

/**
 * One decimal is always shown: 5,242,880 bytes become "5.0 MB", and 1,572,864 become "1.5 MB".
 */
const formatMegabytes = (bytes: number) => `${(bytes / BYTES_PER_MEGABYTE).toFixed(1)} MB`
const formatMegabytesPerSecond = (bytesPerSecond: number) => `${formatMegabytes(bytesPerSecond)}/s`

interface DownloadProgressProps {
  progress: Partial<UpdateProgress> | undefined
  isDone: boolean
}

export function DownloadProgress({ progress = {}, isDone }: DownloadProgressProps) {
  const { t } = useTranslation()
  const { total = 0, transferred = 0, bytesPerSecond = 0 } = progress
  // The last report may have come before the end, say at 97.6, so a finished download is set to
  // 100 here, and its transferred size is shown as the total.
  const percent = isDone ? 100 : (progress.percent ?? 0)

  return (
    <div className={styles.progress}>
      <div className={styles.line}>
        <Typography type="s-midi">{t(isDone ? 'auto_updater.complete' : 'auto_updater.downloading')}</Typography>
        <Typography type="s-strong" color="accent">
          {Math.round(percent)}%
        </Typography>
      </div>
      <Progress value={percent} />
      <div className={styles.line}>
        <Typography type="xs-body" color="tertiary">
          {formatMegabytes(isDone ? total : transferred)} / {formatMegabytes(total)}
        </Typography>
        {!isDone && bytesPerSecond > 0 && (
          <Typography type="xs-body" color="tertiary">
            {formatMegabytesPerSecond(bytesPerSecond)}
          </Typography>
        )}
      </div>
    </div>
  )
}
