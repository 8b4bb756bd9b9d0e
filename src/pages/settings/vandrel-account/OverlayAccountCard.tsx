/*
 * Lets the user link the overlay program to the account: numbered steps, a button that asks for a
 * code, and the devices linked so far. The whole life of the code lies in useLinkCode, and the
 * card only follows its shown value. While that is set, the code stands there with a copy button
 * and the time left; once the code is spent or expired, the button comes back. The device list
 * sits outside this switch, so it stays mounted throughout.
 */
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { ActionButton } from '@/components/IconButton/ActionButton'
import { IconCopy } from '@/components/icons/IconCopy'
import { useCopyText } from '@/components/Toast/useCopyText'
import { useToast } from '@/components/Toast/useToast'
import { Typography } from '@/components/Typography/Typography'
import { formatCountdown } from '@/utils/formatCountdown'
import { singleClick } from '@/utils/singleClick'
import { NumberedSteps } from '../NumberedSteps'
import { DeviceList } from './DeviceList'
import { formatLinkCode } from './linkCode'
import styles from './OverlayAccountCard.module.css'
import { useLinkCode } from './useLinkCode'

const STEPS = ['s1', 's2', 's3'] as const

export function OverlayAccountCard() {
  const { t } = useTranslation()
  const { showToast } = useToast()
  // The same text serves a failed code request and a failed copy.
  const failure = t('tools.overlay.account.error')
  // The time left is worked out anew on each render of the hook, so the card needs no timer of its
  // own. The code is copied the way it is shown, dash included: ABCD1234 goes to the clipboard as
  // ABCD-1234.
  const { shown, isRequesting, requestCode } = useLinkCode(() => showToast('danger', failure))
  const copyText = useCopyText()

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
                <ActionButton
                  variant="outline"
                  icon={<IconCopy />}
                  label={t('tools.overlay.account.copy')}
                  onClick={() => copyText(formatLinkCode(shown.code), { failure })}
                />
              </div>
              <Typography type="s-body" color="tertiary">
                {t('tools.overlay.account.valid_for', { time: formatCountdown(shown.millisecondsLeft) })}
              </Typography>
            </>
          ) : (
            <Button size="s" disabled={isRequesting} onClick={singleClick(requestCode)}>
              {t('tools.overlay.account.get_code')}
            </Button>
          )}
        </div>
      </div>
      <DeviceList />
    </div>
  )
}
