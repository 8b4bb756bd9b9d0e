import { useState } from 'react'
import type { SidebarSection } from './types'

/** The group that holds the active entry opens by itself; only the user closes groups. */
export function useOpenGroups(sections: SidebarSection[], activeId: string | undefined) {
  const activeGroupId = sections
    .flatMap((section) => section.items)
    .find((item) => item.children?.some((child) => child.id === activeId))?.id

  const [openIds, setOpenIds] = useState(activeGroupId ? [activeGroupId] : [])
  const [seen, setSeen] = useState({ activeId, activeGroupId })

  // A change of role can move the active entry into another group, so both are watched.
  if (seen.activeId !== activeId || seen.activeGroupId !== activeGroupId) {
    setSeen({ activeId, activeGroupId })
    if (activeGroupId && !openIds.includes(activeGroupId)) setOpenIds([...openIds, activeGroupId])
  }

  const closeGroup = (id: string) => setOpenIds((ids) => ids.filter((openId) => openId !== id))
  const openGroup = (id: string) => setOpenIds((ids) => [...ids.filter((openId) => openId !== id), id])

  return { openIds, openGroup, closeGroup }
}
