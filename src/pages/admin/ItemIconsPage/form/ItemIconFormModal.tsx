/*
 * Shows one modal form for both adding and editing an item icon; the presence of `item` decides
 * the titles, the starting values, whether a picture is required and which request is sent. On
 * submit the values go through validation to the `save` mutation, which creates the item directly
 * or first reads its latest state and then updates it. A successful save invalidates the item icon
 * queries, so the list behind the modal is refreshed.
 */
import { ErrorCode, isGradedCategory, ItemGrade } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { ErrorKeyTable } from '@/api/errors'
import { itemIconsApi } from '@/api/itemIcons'
import { queryKeys } from '@/api/queryKeys'
import { readLatest } from '@/api/readLatest'
import type { ItemIcon } from '@/api/records/itemIcon'
import { BoundSelectField } from '@/components/form/BoundSelectField'
import { BoundTextField } from '@/components/form/BoundTextField'
import { FormModal } from '@/components/form/FormModal'
import type { FormSave } from '@/components/form/types'
import { useFormState } from '@/components/form/useFormState'
import { IconImage } from '@/components/icons/IconImage'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { latestOf } from '@/utils/records'
import { ITEM_CATEGORIES } from '../categories'
import type { CatalogueQuery } from '../useCatalogue'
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

/**
 * Messages for particular server refusals, handed to the mutation beside its general failure
 * message. `satisfies` checks the table against `ErrorKeyTable` while keeping the exact key
 * strings in its type.
 */
const ERROR_KEYS = {
  [ErrorCode.ITEM_ICON_EXISTS]: 'admin.item_icons.toast.exists',
  [ErrorCode.INVALID_IMAGE_LINK]: 'admin.item_icons.toast.bad_link',
} satisfies ErrorKeyTable

/**
 * Grades are shown by their own value, without translation.
 */
const GRADE_OPTIONS = Object.values(ItemGrade).map((grade) => ({ value: grade, label: grade }))

interface ItemIconFormModalProps {
  open: boolean
  onClose: () => void
  /** Without it the form adds a new item. */
  item?: ItemIcon
  /** The list that shows the item. */
  listQuery: CatalogueQuery
}

/**
 * The item and the list query travel with the submitted values, so a save stays tied to the item
 * it was started for even if the modal's props change while it runs.
 */
interface ItemIconSave extends FormSave<ItemIconValues>, Pick<ItemIconFormModalProps, 'item' | 'listQuery'> {}

export function ItemIconFormModal({ open, onClose, item, listQuery }: ItemIconFormModalProps) {
  const { t } = useTranslation()
  const save = useMutationWithToast({
    async mutationFn({ item: edited, listQuery: query, values, over }: ItemIconSave) {
      const [file] = values.icon
      // Stays undefined when no file was chosen, and the request then carries no upload. The file
      // is taken from the submitted `values`, because `toFormValues` always starts with an empty
      // file list.
      const picture = file && { key: 'icon', file }
      if (!edited) return itemIconsApi.create({ body: toItemInput(values), file: picture })
      // An edit is not sent from the opening values alone. The item is read again through the list
      // query, turned into form values and passed to `over`, whose result becomes the body.
      // Skipping this step would base the update on the item as it was when the form opened, and
      // could undo a change saved in the meantime.
      const latest = await readLatest(edited, query, ({ data }) => latestOf(data, edited))
      const body = toItemInput(over(toFormValues(latest)))
      return itemIconsApi.update({ params: { id: edited.id }, body, file: picture })
    },
    invalidates: [queryKeys.adminItemIcons.all],
    success: ({ item: edited }) => `admin.item_icons.toast.${edited ? 'update' : 'create'}_success`,
    failure: 'admin.item_icons.toast.save_error',
    refusals: ERROR_KEYS,
  })

  // `itemIconSchema(!item)` demands a picture only for a new item; an edit may leave both sources
  // empty, and then neither a file nor a link is sent.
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
      onSubmit={(values, { over }) => save.mutateAsync({ item, listQuery, values, over })}
    >
      <div className={styles.identity}>
        <IconPreview currentUrl={item?.iconUrl} />
        <BoundTextField<ItemIconValues>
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
        <BoundTextField<ItemIconValues>
          name="aliases"
          label={{ text: t('admin.item_icons.form.aliases'), description: t('admin.item_icons.form.aliases_hint') }}
          placeholder={t('admin.item_icons.form.aliases_placeholder')}
        />
        <BoundTextField<ItemIconValues>
          name="iconKey"
          label={{ text: t('admin.item_icons.form.icon_key'), optional: true }}
          placeholder="etc_mithril_ore_i00"
          maxLength={ICON_KEY_MAX_LENGTH}
        />
      </div>
      <div className={styles.pair}>
        <BoundSelectField<ItemIconValues>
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

/**
 * The field appears only for categories that have grades. It is a component of its own so that it
 * sits inside `FormModal`, where `useFormState` can read the form's values. Hiding it does not
 * clear a grade already picked; `toItemInput` leaves that grade out when the category has none.
 */
function GradeField() {
  const { t } = useTranslation()
  const { values } = useFormState<ItemIconValues>()
  if (!isGradedCategory(values.category)) return null
  return (
    <BoundSelectField<ItemIconValues>
      name="grade"
      clearable
      showAvatar={false}
      label={t('admin.item_icons.form.grade')}
      placeholder={t('admin.item_icons.form.grade_placeholder')}
      options={GRADE_OPTIONS}
    />
  )
}
