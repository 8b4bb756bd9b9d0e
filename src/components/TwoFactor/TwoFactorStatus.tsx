/*
 * Shows whether two-factor sign-in is on, as a coloured dot with a translated label.
 */
import { useTranslation } from 'react-i18next'
import { Status } from '@/components/Status/Status'
import { useTwoFactorState, type TwoFactorSource } from './twoFactorQueries'

export function TwoFactorStatus(source: TwoFactorSource) {
  const { t } = useTranslation()
  const state = useTwoFactorState(source)
  // Without data from the query nothing is drawn, rather than a misleading "disabled".
  if (!state) return null

  return (
    <Status dot color={state.enabled ? 'success' : 'default'}>
      {t(state.enabled ? 'two_factor.enabled' : 'two_factor.disabled')}
    </Status>
  )
}
