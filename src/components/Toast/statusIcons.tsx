/*
 * Gives each toast type the icon that Toast shows when the toast brings none of its own.
 */
import { IconDanger } from '@/components/icons/IconDanger'
import { IconInfo } from '@/components/icons/IconInfo'
import { IconSuccess } from '@/components/icons/IconSuccess'
import { IconWarning } from '@/components/icons/IconWarning'

export const STATUS_ICONS = {
  success: <IconSuccess />,
  danger: <IconDanger />,
  warning: <IconWarning />,
  info: <IconInfo />,
}
