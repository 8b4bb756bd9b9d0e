import { useTranslation } from 'react-i18next'
import { Navigate } from 'react-router'
import { LoadingState } from '@/components/LoadingState/LoadingState'

/** The router keeps the current route on screen until the next page's code is there, so a redirect has to show something. */
export function Redirect({ to }: { to: string }) {
  const { t } = useTranslation()
  return (
    <>
      <LoadingState page title={t('common.states.loading')} />
      <Navigate to={to} replace />
    </>
  )
}
