/*
 * Renders the administrator's own settings: the stored login as a heading, a password form and the
 * two-factor controls. The page keeps no state of its own; it passes the admin endpoints to shared
 * components, which do the work.
 */
import { useTranslation } from 'react-i18next'
import { adminApi } from '@/api/admin'
import { queryKeys } from '@/api/queryKeys'
import { adminTwoFactorApi } from '@/api/twoFactor'
import { Card } from '@/components/Card/Card'
import { ChangePasswordForm } from '@/components/ChangePasswordForm/ChangePasswordForm'
import { IconShieldBadge } from '@/components/icons/IconShieldBadge'
import { IconTile } from '@/components/IconTile/IconTile'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { TwoFactorSettings } from '@/components/TwoFactor/TwoFactorSettings'
import { TwoFactorStatus } from '@/components/TwoFactor/TwoFactorStatus'
import { Typography } from '@/components/Typography/Typography'
import { getStoredUser } from '@/store/session'
import styles from './AdminSettingsPage.module.css'

/**
 * Spread into both the status in the card's corner and the settings in its body. They must get the
 * same query key, because that key is what lets them read one cache entry.
 */
const TWO_FACTOR = { api: adminTwoFactorApi, queryKey: queryKeys.adminTwoFactor }

export function AdminSettingsPage() {
  const { t } = useTranslation()
  // With no stored user the title is undefined and the rest of the page still renders. The form
  // knows nothing of the admin API: it gets a function that wraps its body into the request.
  return (
    <Page narrow>
      <PageHeader
        startSlot={<IconTile icon={<IconShieldBadge />} className={styles.emblem} />}
        title={getStoredUser()?.login}
        subtitle={
          <Typography type="s-body" color="accent">
            {t('common.roles.admin')}
          </Typography>
        }
      />
      <Card padding="m" title={t('profile_settings.password.title')}>
        <Typography tag="p" type="s-body" color="secondary" className={styles.description}>
          {t('profile_settings.password.description')}
        </Typography>
        <ChangePasswordForm changePassword={(body) => adminApi.updateMyPassword({ body })} />
      </Card>
      <Card padding="m" title={t('two_factor.title')} actions={<TwoFactorStatus {...TWO_FACTOR} />}>
        <Typography tag="p" type="s-body" color="secondary" className={styles.description}>
          {t('two_factor.description')}
        </Typography>
        <TwoFactorSettings {...TWO_FACTOR} />
      </Card>
    </Page>
  )
}
