/*
 * Renders one schema of the list as a card with its name, scope, state, editor roles and a menu of
 * actions. Publishing and exporting run here through mutations tied to this schema, while editing,
 * activating and deleting are passed to the parent. The schema's flags decide both which menu
 * entries exist and which badges show, so the card follows the data it is given and keeps no copy
 * of it.
 */
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import type { BoostCheckSchema } from '@/api/records/boostCheck'
import { Card } from '@/components/Card/Card'
import { Chip } from '@/components/Chip/Chip'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconCheck } from '@/components/icons/IconCheck'
import { IconDownload } from '@/components/icons/IconDownload'
import { IconEdit } from '@/components/icons/IconEdit'
import { IconMore } from '@/components/icons/IconMore'
import { IconTrash } from '@/components/icons/IconTrash'
import { IconUpload } from '@/components/icons/IconUpload'
import { Menu, type MenuItemData } from '@/components/Menu/Menu'
import { Status } from '@/components/Status/Status'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { ROUTES } from '@/utils/routes'
import { editorRoleLabel } from './editorRoles'
import styles from './SchemaCard.module.css'
import { useExportSchema, usePublishSchema } from './useSchemaActions'

/**
 * These three callbacks take no argument, so the parent has to bind them to the schema of this
 * card.
 */
interface SchemaCardProps {
  schema: BoostCheckSchema
  onEdit: () => void
  onActivate: () => void
  onDelete: () => void
}

export function SchemaCard({ schema, onEdit, onActivate, onDelete }: SchemaCardProps) {
  const { t } = useTranslation()
  const navigate = useNavigate()
  const publishing = usePublishSchema(schema.id)
  const exporting = useExportSchema(schema)
  // The presence of a party id is what separates a party's schema from the clan's; the label of
  // the scope chip and the fixed role chip below both follow from it.
  const isPartySchema = Boolean(schema.partyId)

  // Edit and export are offered for any schema. The entries pushed below depend on its flags, and
  // the order of the pushes is the order in the menu: an inactive schema that needs publishing
  // gets all five, an active one that doesn't gets these two.
  const items: MenuItemData[] = [
    { label: t('boost_check_schemas.edit'), startIcon: <IconEdit />, onClick: onEdit },
    { label: t('boost_check_schemas.export'), startIcon: <IconDownload />, onClick: () => exporting.mutate() },
  ]
  if (schema.needsPublish)
    items.push({
      label: t('boost_check_schemas.publish'),
      startIcon: <IconUpload />,
      onClick: () => publishing.mutate(),
    })
  // The active schema can be neither activated again nor deleted from here; another has to become
  // active first for these entries to appear.
  if (!schema.isActive) {
    items.push(
      { label: t('boost_check_schemas.activate'), startIcon: <IconCheck />, onClick: onActivate },
      { label: t('boost_check_schemas.delete'), startIcon: <IconTrash />, onClick: onDelete },
    )
  }

  // Opening the schema is bound to the button around its name, not to the card, so a click on the
  // menu or on empty space doesn't navigate. The `common.roles.cl` chip is fixed for clan schemas
  // and doesn't come from `allowedEditorRoles`, which lists the further roles and may be absent.
  return (
    <Card
      role="listitem"
      size="s"
      padding="m"
      elevated={false}
      interactive
      className={cx(styles.card, schema.isActive && styles.active)}
    >
      <div className={styles.titleLine}>
        <Typography type="s-body" color="tertiary">
          #{schema.id}
        </Typography>
        <button
          type="button"
          className={styles.open}
          onClick={() => navigate(`${ROUTES.BOOST_CHECK_CONSTRUCTOR}/${schema.id}`)}
        >
          <Typography type="m-strong">{schema.name}</Typography>
        </button>
        <Chip size="s" color="accent" selected={isPartySchema} className={styles.scope}>
          {t(isPartySchema ? 'boost_check_schemas.scope_party' : 'boost_check_schemas.scope_clan')}
        </Chip>
        <div className={styles.menu}>
          <Menu items={items} position="bottom-end">
            <IconButton icon={<IconMore />} variant="ghost" size="s" aria-label={t('common.actions.more')} />
          </Menu>
        </div>
      </div>
      {schema.description && (
        <Typography tag="p" type="s-body" color="secondary">
          {schema.description}
        </Typography>
      )}
      <div className={styles.footer}>
        <div className={styles.facts}>
          {schema.needsPublish && (
            <Status color="warning" dot>
              {t('boost_check_schemas.needs_publish')}
            </Status>
          )}
          <Typography type="xs-body" color="tertiary">
            {t('boost_check_schemas.can_edit')}:
          </Typography>
          {!isPartySchema && (
            <Chip size="s" color="success" selected>
              {t('common.roles.cl')}
            </Chip>
          )}
          {schema.allowedEditorRoles?.map((role) => (
            <Chip key={role} size="s">
              {editorRoleLabel(role, t)}
            </Chip>
          ))}
        </div>
        {schema.isActive && (
          <Status color="success" dot>
            {t('boost_check_schemas.active')}
          </Status>
        )}
      </div>
    </Card>
  )
}
