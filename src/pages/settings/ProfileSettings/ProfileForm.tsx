import { useQueryClient, type UseQueryResult } from '@tanstack/react-query'
import { CharacterClass } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { invalidateMemberQueries } from '@/api/invalidation'
import { usersApi } from '@/api/users'
import { Button } from '@/components/Button/Button'
import { BoundSelectField } from '@/components/form/BoundSelectField'
import { BoundTextField } from '@/components/form/BoundTextField'
import { Form } from '@/components/form/Form'
import { matches, maxLength, minLength, required } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'
import { IconAt } from '@/components/icons/IconAt'
import { IconUser } from '@/components/icons/IconUser'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import type { CurrentUser } from '@/store/currentUser'
import { ALPHANUMERIC_REGEX } from '@/utils/logins'
import { enumToOption } from '@/utils/options'
import { applyToMe } from '../queries'
import styles from './ProfileSettings.module.css'
import { SettingsRow } from './SettingsRow'

interface ProfileValues {
  login: string
  nickname: string
  class: CharacterClass
}

const NAME_RULES = [required(), minLength(2), maxLength(16)]
const NEW_LOGIN_RULES = [matches(ALPHANUMERIC_REGEX, 'common.validation.alphanumeric_only'), ...NAME_RULES]

/** A login that is older than the rules may be kept. */
const profileSchema =
  (currentLogin: string): FormSchema<ProfileValues> =>
  ({ login }) => ({
    login: login === currentLogin ? [required()] : NEW_LOGIN_RULES,
    nickname: NAME_RULES,
    class: [required()],
  })

export function ProfileForm({ read }: { read: UseQueryResult<CurrentUser> }) {
  const { t, i18n } = useTranslation()
  const client = useQueryClient()
  const user = read.data
  const save = useMutationWithToast({
    async mutationFn(body: ProfileValues) {
      await usersApi.updateMe({ body })
      await applyToMe(client, body)
    },
    onDone: () => invalidateMemberQueries(client),
    success: 'profile_settings.profile.update_success',
    failure: 'profile_settings.profile.update_error',
  })

  const initialValues: ProfileValues = {
    login: user?.login ?? '',
    nickname: user?.nickname ?? '',
    class: user?.class ?? CharacterClass.ADVENTURER,
  }
  const classOptions = Object.values(CharacterClass)
    .map((value) => enumToOption(value, t))
    .toSorted((a, b) => a.label.localeCompare(b.label, i18n.language))

  return (
    <SettingsRow
      id="character"
      title={t('profile_settings.profile.title')}
      description={t('profile_settings.profile.description')}
    >
      <Form
        className={styles.fields}
        initialValues={initialValues}
        // Only the first: the user is read on every return to the window, which may be by the click on Save.
        reads={user ? undefined : [read]}
        validationSchema={profileSchema(initialValues.login)}
        onSubmit={(values) => save.mutateAsync(values)}
      >
        {({ dirty }) => (
          <>
            <BoundTextField
              name="nickname"
              label={t('profile_settings.profile.nickname')}
              placeholder={t('profile_settings.profile.nickname_placeholder')}
              startIcon={<IconAt />}
            />
            <BoundTextField
              name="login"
              label={t('profile_settings.profile.login')}
              placeholder={t('profile_settings.profile.login_placeholder')}
              startIcon={<IconUser />}
            />
            <BoundSelectField
              name="class"
              avatarShape="square"
              className={styles.wide}
              label={t('profile_settings.profile.class')}
              helperText={t('profile_settings.profile.boost_warning')}
              options={classOptions}
            />
            {dirty && (
              <Button type="submit" size="s" className={styles.submit} disabled={save.isPending}>
                {t('profile_settings.profile.save_changes')}
              </Button>
            )}
          </>
        )}
      </Form>
    </SettingsRow>
  )
}
