/*
 * Renders the numbered certificate guide and a closing note from translated texts, without state
 * or requests.
 */
import { useTranslation } from 'react-i18next'
import { Alert } from '@/components/Alert/Alert'
import { Divider } from '@/components/Divider/Divider'
import styles from './CertificateGuideCard.module.css'
import { MumbleCard } from './MumbleCard'

/**
 * Each number is both the list key and the end of a translation key, so 3 reads
 * mumble_bot.guide.step3. A further step needs its text as well.
 */
const STEPS = [1, 2, 3, 4, 5, 6, 7] as const
/**
 * The step that has the folder path appended after its text.
 */
const FOLDER_STEP = 2
const SETTINGS_FOLDER = 'C:\\Users\\[name]\\AppData\\Local\\Mumble\\Mumble\\'

export function CertificateGuideCard() {
  const { t } = useTranslation()
  return (
    <MumbleCard title={t('mumble_bot.guide.title')} description={t('mumble_bot.guide.description')}>
      <ol className={styles.steps}>
        {STEPS.map((step) => (
          <li key={step}>
            {t(`mumble_bot.guide.step${step}`)} {step === FOLDER_STEP && <code>{SETTINGS_FOLDER}</code>}
          </li>
        ))}
      </ol>
      <Divider className={styles.divider} />
      <Alert color="info">{t('mumble_bot.guide.cl_note')}</Alert>
    </MumbleCard>
  )
}
