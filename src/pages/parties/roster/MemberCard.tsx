/*
 * Shows one party member with a role badge and a menu of the actions the current user may take.
 * What the menu holds is settled in two steps: the rights worked out from the stored user and the
 * member's role, and the callbacks the parent passed in. An action that lacks either is left out,
 * and with none left the menu button goes too. The card changes nothing itself; it calls the
 * parent's callback with the member.
 */
import { UserRole } from '@tarnwick/common'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { PartyMember } from '@/api/records/party'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconArrow } from '@/components/icons/IconArrow'
import { IconCreditCard } from '@/components/icons/IconCreditCard'
import { IconMore } from '@/components/icons/IconMore'
import { IconPencil } from '@/components/icons/IconPencil'
import { IconTrash } from '@/components/icons/IconTrash'
import { MemberItem } from '@/components/Member/MemberItem'
import { RoleBadge } from '@/components/Member/RoleBadge'
import { Menu } from '@/components/Menu/Menu'
import { canManageRole, isPartySubLeader } from '@/store/roles'
import { getStoredUser } from '@/store/session'
import { classLabel } from '@/utils/options'
import { lowerCase } from '@/utils/text'
import { isPartyEditor, memberName } from './members'

/**
 * A callback that is left out removes its menu item, so a parent can offer fewer actions without a
 * flag.
 */
export type MemberActions = Partial<
  Record<'onEdit' | 'onDelete' | 'onSetSubLeader' | 'onGenerateCredentials', (member: PartyMember) => void>
>

interface MemberCardProps extends MemberActions {
  member: PartyMember
  partySubLeaderId: number | null
}

export function MemberCard({
  member,
  partySubLeaderId,
  onEdit,
  onDelete,
  onSetSubLeader,
  onGenerateCredentials,
}: MemberCardProps) {
  const { t } = useTranslation()
  // Read once when the card mounts, so the storage isn't read again on each render.
  const [ownId] = useState(() => getStoredUser()?.id)
  const isLeader = member.user?.role === UserRole.PL
  const isSubLeader = member.userId === partySubLeaderId
  // An ordinary member gets the sub leader role here as well, which doesn't show because the badge
  // is drawn just for the leader and the sub leader.
  const role = isLeader ? UserRole.PL : UserRole.PSL
  // Nobody edits their own entry or the leader's from this menu, whatever their role.
  const canEdit = isPartyEditor() && member.userId !== ownId && !isLeader
  // Deleting and generating credentials need this further check against the member's role; editing
  // and the sub leader switch do not.
  const canManage = canEdit && canManageRole(member.user?.role)

  // Each run is either the callback or a falsy value, which the flatMap below takes as a sign to
  // drop the item.
  const actions = [
    { name: 'edit', icon: <IconPencil />, run: canEdit && onEdit },
    { name: 'generate_credentials', icon: <IconCreditCard />, run: canManage && onGenerateCredentials },
    {
      name: isSubLeader ? 'unset_sub_leader' : 'set_sub_leader',
      icon: <IconArrow direction={isSubLeader ? 'down' : 'up'} />,
      run: canEdit && !isPartySubLeader() && onSetSubLeader,
    },
    { name: 'delete', icon: <IconTrash />, run: canManage && onDelete },
  ] as const
  const nickname = memberName(member) || t('my_party.member.unnamed')
  const items = actions.flatMap(({ name, icon, run }) =>
    run ? { key: name, label: t(`my_party.actions.${name}`), startIcon: icon, onClick: () => run(member) } : [],
  )

  return (
    <MemberItem
      nickname={nickname}
      characterClass={member.class}
      isMain={member.isMain}
      subtitle={member.class && classLabel(member.class, t)}
      showTypeBadge={false}
      badge={
        (isLeader || isSubLeader) && (
          <>
            <RoleBadge role={role} />
            <span className="visually-hidden">{t(`common.roles.${lowerCase(role)}`)}</span>
          </>
        )
      }
      endSlot={
        items.length > 0 && (
          <Menu items={items} position="bottom-end">
            <IconButton
              variant="ghost"
              size="s"
              icon={<IconMore />}
              aria-label={t('common.actions.more')}
              aria-description={nickname}
            />
          </Menu>
        )
      }
    />
  )
}
