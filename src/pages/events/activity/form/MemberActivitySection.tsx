/*
 * Edits the per-member rows of an activity report and keeps the report's totals equal to their
 * sum. The rows belong to the parent: each edit builds a new array and hands it to `onRowsChange`.
 * When the changed rows come back as props, an effect sums them and writes the totals into the
 * form's own fields. Rows may be added empty, filled from the party's players, or come with a name
 * that no user has been matched to yet.
 */
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import type { PartyActivity } from '@/api/records/activity'
import { useFormState } from '@/components/form/useFormState'
import { RemoveButton } from '@/components/IconButton/RemoveButton'
import { IconPlus } from '@/components/icons/IconPlus'
import { IconUsers } from '@/components/icons/IconUsers'
import { SelectField, type SelectOption } from '@/components/SelectField/SelectField'
import { TextButton } from '@/components/TextButton/TextButton'
import { Typography } from '@/components/Typography/Typography'
import { sumStats } from '@/utils/numbers'
import { memberToOption } from '@/utils/options'
import { singleClick } from '@/utils/singleClick'
import { FigureRow, FigureRows } from '../FigureRows'
import { FIGURES } from '../figures'
import type { ActivityFormValues } from './activityForm'
import styles from './form.module.css'
import { FormSection } from './FormSection'
import { type BorrowedMemberEntry, type MemberActivityRow, newMemberRow, playersOf } from './roster'

interface MemberActivitySectionProps {
  activity: PartyActivity
  borrowedMembers: readonly BorrowedMemberEntry[]
  rows: readonly MemberActivityRow[]
  onRowsChange: (rows: MemberActivityRow[]) => void
}

/** Also watches the totals themselves: they are fields of their own, and one may follow a later read of the report. */
function useTotalsFromRows(rows: readonly MemberActivityRow[]) {
  // Reads and writes the surrounding form, so the section has to be rendered inside one that holds
  // ActivityFormValues.
  const { values, setFieldValue } = useFormState<ActivityFormValues>()
  useEffect(() => {
    // Without rows the totals are the user's to type, so they must not be touched.
    if (rows.length === 0) return
    const totals = sumStats(rows)
    for (const figure of FIGURES) {
      // Writing a total changes `values`, which runs the effect again, and the comparison is what
      // ends that loop. With rows of 3 and 4 kills and a total of 5, the first pass writes 7 and
      // the next finds 7 and writes nothing.
      if (values[figure] !== totals[figure]) setFieldValue(figure, totals[figure])
    }
  }, [rows, values, setFieldValue])
}

export function MemberActivitySection({ activity, borrowedMembers, rows, onRowsChange }: MemberActivitySectionProps) {
  const { t } = useTranslation()
  useTotalsFromRows(rows)

  const players = playersOf(activity)
  // The party's own players come first, then the borrowed members. A borrowed member who is also a
  // player is skipped, since two options with one user id could not be told apart by value. A
  // guest without a party gets a badge.
  const options: SelectOption[] = [
    ...players.map((member) => memberToOption({ ...member, id: member.userId })),
    ...borrowedMembers
      .filter(({ memberId }) => !players.some(({ userId }) => userId === memberId))
      .map(({ memberId, memberName, characterClass, sourcePartyId }) => ({
        ...memberToOption({ id: memberId, nickname: memberName, class: characterClass }),
        badge: sourcePartyId === null ? t('activities.party_setup.solo_guest') : undefined,
      })),
  ]

  // Rows are matched by `key` and not by user, because several rows can have a null `userId` at
  // once. The other row objects are reused as they are.
  const update = (row: MemberActivityRow, fields: Partial<MemberActivityRow>) =>
    onRowsChange(rows.map((other) => (other.key === row.key ? { ...other, ...fields } : other)))

  // Picking a member links the row to that user and takes over the option's label as its name.
  // Clearing the select sets `userId` to null but keeps the name: a row for user 7 named 'Ann'
  // becomes an unlinked 'Ann', which `toMemberActivities` still sends because it has a name.
  function chooseMember(row: MemberActivityRow, value: string | undefined) {
    const label = options.find((option) => option.value === value)?.label
    update(row, { userId: value ? Number(value) : null, rawName: label || row.rawName })
  }

  function fillFromParty() {
    // Adds players whose user id is in no row, with zero figures, and leaves existing rows alone,
    // so pressing the button again adds nobody twice. A row with just a name does not count as its
    // player's row.
    const missing = players.filter(({ userId }) => !rows.some((row) => row.userId === userId))
    onRowsChange([...rows, ...missing.map(({ userId, nickname }) => newMemberRow({ userId, rawName: nickname }))])
  }

  return (
    <FormSection title={t('activities.form.member_stats')}>
      {rows.length > 0 && (
        <>
          <Typography type="s-body" color="tertiary">
            {t('activities.form.totals_from_members')}
          </Typography>
          <FigureRows withActions>
            {rows.map((row, position) => (
              <FigureRow
                key={row.key}
                name={row.rawName || String(position + 1)}
                figures={row}
                onChange={(figures) => update(row, figures)}
                renderMember={(naming) => (
                  <SelectField
                    {...naming}
                    size="s"
                    searchable
                    clearable
                    avatarShape="square"
                    options={options}
                    value={options.find(({ value }) => value === String(row.userId))?.value}
                    placeholder={row.rawName || t('activities.form.select_member')}
                    onChange={(value) => chooseMember(row, value)}
                  />
                )}
                action={
                  <RemoveButton
                    aria-label={t('common.actions.remove')}
                    onClick={singleClick(() => onRowsChange(rows.filter(({ key }) => key !== row.key)))}
                  />
                }
              />
            ))}
          </FigureRows>
        </>
      )}
      <div className={styles.buttons}>
        <TextButton startIcon={<IconPlus />} onClick={() => onRowsChange([...rows, newMemberRow()])}>
          {t('activities.form.add_member_row')}
        </TextButton>
        <TextButton startIcon={<IconUsers />} onClick={fillFromParty}>
          {t('activities.form.fill_from_party')}
        </TextButton>
      </div>
    </FormSection>
  )
}
