import { useTranslation } from 'react-i18next'
import type { PartyType } from '@/api/records/party'
import type { MapSpot, SpotUpdate } from '@/api/records/spot'
import { ColorPicker } from '@/components/ColorPicker/ColorPicker'
import type { FormRead } from '@/components/form/types'
import { SelectField } from '@/components/SelectField/SelectField'
import { Switch } from '@/components/Switch/Switch'
import { Textarea } from '@/components/Textarea/Textarea'
import { TextField } from '@/components/TextField/TextField'
import { partyTypeOptions, tierOptions, toTierId, toTierValue } from '../booking/options'
import { DraftModal, FieldPair } from '../DraftModal'
import { useSpotTiers } from '../queries'
import { useDialogDraft } from '../useDialogDraft'
import { mirrorOf } from './spotList'

/** Shown by the picker for a spot without a colour of its own; never sent. */
const UNSET_COLOR = '#3fb950'

interface SpotFormModalProps {
  open: boolean
  title: string
  initial?: MapSpot
  partyTypes: readonly PartyType[]
  mirrors: readonly string[]
  isPending: boolean
  reads: readonly FormRead[]
  onSubmit: (body: SpotUpdate) => Promise<unknown>
  onClose: () => void
}

export function SpotFormModal({ initial, partyTypes, mirrors, isPending, onSubmit, ...dialog }: SpotFormModalProps) {
  const { t } = useTranslation()
  const { tiers } = useSpotTiers()
  const [draft, change] = useDialogDraft(dialog.open, {
    name: initial?.name ?? '',
    note: initial?.note ?? '',
    color: initial?.color ?? null,
    tier: toTierValue(initial?.tier),
    typeIds: (initial?.allowedPartyTypeIds ?? []).map(String),
    isStrict: initial?.requirementStrict ?? false,
    mirror: initial?.mirror ?? null,
  })
  const hasTypes = draft.typeIds.length > 0
  const mirror = mirrorOf(draft, mirrors)

  const submit = () =>
    onSubmit({
      name: draft.name.trim(),
      note: draft.note.trim() || null,
      color: draft.color,
      tierId: toTierId(draft.tier),
      allowedPartyTypeIds: hasTypes ? draft.typeIds.map(Number) : null,
      requirementStrict: hasTypes && draft.isStrict,
      mirror,
    })

  return (
    <DraftModal {...dialog} canSubmit={draft.name.trim() !== '' && !isPending} onSubmit={submit}>
      <TextField
        label={{ text: t('locations.name'), required: true }}
        value={draft.name}
        onChange={(name) => change({ name })}
        maxLength={40}
        autoComplete="off"
        autoFocus
      />
      <FieldPair>
        <SelectField
          label={t('locations.tier')}
          options={tierOptions(tiers, t)}
          value={draft.tier}
          onChange={(tier) => tier && change({ tier })}
        />
        <ColorPicker
          label={t('locations.spotColor')}
          showValue
          value={draft.color ?? UNSET_COLOR}
          onChange={(color) => change({ color })}
        />
      </FieldPair>
      {mirrors.length > 1 && (
        <SelectField
          label={t('locations.mirror')}
          options={mirrors.map((name) => ({ value: name, label: name }))}
          value={mirror ?? undefined}
          onChange={(name) => change({ mirror: name ?? null })}
        />
      )}
      <SelectField
        multiple
        label={t('locations.allowedPartyTypes')}
        placeholder={t('locations.anyPartyType')}
        options={partyTypeOptions(partyTypes, initial?.allowedPartyTypeIds)}
        value={draft.typeIds}
        onChange={(typeIds) => change({ typeIds })}
      />
      {hasTypes && (
        <Switch
          label={t('locations.requirementStrict')}
          checked={draft.isStrict}
          onChange={(isStrict) => change({ isStrict })}
        />
      )}
      <Textarea
        label={t('locations.note')}
        placeholder={t('locations.notePlaceholder')}
        rows={4}
        maxLength={300}
        value={draft.note}
        onChange={(note) => change({ note })}
      />
    </DraftModal>
  )
}
