/*
 * Asks for a title and an optional description under which the current statistics are saved as a
 * snapshot. The form checks the title, then the values are trimmed and handed to the caller's
 * onSubmit, whose promise is returned to the form.
 */
import { useTranslation } from 'react-i18next'
import type { StatSnapshotInput } from '@/api/records/partyStatistics'
import { BoundTextarea } from '@/components/form/BoundTextarea'
import { BoundTextField } from '@/components/form/BoundTextField'
import { FormModal } from '@/components/form/FormModal'
import { required, trimmed } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'
import { Typography } from '@/components/Typography/Typography'

/**
 * Both lengths are set on the fields; the schema doesn't check them.
 */
const SNAPSHOT_TITLE_MAX_LENGTH = 255
const SNAPSHOT_DESCRIPTION_MAX_LENGTH = 1000

/**
 * The form always holds text for both fields, even though the input may go without a description.
 */
type SnapshotFormValues = Required<StatSnapshotInput>

/**
 * Trimming before the check makes a title of blanks count as missing.
 */
const schema: FormSchema<SnapshotFormValues> = { title: [trimmed(required())] }

interface SaveStatisticsModalProps {
  open: boolean
  onClose: () => void
  onSubmit: (input: StatSnapshotInput) => Promise<unknown>
}

/**
 * The caller's onSubmit is kept out of the spread because the form's own values need trimming
 * first. A description of blanks ends up as undefined and not as empty text.
 */
export function SaveStatisticsModal({ onSubmit, ...dialog }: SaveStatisticsModalProps) {
  const { t } = useTranslation()
  return (
    <FormModal
      {...dialog}
      closeOnOverlay
      title={t('my_party.save_statistics_modal.title')}
      submitLabel={t('common.actions.save')}
      initialValues={{ title: '', description: '' }}
      validationSchema={schema}
      onSubmit={({ title, description }) =>
        onSubmit({ title: title.trim(), description: description.trim() || undefined })
      }
    >
      <Typography tag="p" type="s-body" color="secondary">
        {t('my_party.save_statistics_modal.description')}
      </Typography>
      <BoundTextField<SnapshotFormValues>
        name="title"
        label={t('my_party.save_statistics_modal.title_label')}
        placeholder={t('my_party.save_statistics_modal.title_placeholder')}
        maxLength={SNAPSHOT_TITLE_MAX_LENGTH}
      />
      <BoundTextarea<SnapshotFormValues>
        name="description"
        label={t('my_party.save_statistics_modal.description_label')}
        placeholder={t('my_party.save_statistics_modal.description_placeholder')}
        maxLength={SNAPSHOT_DESCRIPTION_MAX_LENGTH}
        rows={3}
      />
    </FormModal>
  )
}
