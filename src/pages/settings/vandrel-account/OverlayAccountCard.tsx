import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconCopy } from '@/components/icons/IconCopy'
import { useToast } from '@/components/Toast/useToast'
import { Tooltip } from '@/components/Tooltip/Tooltip'
import { Typography } from '@/components/Typography/Typography'
import { copyToClipboard } from '@/utils/copyToClipboard'
import { formatCountdown } from '@/utils/formatCountdown'
import { NumberedSteps } from '../NumberedSteps'
import { DeviceList } from './DeviceList'
import { formatLinkCode } from './linkCode'
import styles from './OverlayAccountCard.module.css'
import { useLinkCode } from './useLinkCode'

const STEPS = ['s1', 's2', 's3'] as const

export function OverlayAccountCard() {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const reportFailure = () => showToast('danger', t('tools.overlay.account.error'))
  const { shown, isRequesting, requestCode } = useLinkCode(reportFailure)

  function copy(code: string) {
    copyToClipboard(formatLinkCode(code)).then(() => showToast('success', t('common.copied')), reportFailure)
  }

  return (
    <div className={styles.card} data-tour="overlay-account">
      <div className={styles.connect}>
        <div className={styles.steps}>
          <NumberedSteps steps={STEPS.map((step) => t(`tools.overlay.account.steps.${step}`))} />
        </div>
        <div className={styles.action}>
          {shown ? (
            <>
              <div className={styles.codeLine}>
                <output className={styles.code}>{formatLinkCode(shown.code)}</output>
                <Tooltip content={t('tools.overlay.account.copy')}>
                  <IconButton
                    variant="outline"
                    size="s"
                    icon={<IconCopy />}
                    aria-label={t('tools.overlay.account.copy')}
                    onClick={() => copy(shown.code)}
                  />
                </Tooltip>
              </div>
              <Typography type="s-body" color="tertiary">
                {t('tools.overlay.account.valid_for', { time: formatCountdown(shown.millisecondsLeft) })}
              </Typography>
            </>
          ) : (
            <Button size="s" disabled={isRequesting} onClick={requestCode}>
              {t('tools.overlay.account.get_code')}
            </Button>
          )}
        </div>
      </div>
      <DeviceList />
    </div>
  )
}
