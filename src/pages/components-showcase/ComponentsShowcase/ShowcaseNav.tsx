/*
 * Lists the showcase entries by group, narrowed by the search text, and reports the chosen name to
 * the parent. The search is kept apart from the choice, so an entry filtered out of the list is
 * still marked when it comes back.
 */
import { useState } from 'react'
import { SearchField } from '@/components/SearchField/SearchField'
import { Typography } from '@/components/Typography/Typography'
import { groupsMatching } from '../registry'
import styles from './ShowcaseNav.module.css'

export function ShowcaseNav({ onChoose }: { onChoose: (entryName: string) => void }) {
  const [search, setSearch] = useState('')
  // Changes on a click here, not when the pane is scrolled by hand. It is undefined until the
  // first choice.
  const [active, setActive] = useState<string>()

  function choose(name: string) {
    setActive(name)
    onChoose(name)
  }

  // For the other entries aria-current becomes undefined instead of false, which makes React leave
  // the attribute out.
  return (
    <nav className={styles.nav} aria-label="Components">
      <div className={styles.header}>
        <Typography type="s-strong" color="secondary" uppercase>
          Components
        </Typography>
        <SearchField size="s" placeholder="Search..." value={search} onChange={setSearch} />
      </div>
      <div className={styles.groups}>
        {groupsMatching(search).map(({ title, items }) => (
          <div key={title} className={styles.group}>
            <Typography type="xs-strong" color="accent" uppercase className={styles.title}>
              {title}
            </Typography>
            {items.map((name) => (
              <button
                key={name}
                type="button"
                className={styles.item}
                aria-current={name === active || undefined}
                onClick={() => choose(name)}
              >
                {name}
              </button>
            ))}
          </div>
        ))}
      </div>
    </nav>
  )
}
