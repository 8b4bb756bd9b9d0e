/*
 * Edits the signed-in user's nickname, login and class. The user record is cut down to these three
 * values to fill the form, and on submit the values are combined with the latest stored ones,
 * sent, and written to the cached user. The values that were sent then become the form's new
 * starting point, which makes it clean again and hides the save button. A failed save leaves what
 * was typed in place.
 */
import { useQueryClient } from '@tanstack/react-query'
import { CharacterClass } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { fetchMe } from '@/api/fetchMe'
import { invalidateMemberQueries } from '@/api/invalidation'
import { queryKeys } from '@/api/queryKeys'
import { readLatest } from '@/api/readLatest'
import { usersApi } from '@/api/users'
import { Button } from '@/components/Button/Button'
import { BoundSelectField } from '@/components/form/BoundSelectField'
import { BoundTextField } from '@/components/form/BoundTextField'
import { Form } from '@/components/form/Form'
import { matches, maxLength, minLength, required, trimmed } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'
import type { FormSave } from '@/components/form/types'
import { IconAt } from '@/components/icons/IconAt'
import { IconUser } from '@/components/icons/IconUser'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import type { CurrentUser } from '@/store/currentUser'
import { ALPHANUMERIC_REGEX } from '@/utils/logins'
import { enumToOption } from '@/utils/options'
import { applyToMe } from '../queries'
import styles from './ProfileSettings.module.css'
import { SettingsRow } from './SettingsRow'

/**
 * The form's fields and also the shape of the update's body, so a field added here is both
 * validated and sent.
 */
interface ProfileValues {
  login: string
  nickname: string
  class: CharacterClass
}

/**
 * Picks the three fields out of a larger record, and fills the gaps while there is no user: empty
 * strings and the `ADVENTURER` class. It serves both the initial values and the freshly read ones,
 * so the two have the same shape.
 */
const toValues = (user: Partial<CurrentUser> | undefined): ProfileValues => ({
  login: user?.login ?? '',
  nickname: user?.nickname ?? '',
  class: user?.class ?? CharacterClass.ADVENTURER,
})

/**
 * Shared by the nickname and by a changed login, so a new length bound here affects both.
 */
const NAME_RULES = [trimmed(required()), minLength(2), maxLength(16)]
/**
 * The character rule applies to logins alone; nicknames may contain other characters.
 */
const NEW_LOGIN_RULES = [matches(ALPHANUMERIC_REGEX, 'common.validation.alphanumeric_only'), ...NAME_RULES]

/** A login that is older than the rules may be kept. */
const profileSchema =
  (currentLogin: string): FormSchema<ProfileValues> =>
  ({ login }) => ({
    login: login === currentLogin ? [required()] : NEW_LOGIN_RULES,
    nickname: NAME_RULES,
    class: [required()],
  })

interface ProfileFormProps {
  user: CurrentUser | undefined
  /** When the user was last read. */
  readAt: number
}

/**
 * The submit handler resets the form only after `mutateAsync` resolves. If it rejects, the reset
 * is skipped, so the form stays dirty and the button remains for another try.
 */
export function ProfileForm({ user, readAt }: ProfileFormProps) {
  const { t, i18n } = useTranslation()
  const client = useQueryClient()
  const save = useMutationWithToast({
    async mutationFn({ values, over }: FormSave<ProfileValues>) {
      const known: Partial<CurrentUser> = values
      // The body is built over what `readLatest` returns, not over the `user` prop, which may have
      // aged while the form was open. `toValues` drops the rest of the user record, so roles, clan
      // data and the like are not sent back.
      const body = over(toValues(await readLatest(known, { queryKey: queryKeys.me, queryFn: fetchMe })))
      await usersApi.updateMe({ body })
      // Must follow the update: a rejected request throws on the line above, and the cached user
      // keeps its old values.
      await applyToMe(client, body)
      // Returned for `resetForm`. It is the body that was sent, which can differ from the
      // submitted values once they are combined with the latest ones.
      return body
    },
    onDone: () => invalidateMemberQueries(client),
    success: 'profile_settings.profile.update_success',
    failure: 'profile_settings.profile.update_error',
  })

  // The login found here is the one the schema lets through unchanged. A stored login of one
  // character passes as long as it is not edited, though the minimum of 2 would refuse it as a new
  // one.
  const initialValues = toValues(user)
  // Sorted by the translated label under the rules of the current language, so the order of the
  // classes can differ from one language to another.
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
        readAt={readAt}
        validationSchema={profileSchema(initialValues.login)}
        onSubmit={async (values, { over, resetForm }) =>
          resetForm({ values: await save.mutateAsync({ values, over }) })
        }
      >
        {({ dirty, isSubmitting }) => (
          <>
            <BoundTextField<ProfileValues>
              name="nickname"
              label={t('profile_settings.profile.nickname')}
              placeholder={t('profile_settings.profile.nickname_placeholder')}
              startIcon={<IconAt />}
            />
            <BoundTextField<ProfileValues>
              name="login"
              label={t('profile_settings.profile.login')}
              placeholder={t('profile_settings.profile.login_placeholder')}
              startIcon={<IconUser />}
            />
            <BoundSelectField<ProfileValues>
              name="class"
              avatarShape="square"
              className={styles.wide}
              label={t('profile_settings.profile.class')}
              helperText={t('profile_settings.profile.boost_warning')}
              options={classOptions}
            />
            {dirty && (
              <Button type="submit" size="s" className={styles.submit} disabled={isSubmitting}>
                {t('profile_settings.profile.save_changes')}
              </Button>
            )}
          </>
        )}
      </Form>
    </SettingsRow>
  )
}
