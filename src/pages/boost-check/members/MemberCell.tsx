/*
 * Renders the first cell of a member's row: the member's identity next to a menu of actions. The
 * cell performs none of the actions; it hands the whole member to the callbacks it was given, and
 * the caller decides what happens.
 */
import { useTranslation } from 'react-i18next'
import type { BoostCheckMember } from '@/api/records/boostCheck'
import { UserAvatar } from '@/components/Avatar/UserAvatar'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconClearAll } from '@/components/icons/IconClearAll'
import { IconDocument } from '@/components/icons/IconDocument'
import { IconHistory } from '@/components/icons/IconHistory'
import { IconMore } from '@/components/icons/IconMore'
import { MemberIdentity } from '@/components/Member/MemberIdentity'
import { Menu } from '@/components/Menu/Menu'
import styles from './MembersTable.module.css'

/**
 * The keys double as prop names, because the table's props extend this type. Adding a key here
 * obliges the table's caller to pass one more handler.
 */
export type MemberMenuActions = Record<'onHistory' | 'onExport' | 'onReset', (member: BoostCheckMember) => void>

export function MemberCell({ member, actions }: { member: BoostCheckMember; actions: MemberMenuActions }) {
  const { t } = useTranslation()
  // A function and not an array, so rendering a cell builds no entries by itself; they come into
  // being when Menu calls it.
  const items = () => [
    { label: t('boost_check.view_history'), startIcon: <IconHistory />, onClick: () => actions.onHistory(member) },
    { label: t('boost_check.export_pdf'), startIcon: <IconDocument />, onClick: () => actions.onExport(member) },
    { label: t('boost_check.reset_boost'), startIcon: <IconClearAll />, onClick: () => actions.onReset(member) },
  ]

  return (
    <div className={styles.member}>
      <MemberIdentity
        nickname={member.nickname}
        characterClass={member.class}
        avatar={<UserAvatar user={member} size="sm" aria-hidden />}
        className={styles.identity}
      />
      <Menu items={items} position="bottom-start">
        <IconButton icon={<IconMore />} variant="ghost" size="s" aria-label={t('boost_check.member_actions')} />
      </Menu>
    </div>
  )
}
