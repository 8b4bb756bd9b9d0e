/*
 * Draws one showcase entry: its name, its description and a card for each demo. The section id
 * comes from sectionId, so links built by the same helper find it, provided that entry names are
 * unique.
 */
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { sectionId } from '../registry'
import type { ShowcaseDemo, ShowcaseEntry } from '../types'
import styles from './sections.module.css'

export function ComponentSection({ entry }: { entry: ShowcaseEntry }) {
  return (
    <section id={sectionId(entry.name)} className={styles.entry}>
      <Typography tag="h3" type="l-strong">
        {entry.name}
      </Typography>
      <Typography tag="p" type="s-body" color="secondary">
        {entry.description}
      </Typography>
      <div className={styles.demos}>
        {entry.demos.map((demo) => (
          <DemoCard key={demo.title} demo={demo} />
        ))}
      </div>
    </section>
  )
}

/**
 * The description is optional and leaves no empty paragraph behind. Since render is called
 * directly, a hook inside it would count as a hook of this card.
 */
function DemoCard({ demo }: { demo: ShowcaseDemo }) {
  return (
    <article className={cx(styles.demo, demo.fullWidth && styles.fullWidth)}>
      <Typography tag="h4" type="s-strong" color="accent">
        {demo.title}
      </Typography>
      {demo.description && (
        <Typography tag="p" type="xs-body" color="tertiary">
          {demo.description}
        </Typography>
      )}
      <div className={styles.content}>{demo.render()}</div>
    </article>
  )
}
