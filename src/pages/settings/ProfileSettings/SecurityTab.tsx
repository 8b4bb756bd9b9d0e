/*
 * Holds the two security sections, the password and two-factor sign-in. The password form appears
 * once its button is pressed, while the two-factor section shows a status beside its title and the
 * settings below. The ids of the rows are the anchors that the profile links and the hash
 * scrolling look for.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { queryKeys } from '@/api/queryKeys'
import { userTwoFactorApi } from '@/api/twoFactor'
import { usersApi } from '@/api/users'
import { ChangePasswordForm } from '@/components/ChangePasswordForm/ChangePasswordForm'
import { IconLock } from '@/components/icons/IconLock'
import { TextButton } from '@/components/TextButton/TextButton'
import { TwoFactorSettings } from '@/components/TwoFactor/TwoFactorSettings'
import { TwoFactorStatus } from '@/components/TwoFactor/TwoFactorStatus'
import styles from './ProfileSettings.module.css'
import { SettingsRow } from './SettingsRow'

export function SecurityTab() {
  const { t } = useTranslation()
  // Only ever turned on here, so an opened form stays until this component unmounts. Switching
  // tabs does not cause that, because the page merely hides the tab.
  const [isChangingPassword, setChangingPassword] = useState(false)
  // Passed whole to both the status and the settings, so they work with the same API and the same
  // query key.
  const twoFactor = { api: userTwoFactorApi, queryKey: queryKeys.myTwoFactor }

  return (
    <>
      <SettingsRow
        id="password"
        title={t('profile_settings.password.title')}
        description={t('profile_settings.password.description')}
      >
        {isChangingPassword ? (
          <ChangePasswordForm changePassword={(body) => usersApi.updateMyPassword({ body })} />
        ) : (
          <TextButton className={styles.flush} startIcon={<IconLock />} onClick={() => setChangingPassword(true)}>
            {t('profile_settings.password.change_button')}
          </TextButton>
        )}
      </SettingsRow>
      <SettingsRow
        id="two-factor"
        title={t('two_factor.title')}
        description={t('two_factor.description')}
        aside={<TwoFactorStatus {...twoFactor} />}
      >
        <TwoFactorSettings {...twoFactor} />
      </SettingsRow>
    </>
  )
}
