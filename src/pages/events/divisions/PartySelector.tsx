/*
 * Offers parties as a list in which several can be chosen, and keeps the choice in a form field.
 * The field is the only state: each row derives its selected look from it, and both a row click
 * and the button for all write a new array back. Ids are stored as text, so they are converted
 * wherever they meet a party record.
 */
import { useTranslation } from 'react-i18next'
import type { PartySummary } from '@/api/records/party'
import { Checkbox } from '@/components/Checkbox/Checkbox'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import type { FieldName } from '@/components/form/types'
import { useField } from '@/components/form/useField'
import { IconChecklist } from '@/components/icons/IconChecklist'
import { IconWingCloak } from '@/components/icons/IconWingCloak'
import { TextButton } from '@/components/TextButton/TextButton'
import { Typography } from '@/components/Typography/Typography'
import type { DivisionFormValues } from './divisionForm'
import { PartyAvatar } from './PartyAvatar'
import styles from './PartySelector.module.css'

interface PartySelectorProps {
  /** A form field that holds the chosen parties' ids, as text. */
  name: FieldName<DivisionFormValues, string[]>
  parties: PartySummary[]
  label: string
}

export function PartySelector({ name, parties, label }: PartySelectorProps) {
  const { t } = useTranslation()
  const { value, setValue, error } = useField<string[]>(name)
  // This return has to stay below the hooks, because React needs them called in the same order on
  // each render, also when the list goes from empty to filled.
  if (parties.length === 0)
    return <EmptyState icon={<IconWingCloak />} title={t('event_detail.division_modal.no_parties_available')} />

  const chosen = value ?? []
  const allIds = parties.map((party) => String(party.id))
  // Only listed parties count. With 4 and 7 listed and 4 chosen this is false, so the button
  // selects both; once both are chosen it clears the field.
  const isAllChosen = allIds.every((id) => chosen.includes(id))
  // Builds a new array each time and leaves the field's value untouched. From 4 and 7, toggling 4
  // leaves 7, and toggling it again gives 7, 4, as additions go to the end.
  const toggle = (id: string) =>
    setValue(chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id])

  return (
    <div className={styles.selector}>
      <div className={styles.header}>
        <Typography type="s-midi" color="secondary">
          {label}
        </Typography>
        <TextButton size="s" startIcon={<IconChecklist />} onClick={() => setValue(isAllChosen ? [] : allIds)}>
          {t(isAllChosen ? 'common.actions.deselect_all' : 'common.actions.select_all')}
        </TextButton>
      </div>
      <div role="listbox" aria-multiselectable aria-label={label} className={styles.selector}>
        {parties.map((party) => (
          <PartyRow key={party.id} party={party} selected={chosen.includes(String(party.id))} onToggle={toggle} />
        ))}
      </div>
      {error && (
        <Typography type="xs-body" color="danger">
          {error}
        </Typography>
      )}
    </div>
  )
}

interface PartyRowProps {
  party: PartySummary
  selected: boolean
  onToggle: (partyId: string) => void
}

/**
 * The whole row is one button, and its explicit type keeps a click from submitting the form around
 * it. The checkbox only mirrors the state: `inert` takes it out of focus and clicks, so the row
 * stays the single control.
 */
function PartyRow({ party, selected, onToggle }: PartyRowProps) {
  const { t } = useTranslation()
  return (
    <button
      type="button"
      role="option"
      aria-selected={selected}
      className={styles.row}
      onClick={() => onToggle(String(party.id))}
    >
      <PartyAvatar party={party} size="s" />
      <span className={styles.names}>
        <Typography type="s-midi" truncate>
          {party.title}
        </Typography>
        <Typography type="xs-body" color="secondary" truncate>
          {party.pl?.nickname || t('event_detail.no_leader')}
        </Typography>
      </span>
      <span inert>
        <Checkbox checked={selected} />
      </span>
    </button>
  )
}
