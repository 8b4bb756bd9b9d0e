/*
 * Draws one category of the showcase: a header with icon, title and description, then a section
 * for each of its entries. The category name is the only input; it picks the header from a local
 * table and the entries from the registry. Because that prop is a plain string, memo's comparison
 * holds when the parent redraws with the same category.
 */
import { memo } from 'react'
import { IconFilter } from '@/components/icons/IconFilter'
import { IconHome } from '@/components/icons/IconHome'
import { IconLayers } from '@/components/icons/IconLayers'
import { IconRefresh } from '@/components/icons/IconRefresh'
import { IconSettings } from '@/components/icons/IconSettings'
import { Typography } from '@/components/Typography/Typography'
import { categoryTitle, entriesOfCategory } from '../registry'
import type { ShowcaseCategory } from '../types'
import { ComponentSection } from './ComponentSection'
import styles from './sections.module.css'

/**
 * Needs a row for every ShowcaseCategory, or the lookup below no longer type-checks under strict
 * settings. Titles are absent because categoryTitle derives them, 'forms' becoming "Forms".
 */
const SHOWCASE_CATEGORIES = {
  common: { Icon: IconHome, description: 'Core UI components for building interfaces' },
  forms: { Icon: IconSettings, description: 'Input elements for collecting user data' },
  layout: { Icon: IconLayers, description: 'Layout and structural components' },
  modals: { Icon: IconLayers, description: 'Modal dialogs and overlays' },
  icons: { Icon: IconFilter, description: 'Custom SVG icons library' },
  app: { Icon: IconRefresh, description: 'Application-specific components' },
}

// Hundreds of demos stand below: they are drawn once, whatever the page around them does.
export const CategorySection = memo(function CategorySection({ category }: { category: ShowcaseCategory }) {
  // Icon keeps its capital letter because JSX reads a lowercase tag as an HTML element.
  const { Icon, description } = SHOWCASE_CATEGORIES[category]
  return (
    <section>
      <div className={styles.categoryHeader}>
        <span className={styles.badge}>
          <Icon size={20} aria-hidden />
        </span>
        <div>
          <Typography tag="h2" type="xl-strong">
            {categoryTitle(category)}
          </Typography>
          <Typography tag="p" type="s-body" color="tertiary">
            {description}
          </Typography>
        </div>
      </div>
      <div className={styles.entries}>
        {entriesOfCategory(category).map((entry) => (
          <ComponentSection key={entry.id} entry={entry} />
        ))}
      </div>
    </section>
  )
})
