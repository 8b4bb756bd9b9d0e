import { useEffect } from 'react'
import { desktopBridge } from '@/store/desktopBridge'
import { getOverlayWindowBounds, getOverlayWindowSize } from '@/store/overlayBounds'
import { ROUTES } from '@/utils/routes'
import { openCompactWindow } from '../compact/openCompactWindow'
import { useHiddenFrame } from '../overlay/useHiddenFrame'

const IN_PLACE_SIZE = { width: 280, height: 220 }
const COMPACT_WIDTH = 240

/** The title bar and the list's padding, and a row for each skill. */
export const partySkillsWindowHeight = (skills: number) => Math.min(680, 34 + Math.max(1, skills) * 30)

export function openPartyCompactWindow(title: string, activeSkills: number): Promise<void> {
  return openCompactWindow({
    width: COMPACT_WIDTH,
    boundsKind: 'party',
    fitHeight: true,
    title,
    choiceTitle: title,
    choices: [
      {
        label: title,
        icon: 'party',
        hashRoute: ROUTES.PARTY_SKILLS_WINDOW,
        height: partySkillsWindowHeight(activeSkills),
      },
    ],
  })
}

/** Shrinks the main window into an overlay, and restores it however the caller goes away, an expired session too. */
export function useMainWindowAsOverlay(): void {
  useHiddenFrame()
  useEffect(() => {
    const { x, y } = getOverlayWindowBounds('partyInPlace') ?? {}
    desktopBridge.setWindowSize({ ...IN_PLACE_SIZE, ...getOverlayWindowSize('partyInPlace'), maximize: false })
    desktopBridge.setWindowOnTop(true)
    if (x !== undefined && y !== undefined) desktopBridge.setWindowPosition({ x, y })
    return () => {
      desktopBridge.setWindowOnTop(false)
      desktopBridge.setWindowSize({ width: 0, height: 0, maximize: true })
    }
  }, [])
}
