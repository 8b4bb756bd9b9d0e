/*
 * Searches item icons, narrows them by category group and inserts the chosen one, with the item's
 * name if wanted. The search text and group form the query, and its one answer feeds both the
 * result list and the counts and pictures on the group tiles. The name switch is a stored
 * preference, while search and group start empty on each mount.
 */
import { useQuery } from '@tanstack/react-query'
import { isGradedCategory, ITEM_CATEGORY_GROUPS, type ItemCategoryGroup } from '@tarnwick/common'
import type { Editor } from '@tiptap/react'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { ItemIcon } from '@/api/records/itemIcon'
import { GradeBadge } from '@/components/GradeBadge/GradeBadge'
import { Picture } from '@/components/Picture/Picture'
import { SearchField } from '@/components/SearchField/SearchField'
import { Spinner } from '@/components/Spinner/Spinner'
import { Switch } from '@/components/Switch/Switch'
import { getGuideIconPickerPrefs, saveGuideIconPickerPrefs } from '@/store/guides'
import { cx } from '@/utils/cx'
import { DEFAULT_ICON_SIZE } from '../document/values'
import { itemIconPickerQuery } from '../queries'
import styles from './IconPanel.module.css'

const ITEM_ICON_SEARCH_DEBOUNCE_MS = 300

export function ItemIconPicker({ editor, onInserted }: { editor: Editor; onInserted: () => void }) {
  const { t } = useTranslation()
  const [search, setSearch] = useState('')
  // Undefined means all groups. Pressing the chosen tile again returns to it.
  const [chosenGroup, setChosenGroup] = useState<ItemCategoryGroup>()
  const [withName, setWithName] = useState(() => getGuideIconPickerPrefs().withName)
  // Trimming keeps a stray space from making a new key and another request. As the previous answer
  // stands in during a change of search or group, `isPending` is true only while there is no
  // answer to show, and the spinner does not replace results already listed.
  const { data: answer, isPending, isError } = useQuery(itemIconPickerQuery(search.trim(), chosenGroup))

  function insert({ iconUrl, name }: ItemIcon) {
    const icon = { type: 'icon', attrs: { src: iconUrl, size: DEFAULT_ICON_SIZE } }
    // For an item called `Iron Sword` the text node is ` Iron Sword`. Its leading space keeps the
    // name apart from the icon.
    const nodes = withName ? [icon, { type: 'text', text: ` ${name}` }] : [icon]
    // Icon and name go in as one change, so a single undo removes both.
    editor.chain().focus().insertContent(nodes).run()
    onInserted()
  }

  function chooseWithName(checked: boolean) {
    setWithName(checked)
    saveGuideIconPickerPrefs({ withName: checked })
  }

  function drawResults() {
    // Pending and error must be ruled out first, because `answer` may be undefined in either case
    // and the next check reads its rows.
    if (isPending) return <Spinner size="s" />
    if (isError) return <p>{t('guides.editor.items.error')}</p>
    if (answer.data.length === 0) return <p>{t('guides.editor.items.empty')}</p>
    return (
      <ul aria-label={t('guides.editor.items.results')}>
        {answer.data.map((item) => (
          <li key={item.id}>
            <button type="button" className={styles.item} onClick={() => insert(item)}>
              <Picture src={item.iconUrl} alt="" loading="lazy" />
              <span className={styles.itemName}>{item.name}</span>
              {item.grade && isGradedCategory(item.category) && <GradeBadge grade={item.grade} />}
            </button>
          </li>
        ))}
      </ul>
    )
  }

  return (
    <>
      <SearchField
        autoFocus
        size="s"
        debounce={ITEM_ICON_SEARCH_DEBOUNCE_MS}
        placeholder={t('guides.editor.items.search')}
        value={search}
        onChange={setSearch}
      />
      <div role="group" aria-label={t('guides.editor.items.groups')} className={styles.tiles}>
        {ITEM_CATEGORY_GROUPS.map(({ group, categories }) => {
          const name = t(`admin.item_icons.groups.${group}`)
          // Keeps the order of the group's categories, with undefined for one the answer does not
          // list. A tile is dimmed when no entry has a count: undefined and 0 dim it, 0 and 3 do
          // not. Before the first answer no tile is dimmed.
          const counts = categories.map((member) => answer?.categoryCounts.find(({ category }) => category === member))
          // The group's first category supplies the picture. Without one, the tile shows the first
          // letter of the group's name.
          const picture = counts[0]?.iconUrl
          return (
            <button
              key={group}
              type="button"
              title={name}
              aria-label={name}
              aria-pressed={group === chosenGroup}
              className={cx(styles.tile, answer && !counts.some((entry) => entry?.count) && styles.dimmed)}
              onClick={() => setChosenGroup(group === chosenGroup ? undefined : group)}
            >
              {picture ? <Picture src={picture} fallback={name.charAt(0)} alt="" /> : name.charAt(0)}
            </button>
          )
        })}
      </div>
      <div aria-busy={isPending} className={styles.results}>
        {drawResults()}
      </div>
      <Switch size="s" label={t('guides.editor.items.with_name')} checked={withName} onChange={chooseWithName} />
    </>
  )
}
