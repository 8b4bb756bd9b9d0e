/*
 * Lets the user supply the report's screenshot and shows the one in place. With nothing to show it
 * renders the uploader, which takes a file or a link; otherwise it renders the picture with a
 * button to replace it. Both ways write a picked file to the same `screenshot` form field, so the
 * view switches by itself once that field is filled.
 */
import { useTranslation } from 'react-i18next'
import { useFileIntake } from '@/components/FileUploader/useFileIntake'
import { BoundFileUploader } from '@/components/form/BoundFileUploader'
import { useField } from '@/components/form/useField'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconImage } from '@/components/icons/IconImage'
import { IconRefresh } from '@/components/icons/IconRefresh'
import { Label } from '@/components/Label/Label'
import { useObjectUrl } from '@/hooks/useObjectUrl'
import { SCREENSHOT_ACCEPT } from '../screenshotTypes'
import { ScreenshotViewer } from '../ScreenshotViewer'
import { type ActivityFormValues, SCREENSHOT_LINK_MAX_LENGTH } from './activityForm'
import exampleScreenshot from './exampleScreenshot.svg'
import styles from './form.module.css'

export function ActivityScreenshotField({ existingScreenshot }: { existingScreenshot?: string | null }) {
  const { t } = useTranslation()
  const files = useField<File[]>('screenshot')
  // A freshly picked file wins over the stored screenshot, so the user sees what will replace it
  // before saving.
  const preview = useObjectUrl(files.value?.[0]) ?? existingScreenshot
  // The field holds an array, but just the first file is kept, and a new pick replaces the old
  // one. An empty choice leaves the field untouched.
  const { openChooser, inputProps } = useFileIntake((chosen) => chosen[0] && files.setValue([chosen[0]]))

  if (!preview) {
    return (
      <BoundFileUploader<ActivityFormValues>
        name="screenshot"
        linkName="screenshotLink"
        linkMaxLength={SCREENSHOT_LINK_MAX_LENGTH}
        accept={SCREENSHOT_ACCEPT}
        label={{
          text: t('activities.form.screenshot'),
          description: t('activities.form.screenshot_hint'),
          icon: <IconImage />,
          iconTooltip: (
            <img src={exampleScreenshot} alt="Example" width={288} height={216} className={styles.example} />
          ),
        }}
      />
    )
  }

  // The hidden chooser has to be rendered here as well, since the uploader is gone in this branch
  // and the button opens the chooser through `openChooser`.
  return (
    <div className={styles.screenshot}>
      <Label>{t('activities.form.screenshot')}</Label>
      <div className={styles.preview}>
        <ScreenshotViewer screenshot={preview} />
        <IconButton
          icon={<IconRefresh />}
          variant="secondary"
          size="s"
          className={styles.replace}
          title={t('activities.form.replace_screenshot')}
          aria-label={t('activities.form.replace_screenshot')}
          onClick={openChooser}
        />
      </div>
      <input {...inputProps} accept={SCREENSHOT_ACCEPT} />
    </div>
  )
}
