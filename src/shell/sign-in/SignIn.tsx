/*
 * Puts the sign-in page together and decides which of its two steps is on screen. `useSignIn`
 * holds the state of the flow, and the steps get their values and callbacks from it as props.
 */
import { useTranslation } from 'react-i18next'
import { IconCodeBranch } from '@/components/icons/IconCodeBranch'
import { ToastProvider } from '@/components/Toast/ToastProvider'
import { Typography } from '@/components/Typography/Typography'
import { APP_VERSION } from '@/utils/config'
import { BrandingSection } from './BrandingSection'
import { CredentialsStep } from './CredentialsStep'
import { Decoration } from './Decoration'
import { LanguageSwitcher } from './LanguageSwitcher'
import { TwoFactorStep } from './TwoFactorStep'
import { useSignIn } from './useSignIn'
import styles from './SignIn.module.css'

export function SignIn() {
  // Toasts of its own, so that a "Wrong code" does not follow the user into the program.
  return (
    <ToastProvider>
      <SignInForm />
    </ToastProvider>
  )
}

/**
 * Has to be a component of its own below `ToastProvider`: `useSignIn` calls `useToast`, which
 * would not find this provider if it were called in `SignIn`.
 */
function SignInForm() {
  const signIn = useSignIn()

  // Switching steps unmounts one form and mounts the other. The remember choice survives this
  // because it lives in the hook, whereas going back gives a fresh credentials form, filled with
  // the login remembered when the page opened.
  return (
    <main className={styles.page}>
      <BrandingSection />
      <div className={styles.formSide}>
        <Decoration />
        <div className={styles.language}>
          <LanguageSwitcher />
        </div>
        <div className={styles.card}>
          {signIn.needsCode ? (
            <TwoFactorStep onSubmit={signIn.submitCode} onBack={signIn.backToCredentials} />
          ) : (
            <CredentialsStep
              initialLogin={signIn.rememberedLogin ?? ''}
              remember={signIn.remember}
              onRememberChange={signIn.setRemember}
              onSubmit={signIn.submitCredentials}
            />
          )}
        </div>
      </div>
      <VersionBadge />
    </main>
  )
}

function VersionBadge() {
  const { t } = useTranslation()

  return (
    <div className={styles.version}>
      <IconCodeBranch size={12} aria-hidden />
      <Typography type="xs-midi" color="inherit">
        {t('sign_in.version', { version: APP_VERSION })}
      </Typography>
    </div>
  )
}
