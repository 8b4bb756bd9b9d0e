/*
 * Shows the first step of signing in: login, password and a box for remembering the login. The
 * form holds the two texts and checks them against the schema, while the state of the box belongs
 * to the caller and is not among the submitted values.
 */
import { matches, required } from '@/components/form/rules'
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { Checkbox } from '@/components/Checkbox/Checkbox'
import { BoundTextField } from '@/components/form/BoundTextField'
import { Form } from '@/components/form/Form'
import type { FormSchema } from '@/components/form/schema'
import { IconLock } from '@/components/icons/IconLock'
import { IconUser } from '@/components/icons/IconUser'
import { ALPHANUMERIC_REGEX } from '@/utils/logins'
import { StepHeading } from './StepHeading'
import type { Credentials } from './useSignIn'
import styles from './SignIn.module.css'

/**
 * Both fields share this one array, so a change to it affects the login and the password alike; a
 * rule meant for one of them needs a separate list.
 */
const credentialRules = [required(), matches(ALPHANUMERIC_REGEX, 'common.validation.alphanumeric_only')]
const signInSchema: FormSchema<Credentials> = { login: credentialRules, password: credentialRules }

interface CredentialsStepProps {
  initialLogin: string
  remember: boolean
  onRememberChange: (remember: boolean) => void
  /**
   * The version from `useSignIn` reports a refused sign-in itself and then resolves, which is why
   * this step has no error handling of its own.
   */
  onSubmit: (credentials: Credentials) => Promise<void>
}

export function CredentialsStep({ initialLogin, remember, onRememberChange, onSubmit }: CredentialsStepProps) {
  const { t } = useTranslation()

  // The two aria ids are the ones `StepHeading` builds from the name `sign-in`. Change the name
  // and the ids together, or the form loses its accessible name and description.
  return (
    <Form
      className={styles.form}
      aria-labelledby="sign-in-title"
      aria-describedby="sign-in-description"
      initialValues={{ login: initialLogin, password: '' }}
      validationSchema={signInSchema}
      onSubmit={onSubmit}
    >
      {({ isSubmitting }) => (
        <>
          <StepHeading name="sign-in" title={t('sign_in.title')} description={t('sign_in.subtitle')} />
          <BoundTextField<Credentials>
            name="login"
            autoComplete="username"
            autoCapitalize="none"
            spellCheck={false}
            label={t('sign_in.fields.login')}
            placeholder={t('sign_in.placeholders.login')}
            startIcon={<IconUser />}
          />
          <BoundTextField<Credentials>
            name="password"
            type="password"
            withPasswordToggle
            autoComplete="current-password"
            label={t('sign_in.fields.password')}
            placeholder={t('sign_in.placeholders.password')}
            startIcon={<IconLock />}
          />
          <Checkbox label={t('sign_in.remember_me')} checked={remember} onChange={onRememberChange} />
          <Button type="submit" disabled={isSubmitting}>
            {t('sign_in.submit')}
          </Button>
        </>
      )}
    </Form>
  )
}
