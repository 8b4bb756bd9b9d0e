import { desktopBridge } from './desktopBridge'

/** The host outlives a session: left alone, it would keep the previous user's keys and overlays. */
export function releaseHost(): void {
  desktopBridge.registerSkillShortcuts([])
  desktopBridge.registerClanSkillShortcuts([])
  desktopBridge.registerPersonalSkillShortcuts([])
  desktopBridge.closeGeneralSkillsWindow()
  desktopBridge.closePartySkillsWindow()
}
