import { useSyncExternalStore } from 'react'
import { remainingSeconds, skillReadyAt, skillRemainingSeconds, type SkillTimer } from './cooldown'

const TICK_MS = 1000

// One timer serves the whole window, so all countdowns change in the same frame. It runs only while somebody listens.
const listeners = new Set<() => void>()
let timer: ReturnType<typeof setInterval> | undefined
let now = Date.now()

function readClock(): number {
  if (Math.abs(Date.now() - now) > TICK_MS) now = Date.now()
  return now
}

function tick(): void {
  now = Date.now()
  for (const listener of listeners) listener()
}

function followTicks(listener: () => void): () => void {
  if (listeners.size === 0) timer = setInterval(tick, TICK_MS)
  listeners.add(listener)
  tick()
  return () => {
    listeners.delete(listener)
    if (listeners.size === 0) clearInterval(timer)
  }
}

const ignoreTicks = () => () => {}

/** The time for cooldown arithmetic. The caller is drawn again every second while `active`. */
export function useCooldownClock(active: boolean): number {
  return useSyncExternalStore(active ? followTicks : ignoreTicks, readClock)
}

/** Ticks until `readyAt` has passed. Call it from one skill's own component, so that a tick redraws nothing else. */
export function useClockUntil(readyAt: string | null | undefined): number {
  return useCooldownClock(remainingSeconds(readyAt, readClock()) > 0)
}

export function useSkillRemainingSeconds(skill: SkillTimer): number {
  return skillRemainingSeconds(skill, useClockUntil(skillReadyAt(skill)))
}
