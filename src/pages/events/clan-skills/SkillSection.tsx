/*
 * Draws the card of one clan skill within a division: a header with totals above a table of
 * parties. Both are fed by `skillRows`, which leaves out parties that have no charge ready or
 * cooling down, so the party count, the sum of charges and the table describe the same set. With
 * no rows left, an empty state replaces the table. The shortcut button in the header depends on a
 * role check made once, when the card mounts.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { ClanEventDivision } from '@/api/records/event'
import type { ClanSkill } from '@/api/records/skill'
import { Avatar } from '@/components/Avatar/Avatar'
import { Card } from '@/components/Card/Card'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconBoxOpen } from '@/components/icons/IconBoxOpen'
import { Status } from '@/components/Status/Status'
import { Table } from '@/components/Table/Table'
import type { TableColumn } from '@/components/Table/types'
import { Typography } from '@/components/Typography/Typography'
import { ShortcutButton } from '@/pages/skills/bindings/ShortcutButton'
import { isPartyLeadership } from '@/store/roles'
import { skillRows, type SkillTableRow } from './skillRows'
import styles from './SkillSection.module.css'

/**
 * The shortcut button is bound to the skill's type and not to its id, because the activation
 * request and the lookup of charges both go by type.
 */
export function SkillSection({ skill, division }: { skill: ClanSkill; division: ClanEventDivision }) {
  const { t } = useTranslation()
  // The function is passed without being called, so React runs it once as the initial state. A
  // role that changes while the card is mounted shows only after a remount.
  const [bindsShortcuts] = useState(isPartyLeadership)
  const rows = skillRows(division, skill.type)
  // Parties that are still cooling down count as rows but add 0 here: rows with 2, 0 and 1 charges
  // give 3 parties and 3 available.
  const available = rows.reduce((sum, row) => sum + row.available, 0)

  const columns: TableColumn<SkillTableRow>[] = [
    { key: 'number', header: '#', width: 40, render: (row) => <span className={styles.muted}>{row.number}</span> },
    {
      key: 'party',
      header: t('division.table.party'),
      // The avatar is hidden from screen readers because the party's name stands right beside it
      // and would be read twice.
      render: (row) => (
        <span className={styles.party}>
          <Avatar size="xs" shape="square" src={row.icon} text={row.name} aria-hidden />
          <Typography type="s-midi" truncate>
            {row.name}
          </Typography>
        </span>
      ),
    },
    {
      key: 'available',
      header: t('division.table.available'),
      width: 100,
      align: 'center',
      // A row with 0 is normal: the party is listed for its cooldown, and the neutral colour tells
      // it from one that can act now.
      render: (row) => (
        <Status variant="filled" pill live={false} color={row.available > 0 ? 'success' : 'default'}>
          {row.available}
        </Status>
      ),
    },
    {
      key: 'cooldown',
      header: t('division.table.cooldown'),
      width: 100,
      align: 'center',
      // A cooldown of 0 means that nothing is on its way and shows a dash, while 12 shows as
      // "12m".
      render: (row) => (
        <span className={row.cooldown ? styles.cooling : styles.muted}>{row.cooldown ? `${row.cooldown}m` : '-'}</span>
      ),
    },
  ]

  return (
    <Card role="group" aria-label={skill.title} className={styles.card}>
      <div className={styles.header}>
        <Avatar size="sm" shape="square" src={skill.imageUrl} text={skill.title} alt={skill.title} />
        <div className={styles.names}>
          <Typography tag="h2" type="m-strong" truncate>
            {skill.title}
          </Typography>
          <Typography type="xs-body" color="secondary">
            {rows.length} {t('division.parties_label', { count: rows.length })} • {available}{' '}
            {t('division.total_available')}
          </Typography>
        </div>
        {bindsShortcuts && <ShortcutButton binding={{ kind: 'clan', refId: skill.type }} name={skill.title} />}
      </div>
      {rows.length === 0 ? (
        <EmptyState icon={<IconBoxOpen />} title={t('division.no_parties_with_skill')} className={styles.empty} />
      ) : (
        <div className={styles.scroller}>
          <Table
            plain
            scrollable
            stickyHeader
            mobileLayout="scroll"
            aria-label={skill.title}
            columns={columns}
            data={rows}
            rowKey="id"
            className={styles.table}
          />
        </div>
      )}
    </Card>
  )
}
