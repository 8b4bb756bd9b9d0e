/*
 * Shows the component catalogue as a navigation list beside a scrolling pane with a section for
 * each category. A name chosen in the list comes back through scrollToEntry, which finds its
 * section by the id built in the registry.
 */
import { useRef, useState } from 'react'
import { Button } from '@/components/Button/Button'
import { PageHeader } from '@/components/Page/PageHeader'
import { sectionId, SHOWCASE_ENTRIES, SHOWCASE_GROUPS } from '../registry'
import { CategorySection } from '../sections/CategorySection'
import styles from './ComponentsShowcase.module.css'
import { ShowcaseNav } from './ShowcaseNav'

const SPACE_ABOVE_SECTION = 24

export function ComponentsShowcase() {
  const paneRef = useRef<HTMLDivElement>(null)
  const [hasError, setHasError] = useState(false)
  // React error boundaries catch errors thrown while rendering, not in event handlers, so the
  // button sets state and the next render throws.
  if (hasError) throw new Error('Test error triggered from ComponentsShowcase')

  // A section at offsetTop 500 scrolls the pane to 476, leaving the gap above it. An unknown name
  // does nothing.
  function scrollToEntry(name: string) {
    const section = document.getElementById(sectionId(name))
    if (section) paneRef.current?.scrollTo({ top: section.offsetTop - SPACE_ABOVE_SECTION })
  }

  return (
    <div className={styles.showcase}>
      <ShowcaseNav onChoose={scrollToEntry} />
      <div ref={paneRef} className={styles.pane}>
        <div className={styles.content}>
          <PageHeader
            title="Components"
            subtitle={`${SHOWCASE_ENTRIES.length} components available for your application`}
            actions={
              <Button variant="danger" size="s" onClick={() => setHasError(true)}>
                Test Error
              </Button>
            }
          />
          {SHOWCASE_GROUPS.map(({ category }) => (
            <CategorySection key={category} category={category} />
          ))}
        </div>
      </div>
    </div>
  )
}
