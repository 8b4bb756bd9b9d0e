/*
 * Builds the column definitions for the item icon table, from the picture to the edit and delete
 * buttons. The cells only display the item; the two buttons hand the whole record to the callbacks
 * supplied by the page, which decides what happens next. The layout depends on the screen: on
 * mobile the picture moves from its own column into the name cell.
 */
import { ItemIconSource } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { ItemIcon } from '@/api/records/itemIcon'
import { GradeBadge } from '@/components/GradeBadge/GradeBadge'
import { IconButton } from '@/components/IconButton/IconButton'
import { RemoveButton } from '@/components/IconButton/RemoveButton'
import { IconEdit } from '@/components/icons/IconEdit'
import { Picture } from '@/components/Picture/Picture'
import { Status } from '@/components/Status/Status'
import type { TableColumn } from '@/components/Table/types'
import { Typography } from '@/components/Typography/Typography'
import { useIsMobileLayout } from '@/hooks/useIsMobileLayout'
import styles from './ItemIconsPage.module.css'

type ItemHandlers = Record<'onEdit' | 'onDelete', (item: ItemIcon) => void>

/**
 * Shared by the icon column and the mobile name cell. The empty `alt` marks the picture as
 * decoration, since the name stands beside it as text, and lazy loading puts off pictures that are
 * far out of view.
 */
const picture = ({ iconUrl }: ItemIcon) => <Picture src={iconUrl} alt="" loading="lazy" className={styles.icon} />

export function useItemColumns({ onEdit, onDelete }: ItemHandlers): TableColumn<ItemIcon>[] {
  const { t } = useTranslation()
  const isMobile = useIsMobileLayout()
  // The tooltip shows just the action, while the accessible name adds the item, as in "Edit:
  // Mithril Ore". Without that, a screen reader would announce the same button name on row after
  // row.
  const named = (action: string, { name }: ItemIcon) => ({ title: action, 'aria-label': `${action}: ${name}` })

  return [
    {
      key: 'icon',
      header: t('admin.item_icons.columns.icon'),
      width: 64,
      mobilePlacement: 'hidden',
      render: picture,
    },
    {
      key: 'name',
      header: t('admin.item_icons.columns.name'),
      // The icon column is hidden on mobile, so the picture is drawn here instead. The grade badge
      // appears only for an item that has a grade.
      render: (item) => (
        <span className={styles.name}>
          {isMobile && picture(item)}
          <Typography type="s-strong">{item.name}</Typography>
          {item.grade && <GradeBadge grade={item.grade} />}
        </span>
      ),
    },
    {
      key: 'aliases',
      header: t('admin.item_icons.columns.aliases'),
      // An empty alias list joins to an empty string, which is falsy, so the dash is shown.
      render: ({ aliases }) => (
        <Typography type="s-body" color="secondary" className={styles.aliases}>
          {aliases.join(', ') || '—'}
        </Typography>
      ),
    },
    {
      key: 'source',
      header: t('admin.item_icons.columns.source'),
      width: 120,
      // Imported items get the info colour and any other source the default one; the label is
      // looked up by the source value, so a new source needs a translation too.
      render: ({ source }) => (
        <Status pill live={false} color={source === ItemIconSource.IMPORT ? 'info' : 'default'}>
          {t(`admin.item_icons.sources.${source}`)}
        </Status>
      ),
    },
    {
      key: 'actions',
      header: t('admin.item_icons.columns.actions'),
      width: 96,
      align: 'center',
      render: (item) => (
        <span className={styles.actions}>
          <IconButton
            variant="ghost"
            size="s"
            icon={<IconEdit />}
            {...named(t('common.actions.edit'), item)}
            onClick={() => onEdit(item)}
          />
          <RemoveButton {...named(t('common.actions.delete'), item)} onClick={() => onDelete(item)} />
        </span>
      ),
    },
  ]
}
