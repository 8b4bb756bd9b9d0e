import { useTranslation } from 'react-i18next'
import type { MapLocation } from '@/api/records/location'
import { FileUploader } from '@/components/FileUploader/FileUploader'
import type { FormRead } from '@/components/form/types'
import { NumberField } from '@/components/NumberField/NumberField'
import { Textarea } from '@/components/Textarea/Textarea'
import { TextButton } from '@/components/TextButton/TextButton'
import { TextField } from '@/components/TextField/TextField'
import { Typography } from '@/components/Typography/Typography'
import { DraftModal, FieldPair } from '../DraftModal'
import { useDialogDraft } from '../useDialogDraft'
import { LEVEL_BOUNDS, parseMirrors, toLevel } from './locationRules'
import { LOCATION_IMAGE_MAX_BYTES, LOCATION_IMAGE_TYPES } from './pictures'

type LocationFields = Pick<MapLocation, 'name' | 'note' | 'levelMin' | 'levelMax'>

export interface LocationFormValues extends LocationFields {
  mirrors?: string[]
  preview: File | null
}

interface LocationFormModalProps {
  open: boolean
  title: string
  initial?: LocationFields & Pick<MapLocation, 'mirrors'>
  withMirrors?: boolean
  isPending: boolean
  reads?: readonly FormRead[]
  onSubmit: (values: LocationFormValues) => Promise<unknown>
  onClose: () => void
  onResetPreview?: () => void
  isResettingPreview?: boolean
}

const NO_FILES: File[] = []

export function LocationFormModal({
  initial,
  withMirrors,
  isPending,
  onSubmit,
  onResetPreview,
  isResettingPreview,
  ...dialog
}: LocationFormModalProps) {
  const { t } = useTranslation()
  const [draft, change] = useDialogDraft(dialog.open, {
    name: initial?.name ?? '',
    note: initial?.note ?? '',
    levelMin: initial?.levelMin,
    levelMax: initial?.levelMax,
    mirrors: initial?.mirrors.join(', ') ?? '',
    files: NO_FILES,
  })
  const name = draft.name.trim()
  const levelMin = toLevel(draft.levelMin)
  const levelMax = toLevel(draft.levelMax)
  const areLevelsReversed = levelMin !== null && levelMax !== null && levelMin > levelMax

  function submit() {
    const values = { name, note: draft.note.trim() || null, levelMin, levelMax, preview: draft.files[0] ?? null }
    return onSubmit(withMirrors ? { ...values, mirrors: parseMirrors(draft.mirrors) } : values)
  }

  return (
    <DraftModal {...dialog} canSubmit={name !== '' && !areLevelsReversed && !isPending} onSubmit={submit}>
      <TextField
        label={{ text: t('locations.name'), required: true }}
        value={draft.name}
        onChange={(text) => change({ name: text })}
        maxLength={40}
        autoComplete="off"
        autoFocus
      />
      <FieldPair>
        {(['levelMin', 'levelMax'] as const).map((field) => (
          <NumberField
            key={field}
            label={t(`locations.${field}`)}
            value={draft[field]}
            onChange={(level) => change({ [field]: level })}
            {...LEVEL_BOUNDS}
          />
        ))}
      </FieldPair>
      {areLevelsReversed && (
        <Typography type="s-body" color="danger">
          {t('locations.levelsReversed')}
        </Typography>
      )}
      {withMirrors && (
        <TextField
          label={t('locations.mirrors')}
          helperText={t('locations.mirrorsHint')}
          placeholder="PvP, PvE"
          value={draft.mirrors}
          onChange={(mirrors) => change({ mirrors })}
          maxLength={200}
        />
      )}
      <Textarea
        label={t('locations.note')}
        placeholder={t('locations.notePlaceholder')}
        value={draft.note}
        onChange={(note) => change({ note })}
        maxLength={300}
      />
      <FileUploader
        label={t('locations.previewLabel')}
        helperText={t('locations.previewHelper')}
        accept={LOCATION_IMAGE_TYPES}
        maxSize={LOCATION_IMAGE_MAX_BYTES}
        value={draft.files}
        onChange={(files) => change({ files })}
      />
      {onResetPreview && (
        <div>
          <TextButton disabled={isResettingPreview} onClick={onResetPreview}>
            {t('locations.resetPreview')}
          </TextButton>
        </div>
      )}
    </DraftModal>
  )
}
