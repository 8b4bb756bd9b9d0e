/*
 * Renders the footer of the hero card and runs its two mutations. The switch updates `isActive`,
 * patches the cached party and refreshes what depends on the party's standing. The button only
 * opens a modal, whose submit saves the statistics and refreshes a wider set of queries, including
 * the totals, the member figures and this party's snapshots.
 */
import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { partiesApi } from '@/api/parties'
import { queryKeys } from '@/api/queryKeys'
import type { Party, PartyWithMembers } from '@/api/records/party'
import type { StatSnapshotInput } from '@/api/records/partyStatistics'
import { IconRefresh } from '@/components/icons/IconRefresh'
import { Switch } from '@/components/Switch/Switch'
import { TextButton } from '@/components/TextButton/TextButton'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { Typography } from '@/components/Typography/Typography'
import { isClanLeadership } from '@/store/roles'
import { DATE_FORMATS, formatDate } from '@/utils/dates'
import { PARTY_STANDING_KEYS } from '../roster/useRosterMutations'
import { SaveStatisticsModal } from '../snapshots/SaveStatisticsModal'
import styles from './PartyContent.module.css'

/** What concerns the party as a whole: its active switch, and closing off its statistics. */
export function PartyFooter({ party }: { party: Party }) {
  const { t } = useTranslation()
  const client = useQueryClient()
  const [isSaveOpen, setSaveOpen] = useState(false)
  // Both mutations use the id from the record, so they also work when the page was opened for the
  // own party and not by id.
  const params = { id: party.id }

  const { mutate: setActive, isPending: isToggleLoading } = useMutationWithToast({
    // Only the flag is sent, so toggling can't write back older values of the party's other
    // fields.
    mutationFn: (isActive: boolean) => partiesApi.update({ params, body: { isActive } }),
    invalidates: PARTY_STANDING_KEYS,
    // Shown even when the party can't be read again, and whether the page asked for it by id or as the own one.
    onDone: (_, isActive) =>
      client.setQueriesData<PartyWithMembers>({ queryKey: queryKeys.partyManager.all }, (shown) =>
        shown?.id === party.id ? { ...shown, isActive } : shown,
      ),
    success: 'my_party.toast.status_success',
    failure: 'my_party.toast.status_error',
  })

  // `mutateAsync` gives the modal a promise for its submit, whereas the switch needs no result and
  // uses `mutate`.
  const { mutateAsync: save, isPending: isSavingStatistics } = useMutationWithToast({
    mutationFn: (body: StatSnapshotInput) => partiesApi.saveStatistics({ params, body }),
    invalidates: [
      ...PARTY_STANDING_KEYS,
      queryKeys.parties.all,
      queryKeys.partyManagerStatistics.all,
      queryKeys.partyAllTimeStatistics.all,
      queryKeys.partyMemberStats.all,
      queryKeys.partyStatSnapshots(party.id),
    ],
    success: 'my_party.toast.save_statistics_success',
    failure: 'my_party.toast.save_statistics_error',
  })

  // Empty while the party has no `deactivatedAt`. This date, and not `isActive`, selects the note
  // and its colour.
  const date = party.deactivatedAt && formatDate(party.deactivatedAt, DATE_FORMATS.DATE_TIME)
  // The full stop between the two sentences is added here, so the `inactive_since` translation
  // shouldn't bring its own.
  const note = date
    ? `${t('my_party.status.inactive_since', { date })}. ${t('my_party.status.inactive_description')}`
    : t('my_party.status.active_description')

  // A missing `isActive` counts as active. The switch is locked outside clan leadership and also
  // while a change is pending, so two toggles can't overtake each other. The statistics button
  // waits only for its own save.
  return (
    <div className={styles.footer}>
      <div className={styles.status}>
        <Switch
          size="s"
          label={t('my_party.status.active')}
          checked={party.isActive ?? true}
          disabled={!isClanLeadership() || isToggleLoading}
          onChange={(isActive) => setActive(isActive)}
        />
        <Typography tag="p" type="xs-body" color={date ? 'warning' : 'tertiary'}>
          {note}
        </Typography>
      </div>
      <TextButton size="s" startIcon={<IconRefresh />} disabled={isSavingStatistics} onClick={() => setSaveOpen(true)}>
        {t('my_party.actions.save_statistics')}
      </TextButton>
      <SaveStatisticsModal open={isSaveOpen} onClose={() => setSaveOpen(false)} onSubmit={save} />
    </div>
  )
}
