import type { ErrorInfo } from 'react'
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconRotate } from '@/components/icons/IconRotate'
import { IconWarning } from '@/components/icons/IconWarning'
import { isChunkLoadError, reportCrash } from './crashReport'
import { ErrorBoundary } from './ErrorBoundary'
import styles from './ErrorPage.module.css'

/** Keeps a page's failure inside the page area, so that the frame stays usable. */
export class PageErrorBoundary extends ErrorBoundary {
  override componentDidCatch(error: unknown, info: ErrorInfo) {
    // Code that could not be fetched is the network's fault, not a bug.
    if (!isChunkLoadError(error)) reportCrash(error, info)
  }

  override render() {
    return this.state.hasFailed ? <PageErrorView /> : this.props.children
  }
}

function PageErrorView() {
  const { t } = useTranslation()

  return (
    <div role="alert" className={styles.pageNotice}>
      <EmptyState
        icon={<IconWarning />}
        title={t('common.page_error.title')}
        description={t('common.page_error.description')}
        action={
          <Button size="s" startIcon={<IconRotate />} onClick={() => window.location.reload()}>
            {t('common.page_error.retry')}
          </Button>
        }
      />
    </div>
  )
}
