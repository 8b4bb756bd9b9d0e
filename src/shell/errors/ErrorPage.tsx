/*
 * Draws a full-page error card with a title, a description and a button that reloads the page. It
 * holds no state and looks up no translations itself.
 */
import { Button } from '@/components/Button/Button'
import { IconRotate } from '@/components/icons/IconRotate'
import { IconWarning } from '@/components/icons/IconWarning'
import { Typography } from '@/components/Typography/Typography'
import styles from './ErrorPage.module.css'

/**
 * Each text falls back to English on its own. A caller with another language should give all
 * three, or the card mixes languages.
 */
interface ErrorPageProps {
  title?: string
  description?: string
  reloadLabel?: string
}

/** Its texts are built in, because it has to work when the catalogue does not. */
export function ErrorPage({
  title = 'Something went wrong',
  description = 'An unexpected error occurred. The error has been reported automatically.',
  reloadLabel = 'Reload Page',
}: ErrorPageProps) {
  // Reloading starts the program afresh, so whatever the page held only in memory is lost.
  return (
    <main className={styles.page}>
      <div className={styles.card}>
        <div className={styles.header}>
          <div className={styles.badge}>
            <IconWarning size={32} aria-hidden />
          </div>
          <div className={styles.texts}>
            <Typography tag="h1" type="2xl-strong">
              {title}
            </Typography>
            <Typography tag="p" color="secondary">
              {description}
            </Typography>
          </div>
        </div>
        <Button startIcon={<IconRotate />} onClick={() => window.location.reload()}>
          {reloadLabel}
        </Button>
      </div>
    </main>
  )
}
