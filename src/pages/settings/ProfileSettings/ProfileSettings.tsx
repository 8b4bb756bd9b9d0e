import { queryKeys } from '@/api/queryKeys'
import { userTwoFactorApi } from '@/api/twoFactor'
import { usersApi } from '@/api/users'
import { ChangePasswordForm } from '@/components/ChangePasswordForm/ChangePasswordForm'
import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'
import { TwoFactorSettings } from '@/components/TwoFactor/TwoFactorSettings'
import { TwoFactorStatus } from '@/components/TwoFactor/TwoFactorStatus'

export function ProfileSettings() {
  return (
    <>
      <NotBuiltYet name="ProfileSettings" />
      <ChangePasswordForm changePassword={(body) => usersApi.updateMyPassword({ body })} />
      <TwoFactorStatus api={userTwoFactorApi} queryKey={queryKeys.myTwoFactor} />
      <TwoFactorSettings api={userTwoFactorApi} queryKey={queryKeys.myTwoFactor} />
    </>
  )
}
