/*
 * A drop-down that narrows the picker to one section. It turns the flat section list into menu
 * entries with one level of children, and reports the chosen id to the owner, which passes the
 * choice back as `chosen`.
 */
import { useTranslation } from 'react-i18next'
import type { MediaSection } from '@/api/records/media'
import { IconChevron } from '@/components/icons/IconChevron'
import { IconImage } from '@/components/icons/IconImage'
import { mediaSectionIcon } from '@/components/icons/mediaSectionIcon'
import { sectionTree } from '@/components/MediaImages/library'
import { Menu, type MenuItemData } from '@/components/Menu/Menu'
import { Typography } from '@/components/Typography/Typography'
import styles from './MediaLibraryPicker.module.css'

interface SectionMenuProps {
  sections: readonly MediaSection[]
  /** Undefined for "All sections". */
  chosen: MediaSection | undefined
  /**
   * Called with undefined for the "All sections" entry, which clears the filter.
   */
  onChoose: (sectionId: number | undefined) => void
}

export function SectionMenu({ sections, chosen, onChoose }: SectionMenuProps) {
  const { t } = useTranslation()
  const allSections = t('media_library.all_sections')

  // Serves both levels, so a parent section can be chosen as well as its subsections.
  const toItem = ({ id, title, icon }: MediaSection): MenuItemData => ({
    key: id,
    label: title,
    startIcon: mediaSectionIcon(icon),
    selected: id === chosen?.id,
    onClick: () => onChoose(id),
  })

  // Sections 1 and 3 at the top and 2 under 1 give "All sections", 1 with the child 2, and 3 with
  // an empty list of children. The key "all" cannot clash with the numeric ids.
  const items: MenuItemData[] = [
    { key: 'all', label: allSections, startIcon: <IconImage />, selected: !chosen, onClick: () => onChoose(undefined) },
    ...sectionTree(sections).map(({ section, subsections }) => ({
      ...toItem(section),
      children: subsections.map(toItem),
    })),
  ]

  return (
    <Menu items={items} position="bottom-end" className={styles.menu}>
      <button type="button" className={styles.menuTrigger}>
        <Typography type="s-midi" truncate>
          {chosen?.title ?? allSections}
        </Typography>
        <IconChevron direction="down" size={14} aria-hidden />
      </button>
    </Menu>
  )
}
