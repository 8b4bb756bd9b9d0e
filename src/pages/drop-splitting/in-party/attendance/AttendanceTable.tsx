/*
 * Renders the editable attendance grid: two toggles, two number fields and copy and paste buttons
 * for each member. The marks live in the surrounding form and are addressed by paths such as
 * `members.7.present`, so the table has to be rendered inside a form that holds
 * `AttendanceValues`. The copied row is the one piece of state kept here, and it reaches the form
 * when it is pasted into another member's row.
 */
import { useState, type ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import type { InPartyMemberDrop, MemberAttendance } from '@/api/records/partySplit'
import { ClassAvatar } from '@/components/Avatar/ClassAvatar'
import { BoundNumberField } from '@/components/form/BoundNumberField'
import { useFormState } from '@/components/form/useFormState'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconCheck } from '@/components/icons/IconCheck'
import { IconClose } from '@/components/icons/IconClose'
import { IconCopy } from '@/components/icons/IconCopy'
import { IconMinus } from '@/components/icons/IconMinus'
import { IconPaste } from '@/components/icons/IconPaste'
import { IconPlus } from '@/components/icons/IconPlus'
import { MemberIdentity } from '@/components/Member/MemberIdentity'
import { Table } from '@/components/Table/Table'
import type { TableColumn } from '@/components/Table/types'
import { useToast } from '@/components/Toast/useToast'
import { endsMainMembers, mainMembersFirst } from '../report'
import tableStyles from '../table/table.module.css'
import type { AttendanceValues } from './attendanceForm'
import styles from './AttendanceTable.module.css'

type Column = TableColumn<InPartyMemberDrop>

/**
 * An empty nickname still gives the avatar a text, `?`.
 */
function Member({ member: { nickname, isMain, class: characterClass } }: { member: InPartyMemberDrop }) {
  const { t } = useTranslation()
  return (
    <MemberIdentity
      size="s"
      nickname={nickname}
      avatar={<ClassAvatar size="sm" icon={characterClass} text={nickname || '?'} />}
      subtitle={
        <span className={isMain ? styles.main : styles.additional}>
          {t(isMain ? 'attendance.main' : 'attendance.additional')}
        </span>
      }
    />
  )
}

export function AttendanceTable({ members, disabled }: { members: InPartyMemberDrop[]; disabled: boolean }) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const { values, setFieldValue } = useFormState<AttendanceValues>()
  // Undefined until the first copy, which is what keeps the paste buttons disabled.
  const [copiedRow, setCopiedRow] = useState<Partial<MemberAttendance>>()
  // This sorted list feeds both the table and the row class below, so the index that the table
  // reports points at the same member in both.
  const rows = mainMembersFirst(members)

  function copy(userId: number) {
    // Read from the form rather than from `members`, so edits that are not saved yet are copied
    // too.
    setCopiedRow(values.members[userId])
    showToast('success', t('attendance.copy_success'))
  }

  function paste(userId: number) {
    // Replaces the member's whole row, including fields that were empty in the copied one. The
    // spread makes a new object for each paste, so rows filled from the same copy do not share
    // one.
    setFieldValue(`members.${userId}`, { ...copiedRow })
    showToast('success', t('attendance.paste_success'))
  }

  // `key` names both the column and the form field, so it has to match a field of the attendance
  // entry.
  const toggleColumn = (key: 'present' | 'inTime', header: string): Column => ({
    key,
    header,
    width: 90,
    align: 'center',
    render: ({ userId, nickname }) => {
      // A missing row or mark counts as not set, so the first click on it stores true.
      const isSet = values.members[userId]?.[key] ?? false
      return (
        <IconButton
          variant="outline"
          size="s"
          className={isSet ? styles.yes : styles.no}
          color={isSet ? 'success' : 'danger'}
          icon={isSet ? <IconCheck /> : <IconClose />}
          aria-label={`${nickname}: ${header}`}
          aria-pressed={isSet}
          disabled={disabled}
          onClick={() => setFieldValue(`members.${userId}.${key}`, !isSet)}
        />
      )
    },
  })

  // Both numbers are entered from 0 upwards in steps of 0.25, so a penalty of 1.5 is typed as 1.5
  // and the icon shows that it is taken off. An emptied field shows the placeholder 0, in line
  // with `attendanceUpdate`, which sends numbers through `numberOrZero`.
  const pointsColumn = (key: 'bonus' | 'penalty', header: string, icon: ReactNode): Column => ({
    key,
    header,
    width: 140,
    align: 'center',
    render: ({ userId, nickname }) => (
      <BoundNumberField<AttendanceValues>
        name={`members.${userId}.${key}`}
        aria-label={`${nickname}: ${header}`}
        size="s"
        startIcon={icon}
        placeholder="0"
        step={0.25}
        min={0}
        disabled={disabled}
      />
    ),
  })

  const columns: Column[] = [
    { key: 'member', header: t('attendance.member'), render: (member) => <Member member={member} /> },
    toggleColumn('present', t('attendance.present')),
    toggleColumn('inTime', t('attendance.in_time')),
    pointsColumn('bonus', t('attendance.bonus'), <IconPlus />),
    pointsColumn('penalty', t('attendance.penalty'), <IconMinus />),
    {
      key: 'actions',
      header: t('attendance.actions'),
      width: 100,
      align: 'center',
      // Paste has one more condition than copy: besides an editable table it needs a row that was
      // copied before.
      render: ({ userId }) => (
        <div className={styles.actions}>
          <IconButton
            variant="ghost"
            size="s"
            icon={<IconCopy />}
            aria-label={t('attendance.copy_row')}
            title={t('attendance.copy_row')}
            disabled={disabled}
            onClick={() => copy(userId)}
          />
          <IconButton
            variant="ghost"
            size="s"
            icon={<IconPaste />}
            aria-label={t('attendance.paste_row')}
            title={t('attendance.paste_row')}
            disabled={disabled || !copiedRow}
            onClick={() => paste(userId)}
          />
        </div>
      ),
    },
  ]

  // The extra row class goes to the row for which `endsMainMembers` holds, and this works because
  // `rows` puts the main members first.
  return (
    <Table
      stickyHeader
      className={styles.table}
      columns={columns}
      data={rows}
      rowKey="userId"
      rowClassName={(_, index) => endsMainMembers(rows, index) && tableStyles.lastMain}
    />
  )
}
