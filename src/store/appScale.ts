import { scaleBreakpoints } from './breakpoints'
import { desktopBridge, isDesktopApp } from './desktopBridge'
import { readJson, writeJson } from './storage'
import { STORAGE_KEYS } from './storageKeys'

export const APP_SCALE_OPTIONS: readonly number[] = [0.7, 0.8, 0.9, 1, 1.1, 1.25, 1.5, 1.75, 2]

export function getAppScale(): number {
  const stored = readJson(STORAGE_KEYS.APP_SCALE)
  return APP_SCALE_OPTIONS.find((option) => option === stored) ?? 1
}

export function saveAppScale(factor: number): void {
  writeJson(STORAGE_KEYS.APP_SCALE, factor)
}

export function applyAppScale(factor: number): void {
  if (isDesktopApp()) {
    desktopBridge.setZoomFactor(factor)
    return
  }
  // Safari measures a zoomed page in a way of its own, which breaks it. People have the browser's zoom there.
  if (!('currentCSSZoom' in document.documentElement)) return
  // CSS zoom also multiplies viewport units, so styles divide those by the variable.
  const { style } = document.documentElement
  style.setProperty('zoom', String(factor))
  style.setProperty('--css-zoom', String(factor))
  scaleBreakpoints(factor)
}

export function applyStoredAppScale(): void {
  applyAppScale(getAppScale())
}
