/*
 * Lists recovery codes and lets the user copy or download them before moving on. Both ways out use
 * the same text with one code per line. The list uses the codes themselves as React keys, so they
 * must be distinct.
 */
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { Typography } from '@/components/Typography/Typography'
import { copyToClipboard } from '@/utils/copyToClipboard'
import { downloadBlob } from '@/utils/downloadBlob'
import { useTwoFactorToasts } from './twoFactorQueries'
import styles from './TwoFactor.module.css'

const FILE_NAME = 'tarnwick-recovery-codes.txt'

interface RecoveryCodesProps {
  codes: string[]
  onDone: () => void
}

export function RecoveryCodes({ codes, onDone }: RecoveryCodesProps) {
  const { t } = useTranslation()
  const { showSuccess, showFailure } = useTwoFactorToasts()
  const lines = codes.join('\n')

  // Passing showFailure as the second argument of then means it handles a failed copy, not an
  // error thrown while showing success.
  const copy = () => void copyToClipboard(lines).then(() => showSuccess('two_factor.codes.copied'), showFailure)
  // The file adds a heading, a blank line and a final line break, while the clipboard gets the
  // bare codes.
  const download = () => downloadBlob(`Tarnwick\n\n${lines}\n`, FILE_NAME, 'text/plain')

  return (
    <div className={styles.stack}>
      <Typography tag="p" type="s-body" color="secondary">
        {t('two_factor.codes.text')}
      </Typography>
      <ol className={styles.codes}>
        {codes.map((code) => (
          <li key={code}>{code}</li>
        ))}
      </ol>
      <div className={styles.actions}>
        <Button variant="secondary" size="s" onClick={copy}>
          {t('two_factor.codes.copy')}
        </Button>
        <Button variant="secondary" size="s" onClick={download}>
          {t('two_factor.codes.download')}
        </Button>
        <Button size="s" onClick={onDone}>
          {t('two_factor.codes.done')}
        </Button>
      </div>
    </div>
  )
}
