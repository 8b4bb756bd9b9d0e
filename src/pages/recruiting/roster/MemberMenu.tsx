/*
 * Shows the menu of actions on one member, limited to those that the viewer may take on that
 * member. Each item carries its own check and its key names the handler in actions, so the list,
 * the checks and the handlers stay in step.
 */
import { useTranslation } from 'react-i18next'
import type { User } from '@/api/records/user'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconMore } from '@/components/icons/IconMore'
import { IconPencil } from '@/components/icons/IconPencil'
import { IconRefresh } from '@/components/icons/IconRefresh'
import { IconTrash } from '@/components/icons/IconTrash'
import { IconUnlock } from '@/components/icons/IconUnlock'
import { Menu } from '@/components/Menu/Menu'
import { canDelete, canManage, isOwnAccount } from './memberAccess'

const ITEMS = [
  { key: 'edit', labelKey: 'members.actions.edit', Icon: IconPencil, isOffered: canManage },
  { key: 'resetPassword', labelKey: 'members.actions.reset_password', Icon: IconRefresh, isOffered: canManage },
  {
    key: 'resetTwoFactor',
    labelKey: 'two_factor.reset.action',
    Icon: IconUnlock,
    // Offered only where two-factor is on, and not on the viewer's own account.
    isOffered: (member: User) => member.twoFactorEnabled && !isOwnAccount(member),
  },
  { key: 'delete', labelKey: 'members.actions.delete', Icon: IconTrash, isOffered: canDelete },
] as const

/**
 * Derived from the items, so a new item makes the compiler ask for its handler wherever actions
 * are built.
 */
export type MemberActions = Record<(typeof ITEMS)[number]['key'], (member: User) => void>

export function MemberMenu({ member, actions }: { member: User; actions: MemberActions }) {
  const { t } = useTranslation()
  // Members that the viewer cannot manage get no button at all, whatever the checks of the single
  // items say.
  if (!canManage(member)) return null

  // Passed as a function, so the checks and labels are worked out when the menu asks for them.
  const items = () =>
    ITEMS.filter(({ isOffered }) => isOffered(member)).map(({ key, labelKey, Icon }) => ({
      key,
      label: t(labelKey),
      startIcon: <Icon />,
      onClick: () => actions[key](member),
    }))
  return (
    <Menu items={items} position="bottom-end">
      <IconButton variant="ghost" size="s" icon={<IconMore />} aria-label={t('common.actions.more')} />
    </Menu>
  )
}
