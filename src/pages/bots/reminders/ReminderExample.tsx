/*
 * Draws a reminder as a Telegram message from the template and picture link it is given, so it can
 * follow a draft that is not saved yet. An empty template is replaced by a translated example
 * under a label, and withSampleValues fills the variables in either text.
 */
import { useTranslation } from 'react-i18next'
import type { ReminderInput } from '@/api/records/telegram'
import { Picture } from '@/components/Picture/Picture'
import { Typography } from '@/components/Typography/Typography'
import { hasHttpProtocol } from '@/utils/validators'
import { TelegramMessageFrame } from '../previews/TelegramMessageFrame'
import styles from './reminders.module.css'
import samplePicture from './sample-reminder.svg'
import { withSampleValues } from './schedule'

export function ReminderExample({ template, imageUrl }: Pick<ReminderInput, 'template' | 'imageUrl'>) {
  const { t } = useTranslation()
  // Only a template without any characters counts: one of just spaces gets neither the label nor
  // the sample picture, and shows as blank text.
  const isSample = template === ''
  // A half-typed link would be asked of our own server as a relative address.
  const ownPicture = imageUrl && hasHttpProtocol(imageUrl) ? imageUrl : undefined
  // The reminder's own picture comes first, even beside the example text. The sample picture
  // appears only with an empty template, so a written text without a link is shown without a
  // picture.
  const picture = ownPicture ?? (isSample ? samplePicture : undefined)

  return (
    <div className={styles.field}>
      {isSample && (
        <Typography type="xs-body" color="tertiary">
          {t('settings.telegram_bot_unified.reminder_example_label')}
        </Typography>
      )}
      <TelegramMessageFrame subtitle={t('settings.telegram_bot_unified.drop_split_preview_bot_subtitle')}>
        {picture && <Picture src={picture} alt="" referrerPolicy="no-referrer" className={styles.picture} />}
        <p className={styles.text}>
          {withSampleValues(template || t('settings.telegram_bot_unified.reminder_example_template'))}
        </p>
      </TelegramMessageFrame>
    </div>
  )
}
