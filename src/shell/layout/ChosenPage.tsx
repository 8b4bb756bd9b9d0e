import type { SidebarSection } from '@/components/Sidebar/types'

interface ChosenPageProps {
  sections: readonly SidebarSection[]
  activeId: string
}

/** Tells a screen reader of a change of page, which it would not notice by itself. */
export function ChosenPage({ sections, activeId }: ChosenPageProps) {
  const entries = sections.flatMap(({ items }) => items.flatMap((item) => [item, ...(item.children ?? [])]))
  return (
    <div role="status" className="visually-hidden">
      {/* Some entries share a name: the same text is read again only in a new block. */}
      <div key={activeId}>{entries.find(({ id }) => id === activeId)?.label}</div>
    </div>
  )
}
