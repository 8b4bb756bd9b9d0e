import { ErrorCode, isGradedCategory, ItemGrade } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { ErrorKeyTable } from '@/api/errors'
import { itemIconsApi } from '@/api/itemIcons'
import { queryKeys } from '@/api/queryKeys'
import type { ItemIcon } from '@/api/records/itemIcon'
import { BoundSelectField } from '@/components/form/BoundSelectField'
import { BoundTextField } from '@/components/form/BoundTextField'
import { FormModal } from '@/components/form/FormModal'
import type { FormRead } from '@/components/form/types'
import { useFormState } from '@/components/form/useFormState'
import { IconImage } from '@/components/icons/IconImage'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { ITEM_CATEGORIES } from '../categories'
import { IconPreview, IconSource } from './IconFields'
import {
  ICON_KEY_MAX_LENGTH,
  itemIconSchema,
  type ItemIconValues,
  NAME_MAX_LENGTH,
  toFormValues,
  toItemInput,
} from './itemIconForm'
import styles from './ItemIconFormModal.module.css'

const ERROR_KEYS = {
  [ErrorCode.ITEM_ICON_EXISTS]: 'admin.item_icons.toast.exists',
  [ErrorCode.INVALID_IMAGE_LINK]: 'admin.item_icons.toast.bad_link',
} satisfies ErrorKeyTable

const GRADE_OPTIONS = Object.values(ItemGrade).map((grade) => ({ value: grade, label: grade }))

interface ItemIconFormModalProps {
  open: boolean
  onClose: () => void
  /** Without it the form adds a new item. */
  item?: ItemIcon
  reads: readonly FormRead[]
}

export function ItemIconFormModal({ open, onClose, item, reads }: ItemIconFormModalProps) {
  const { t } = useTranslation()
  const save = useMutationWithToast({
    mutationFn: (values: ItemIconValues) => {
      const [file] = values.icon
      const parts = { body: toItemInput(values), file: file && { key: 'icon', file } }
      return item ? itemIconsApi.update({ ...parts, params: { id: item.id } }) : itemIconsApi.create(parts)
    },
    invalidates: [queryKeys.adminItemIcons.all],
    success: item ? 'admin.item_icons.toast.update_success' : 'admin.item_icons.toast.create_success',
    failure: 'admin.item_icons.toast.save_error',
    refusals: ERROR_KEYS,
  })

  return (
    <FormModal
      open={open}
      onClose={onClose}
      size="l"
      icon={<IconImage />}
      title={t(item ? 'admin.item_icons.form.edit_title' : 'admin.item_icons.form.create_title')}
      submitLabel={t(item ? 'common.actions.save' : 'common.actions.add')}
      initialValues={toFormValues(item)}
      validationSchema={itemIconSchema(!item)}
      reads={item && reads}
      isLoading={save.isPending}
      onSubmit={(values) => save.mutateAsync(values)}
    >
      <div className={styles.identity}>
        <IconPreview currentUrl={item?.iconUrl} />
        <BoundTextField
          name="name"
          label={{
            text: t('admin.item_icons.form.name'),
            required: true,
            description: t('admin.item_icons.form.name_hint'),
          }}
          placeholder="Mithril Ore"
          maxLength={NAME_MAX_LENGTH}
        />
      </div>
      <IconSource hint={item && t('admin.item_icons.form.icon_keep_hint')} />
      <div className={styles.pair}>
        <BoundTextField
          name="aliases"
          label={{ text: t('admin.item_icons.form.aliases'), description: t('admin.item_icons.form.aliases_hint') }}
          placeholder={t('admin.item_icons.form.aliases_placeholder')}
        />
        <BoundTextField
          name="iconKey"
          label={{ text: t('admin.item_icons.form.icon_key'), optional: true }}
          placeholder="etc_mithril_ore_i00"
          maxLength={ICON_KEY_MAX_LENGTH}
        />
      </div>
      <div className={styles.pair}>
        <BoundSelectField
          name="category"
          searchable
          clearable
          label={t('admin.item_icons.form.category')}
          placeholder={t('admin.item_icons.form.category_placeholder')}
          options={ITEM_CATEGORIES.map((value) => ({ value, label: t(`admin.item_icons.categories.${value}`) }))}
        />
        <GradeField />
      </div>
    </FormModal>
  )
}

function GradeField() {
  const { t } = useTranslation()
  const { values } = useFormState<ItemIconValues>()
  if (!isGradedCategory(values.category)) return null
  return (
    <BoundSelectField
      name="grade"
      clearable
      showAvatar={false}
      label={t('admin.item_icons.form.grade')}
      placeholder={t('admin.item_icons.form.grade_placeholder')}
      options={GRADE_OPTIONS}
    />
  )
}
