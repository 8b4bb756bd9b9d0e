/*
 * Draws the category filter as a navigation list of buttons with item counts: one that clears the
 * filter, one per category group with its categories beneath, and one for uncategorised items. The
 * selection is not held here: it comes in through `value`, and a click hands `onChange` a complete
 * new list that replaces the old one, so clicks never add to a selection. The counts are looked up
 * in the flat `counts` list, and a group's number is the sum over its categories. The one piece of
 * state is whether a group is folded open.
 */
import { ITEM_CATEGORY_GROUPS, ITEM_CATEGORY_NONE, type ItemCategory, type ItemCategoryGroup } from '@tarnwick/common'
import { useId, useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { ItemIconCategoryCount } from '@/api/records/itemIcon'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconChevron } from '@/components/icons/IconChevron'
import { Picture } from '@/components/Picture/Picture'
import { cx } from '@/utils/cx'
import type { CategoryFilterValue } from './categories'
import styles from './CategoryPanel.module.css'

interface CategoryPanelProps {
  counts: readonly ItemIconCategoryCount[]
  value: readonly CategoryFilterValue[]
  onChange: (value: CategoryFilterValue[]) => void
}

const total = (counts: readonly ItemIconCategoryCount[]) => counts.reduce((sum, { count }) => sum + count, 0)

export function CategoryPanel(props: CategoryPanelProps) {
  const { t } = useTranslation()
  const { counts, value, onChange } = props
  // Items without a category are counted under `null`, while the filter names them with
  // `ITEM_CATEGORY_NONE`. The sum is 0 when there is no such entry, and the row for them is then
  // left out.
  const uncategorised = total(counts.filter(({ category }) => category === null))
  return (
    <nav aria-label={t('admin.item_icons.filter.categories_label')} className={styles.panel}>
      <CategoryPanelRow
        label={t('admin.item_icons.filter.all')}
        count={total(counts)}
        selected={value.length === 0}
        onClick={() => onChange([])}
      />
      {ITEM_CATEGORY_GROUPS.map((group) => (
        <CategoryGroup key={group.group} {...group} {...props} />
      ))}
      {uncategorised > 0 && (
        <div className={styles.group}>
          <CategoryPanelRow
            label={t('admin.item_icons.no_category')}
            count={uncategorised}
            iconUrl={null}
            selected={value.includes(ITEM_CATEGORY_NONE)}
            onClick={() => onChange([ITEM_CATEGORY_NONE])}
          />
        </div>
      )}
    </nav>
  )
}

interface CategoryGroupProps extends CategoryPanelProps {
  group: ItemCategoryGroup
  categories: readonly ItemCategory[]
}

function CategoryGroup({ group, categories, counts, value, onChange }: CategoryGroupProps) {
  const { t } = useTranslation()
  const listId = useId()
  const name = t(`admin.item_icons.groups.${group}`)
  const chosen = categories.filter((category) => value.includes(category))
  // True only when the selection is exactly this group. The first test says that no category of
  // the group is missing, the second that nothing from elsewhere is selected. With a group of 2
  // and a `value` of 3 that includes both, it gives 2 === 2 but 3 !== 2, so the two child rows are
  // marked instead of the group row. The length test relies on `value` holding no duplicates,
  // which `parseCategoryParam` ensures.
  const isWhole = chosen.length === categories.length && value.length === categories.length
  // A category may have no entry in `counts`, so callers fall back to a count of 0 and a `null`
  // icon.
  const entryOf = (category: ItemCategory | undefined) => counts.find((entry) => entry.category === category)

  // A new selection opens the groups it touches; only the toggle closes one.
  const selection = value.join()
  // The selection is stored beside the flag so that a later render can tell whether the flag was
  // worked out for the current selection. It is kept as joined text because `value` may be a new
  // array with the same contents on each render.
  const [fold, setFold] = useState({ selection, isOpen: chosen.length > 0 })
  // Setting state during render makes React run this component again at once. The stored selection
  // then matches, so the update happens once per change; without the comparison it would loop.
  if (fold.selection !== selection) setFold({ selection, isOpen: fold.isOpen || chosen.length > 0 })
  const { isOpen } = fold
  // A group with a single category gets no toggle and no list, since its own row already selects
  // that category.
  const hasChildren = categories.length > 1

  return (
    <div className={styles.group}>
      {hasChildren && (
        <IconButton
          variant="ghost"
          size="xs"
          className={styles.toggle}
          icon={<IconChevron direction={isOpen ? 'down' : 'right'} />}
          aria-label={t('admin.item_icons.filter.toggle_group', { name })}
          aria-expanded={isOpen}
          aria-controls={listId}
          onClick={() => setFold({ selection, isOpen: !isOpen })}
        />
      )}
      <CategoryPanelRow
        label={name}
        count={total(categories.flatMap((category) => entryOf(category) ?? []))}
        iconUrl={entryOf(categories[0])?.iconUrl ?? null}
        selected={isWhole}
        onClick={() => onChange([...categories])}
      />
      {hasChildren && (
        <ul id={listId} hidden={!isOpen} className={styles.children}>
          {categories.map((category) => (
            <li key={category}>
              <CategoryPanelRow
                child
                label={t(`admin.item_icons.categories.${category}`)}
                count={entryOf(category)?.count ?? 0}
                iconUrl={entryOf(category)?.iconUrl ?? null}
                selected={!isWhole && chosen.includes(category)}
                onClick={() => onChange([category])}
              />
            </li>
          ))}
        </ul>
      )}
    </div>
  )
}

interface CategoryPanelRowProps {
  label: string
  count: number
  /** Null leaves a blank in the icon's place; without it the row has no such place. */
  iconUrl?: string | null
  selected: boolean
  child?: boolean
  onClick: () => void
}

/**
 * A row with a count of 0 is dimmed but can still be clicked. `selected || undefined` removes
 * `aria-current` from unselected rows instead of writing it as false.
 */
function CategoryPanelRow({ label, count, iconUrl, selected, child, onClick }: CategoryPanelRowProps) {
  return (
    <button
      type="button"
      aria-current={selected || undefined}
      className={cx(styles.row, child && styles.child, count === 0 && styles.dimmed)}
      onClick={onClick}
    >
      {iconUrl ? (
        <Picture src={iconUrl} alt="" className={styles.icon} />
      ) : (
        iconUrl === null && <span className={styles.icon} />
      )}
      <span className={styles.label}>{label}</span>
      <span className={styles.count}>{count}</span>
    </button>
  )
}
