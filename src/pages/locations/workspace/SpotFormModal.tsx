/*
 * Renders the form for a spot's name, tier, colour, mirror, allowed party types and note.
 * toSpotFormValues turns the given spot into form values, FormModal holds them while the user
 * edits, and submitting passes the values to the caller together with FormModal's over function.
 * Nothing is sent from here.
 */
import { useTranslation } from 'react-i18next'
import type { PartyType } from '@/api/records/party'
import type { MapSpot } from '@/api/records/spot'
import { ColorPicker } from '@/components/ColorPicker/ColorPicker'
import { BoundSelectField } from '@/components/form/BoundSelectField'
import { BoundSwitch } from '@/components/form/BoundSwitch'
import { BoundTextarea } from '@/components/form/BoundTextarea'
import { BoundTextField } from '@/components/form/BoundTextField'
import { FieldRow } from '@/components/form/FieldRow'
import { FormModal } from '@/components/form/FormModal'
import type { FormSave } from '@/components/form/types'
import { useField } from '@/components/form/useField'
import { partyTypeOptions, tierOptions } from '../booking/options'
import styles from '../forms.module.css'
import { useSpotTiers } from '../queries'
import { type SpotFormValues, toSpotFormValues } from './spotForm'

/** Shown by the picker for a spot without a colour of its own; never sent. */
const UNSET_COLOR = '#3fb950'

interface SpotFormModalProps {
  open: boolean
  title: string
  /**
   * Without a spot the form starts from default values, and the mirror falls to the first in the
   * list.
   */
  initial?: MapSpot
  partyTypes: readonly PartyType[]
  mirrors: readonly string[]
  /**
   * The save carries over as well as the values, because the edit request applies it to values
   * built from the latest record.
   */
  onSubmit: (save: FormSave<SpotFormValues>) => Promise<unknown>
  onClose: () => void
}

export function SpotFormModal({ initial, partyTypes, mirrors, onSubmit, ...dialog }: SpotFormModalProps) {
  const { t } = useTranslation()
  const { tiers } = useSpotTiers()

  // The name is tested trimmed because toSpotUpdate trims it before sending. The mirror field
  // needs at least two mirrors, as one leaves nothing to choose. The strict switch is hidden while
  // no type is picked; its value may stay true in the form, and toSpotUpdate then sends false.
  return (
    <FormModal
      {...dialog}
      className={styles.modal}
      cancelLabel={t('locations.cancel')}
      submitLabel={t('locations.save')}
      initialValues={toSpotFormValues(initial, mirrors)}
      canSubmit={({ name }) => name.trim() !== ''}
      onSubmit={(values, { over }) => onSubmit({ values, over })}
    >
      {({ values }) => (
        <>
          <BoundTextField<SpotFormValues>
            name="name"
            label={{ text: t('locations.name'), required: true }}
            maxLength={40}
            autoComplete="off"
            autoFocus
          />
          <FieldRow>
            <BoundSelectField<SpotFormValues> name="tier" label={t('locations.tier')} options={tierOptions(tiers, t)} />
            <SpotColorField />
          </FieldRow>
          {mirrors.length > 1 && (
            <BoundSelectField<SpotFormValues>
              name="mirror"
              label={t('locations.mirror')}
              options={mirrors.map((name) => ({ value: name, label: name }))}
            />
          )}
          <BoundSelectField<SpotFormValues>
            name="typeIds"
            multiple
            label={t('locations.allowedPartyTypes')}
            placeholder={t('locations.anyPartyType')}
            options={partyTypeOptions(partyTypes, initial?.allowedPartyTypeIds)}
          />
          {values.typeIds.length > 0 && (
            <BoundSwitch<SpotFormValues> name="isStrict" label={t('locations.requirementStrict')} />
          )}
          <BoundTextarea<SpotFormValues>
            name="note"
            label={t('locations.note')}
            placeholder={t('locations.notePlaceholder')}
            rows={4}
            maxLength={300}
          />
        </>
      )}
    </FormModal>
  )
}

/**
 * Takes no props and reaches the color field through useField, so it has to be rendered among
 * FormModal's children.
 */
function SpotColorField() {
  const { t } = useTranslation()
  const { value, setValue } = useField<string | null>('color')
  return <ColorPicker label={t('locations.spotColor')} showValue value={value ?? UNSET_COLOR} onChange={setValue} />
}
