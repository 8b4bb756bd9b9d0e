/*
 * Shows the two-factor key as a QR picture and as text, and collects the first code to confirm it.
 * The picture is generated from the otpauth address after the form appears, so the form works
 * without it. Requests stay with the parent, which supplies the setup data and receives the code.
 */
import { toDataURL } from 'qrcode'
import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { TwoFactorSetup } from '@/api/records/signIn'
import { Button } from '@/components/Button/Button'
import { BoundTextField } from '@/components/form/BoundTextField'
import { Form } from '@/components/form/Form'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconCopy } from '@/components/icons/IconCopy'
import { Typography } from '@/components/Typography/Typography'
import { copyToClipboard } from '@/utils/copyToClipboard'
import { formatTwoFactorCode } from './formatTwoFactorCode'
import { useTwoFactorToasts } from './twoFactorQueries'
import styles from './TwoFactor.module.css'

/**
 * Used both for generating the picture and for the size of the image element, so the picture isn't
 * scaled in the layout.
 */
const QR_SIZE = 240

/**
 * The lookahead asks for a further character, so no space is left at the end: "ABCDEFGH" becomes
 * "ABCD EFGH", and "ABCDEFGHIJ" becomes "ABCD EFGH IJ".
 */
const inGroupsOfFour = (secret: string) => secret.replace(/(.{4})(?=.)/g, '$1 ')

/**
 * Returns undefined until the first picture is ready, and the form leaves the space empty until
 * then. If the text changes, the earlier picture stays until the new one arrives.
 */
function useQrPicture(text: string): string | undefined {
  const [picture, setPicture] = useState<string>()

  useEffect(() => {
    // Generation is asynchronous, so an older run could finish after a newer one. The cleanup
    // clears this flag when the text changes or the component goes away, and a late result is then
    // dropped.
    let isCurrent = true
    toDataURL(text, { margin: 1, width: QR_SIZE })
      .then((address) => isCurrent && setPicture(address))
      // The key beside the picture can still be typed in.
      .catch(() => {})
    return () => {
      isCurrent = false
    }
  }, [text])

  return picture
}

interface SetupFormProps {
  setup: TwoFactorSetup
  isLoading: boolean
  onSubmit: (code: string) => Promise<unknown>
  onCancel: () => void
}

export function SetupForm({ setup: { secret, otpauthUrl }, isLoading, onSubmit, onCancel }: SetupFormProps) {
  const { t } = useTranslation()
  const { showSuccess, showFailure } = useTwoFactorToasts()
  const picture = useQrPicture(otpauthUrl)

  // Copies the key as received, without the spaces that are added for reading.
  const copyKey = () => void copyToClipboard(secret).then(() => showSuccess('two_factor.toast.key_copied'), showFailure)

  // The confirm button stays disabled while a request runs or the code is blank.
  return (
    <Form className={styles.stack} initialValues={{ code: '' }} onSubmit={({ code }) => onSubmit(code)}>
      {({ values }) => (
        <>
          <div className={styles.columns}>
            <div className={styles.qr}>
              {picture && <img src={picture} alt={t('two_factor.setup.qr_alt')} width={QR_SIZE} height={QR_SIZE} />}
            </div>
            <div className={styles.stack}>
              <Typography tag="p">{t('two_factor.setup.step1')}</Typography>
              <Typography tag="p" type="s-body" color="secondary">
                {t('two_factor.setup.manual')}
              </Typography>
              <div className={styles.key}>
                <code>{inGroupsOfFour(secret)}</code>
                <IconButton
                  variant="ghost"
                  size="s"
                  icon={<IconCopy />}
                  aria-label={t('two_factor.setup.copy_key')}
                  title={t('two_factor.setup.copy_key')}
                  onClick={copyKey}
                />
              </div>
              <BoundTextField<{ code: string }>
                name="code"
                inputMode="numeric"
                autoComplete="one-time-code"
                format={formatTwoFactorCode}
                label={t('two_factor.setup.step2')}
                placeholder={t('sign_in.two_factor.code_placeholder')}
              />
            </div>
          </div>
          <div className={styles.actions}>
            <Button variant="secondary" size="s" onClick={onCancel}>
              {t('common.actions.cancel')}
            </Button>
            <Button type="submit" size="s" disabled={isLoading || !values.code.trim()}>
              {t('two_factor.setup.confirm')}
            </Button>
          </div>
        </>
      )}
    </Form>
  )
}
