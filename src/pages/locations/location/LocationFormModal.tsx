/*
 * Shows the dialog in which a location's name, levels, note and picture are edited. The record
 * passes through `toLocationFormValues` into FormModal, which hands the current values back to the
 * fields and to the submit check. On submit they go to the caller as typed, since trimming and
 * clamping belong to `toLocationInput`. Nothing is saved here.
 */
import { useTranslation } from 'react-i18next'
import type { MapLocation } from '@/api/records/location'
import { BoundFileUploader } from '@/components/form/BoundFileUploader'
import { BoundNumberField } from '@/components/form/BoundNumberField'
import { BoundTextarea } from '@/components/form/BoundTextarea'
import { BoundTextField } from '@/components/form/BoundTextField'
import { FieldRow } from '@/components/form/FieldRow'
import { FormModal } from '@/components/form/FormModal'
import type { FormSave } from '@/components/form/types'
import { TextButton } from '@/components/TextButton/TextButton'
import { Typography } from '@/components/Typography/Typography'
import styles from '../forms.module.css'
import { areLevelsReversed, type LocationFormValues, toLocationFormValues } from './locationForm'
import { LEVEL_BOUNDS } from './locationRules'
import { LOCATION_IMAGE_MAX_BYTES, LOCATION_IMAGE_TYPES } from './pictures'

interface LocationFormModalProps {
  open: boolean
  title: string
  /**
   * Without a record the fields start blank; with one, its texts and levels are filled in but
   * `files` still starts empty.
   */
  initial?: MapLocation
  /**
   * Governs only whether the field is shown: the submitted values carry the `mirrors` text of
   * `initial` either way.
   */
  withMirrors?: boolean
  onSubmit: (save: FormSave<LocationFormValues>) => Promise<unknown>
  onClose: () => void
  /**
   * Its presence brings up the reset button, which calls it directly and not as part of a submit.
   */
  onResetPreview?: () => void
  /**
   * Disables that button, so a reset under way isn't started twice.
   */
  isResettingPreview?: boolean
}

export function LocationFormModal({
  initial,
  withMirrors,
  onSubmit,
  onResetPreview,
  isResettingPreview,
  ...dialog
}: LocationFormModalProps) {
  const { t } = useTranslation()

  // Submitting needs a name that isn't just spaces and levels in order. Levels 40 and 20 block it
  // and show the message under the fields, while a single level or none passes.
  return (
    <FormModal
      {...dialog}
      className={styles.modal}
      cancelLabel={t('locations.cancel')}
      submitLabel={t('locations.save')}
      initialValues={toLocationFormValues(initial)}
      canSubmit={(values) => values.name.trim() !== '' && !areLevelsReversed(values)}
      onSubmit={(values, { over }) => onSubmit({ values, over })}
    >
      {({ values }) => (
        <>
          <BoundTextField<LocationFormValues>
            name="name"
            label={{ text: t('locations.name'), required: true }}
            maxLength={40}
            autoComplete="off"
            autoFocus
          />
          <FieldRow>
            <BoundNumberField<LocationFormValues> name="levelMin" label={t('locations.levelMin')} {...LEVEL_BOUNDS} />
            <BoundNumberField<LocationFormValues> name="levelMax" label={t('locations.levelMax')} {...LEVEL_BOUNDS} />
          </FieldRow>
          {areLevelsReversed(values) && (
            <Typography type="s-body" color="danger">
              {t('locations.levelsReversed')}
            </Typography>
          )}
          {withMirrors && (
            <BoundTextField<LocationFormValues>
              name="mirrors"
              label={t('locations.mirrors')}
              helperText={t('locations.mirrorsHint')}
              placeholder="PvP, PvE"
              maxLength={200}
            />
          )}
          <BoundTextarea<LocationFormValues>
            name="note"
            label={t('locations.note')}
            placeholder={t('locations.notePlaceholder')}
            maxLength={300}
          />
          <BoundFileUploader<LocationFormValues>
            name="files"
            label={t('locations.previewLabel')}
            helperText={t('locations.previewHelper')}
            accept={LOCATION_IMAGE_TYPES}
            maxSize={LOCATION_IMAGE_MAX_BYTES}
          />
          {onResetPreview && (
            <div>
              <TextButton disabled={isResettingPreview} onClick={onResetPreview}>
                {t('locations.resetPreview')}
              </TextButton>
            </div>
          )}
        </>
      )}
    </FormModal>
  )
}
