/*
 * Shows the second step of signing in, which takes either a code from an app or a recovery code.
 * The chosen mode picks a row of a constant table that supplies the texts, the keyboard and the
 * formatter. Both modes submit through the same callback, which is not told which kind of code it
 * gets.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { BoundTextField } from '@/components/form/BoundTextField'
import { Form } from '@/components/form/Form'
import { IconLock } from '@/components/icons/IconLock'
import { TextButton } from '@/components/TextButton/TextButton'
import { formatTwoFactorCode } from '@/components/TwoFactor/formatTwoFactorCode'
import { StepHeading } from './StepHeading'
import styles from './SignIn.module.css'

/**
 * The form reads these fields without asking which mode is on, so both rows need all of them;
 * `format: undefined` is there for that reason.
 */
const MODES = {
  app: {
    description: 'sign_in.two_factor.text',
    placeholder: 'sign_in.two_factor.code_placeholder',
    switchLabel: 'sign_in.two_factor.use_recovery',
    inputMode: 'numeric',
    format: formatTwoFactorCode,
  },
  recovery: {
    description: 'sign_in.two_factor.recovery_text',
    placeholder: 'sign_in.two_factor.recovery_placeholder',
    switchLabel: 'sign_in.two_factor.use_app',
    inputMode: 'text',
    format: undefined,
  },
} as const

interface TwoFactorStepProps {
  /** Rejects when the code was refused. */
  onSubmit: (code: string) => Promise<void>
  onBack: () => void
}

export function TwoFactorStep({ onSubmit, onBack }: TwoFactorStepProps) {
  const { t } = useTranslation()
  const [modeName, setModeName] = useState<keyof typeof MODES>('app')
  const mode = MODES[modeName]

  // A refused code makes `onSubmit` reject, and the `catch` then empties the field. The error goes
  // no further because `useSignIn` has already shown its toast. The `key` on the field changes
  // with the mode, so React mounts a new input instead of altering the old one, and `autoFocus`
  // applies again. Blanks around a code are trimmed, and a code of blanks alone keeps the button
  // disabled.
  return (
    <Form
      className={styles.form}
      aria-labelledby="two-factor-title"
      aria-describedby="two-factor-description"
      initialValues={{ code: '' }}
      onSubmit={({ code }, { resetForm }) => onSubmit(code.trim()).catch(() => resetForm())}
    >
      {({ values, isSubmitting }) => (
        <>
          <StepHeading name="two-factor" title={t('sign_in.two_factor.title')} description={t(mode.description)} />
          <BoundTextField<{ code: string }>
            key={modeName}
            name="code"
            autoFocus
            autoComplete="one-time-code"
            inputMode={mode.inputMode}
            format={mode.format}
            label={t('sign_in.two_factor.code')}
            placeholder={t(mode.placeholder)}
            startIcon={<IconLock />}
          />
          <Button type="submit" disabled={isSubmitting || !values.code.trim()}>
            {t('sign_in.two_factor.submit')}
          </Button>
          <div className={styles.links}>
            <TextButton size="s" onClick={onBack}>
              {t('sign_in.two_factor.back')}
            </TextButton>
            <TextButton size="s" onClick={() => setModeName(modeName === 'app' ? 'recovery' : 'app')}>
              {t(mode.switchLabel)}
            </TextButton>
          </div>
        </>
      )}
    </Form>
  )
}
