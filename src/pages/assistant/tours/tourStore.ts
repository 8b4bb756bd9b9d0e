import type { TourId } from '@tarnwick/common'
import { isRecord } from '@/utils/validators'
import { isTourId, tourSteps } from './tourSteps'

export interface TourState {
  tour: TourId
  step: number
  /** The last step has been passed; `step` stays on it. */
  finished?: boolean
}

const TOUR_KEY = 'vokra::tour'

function readStored(): TourState | undefined {
  try {
    const stored: unknown = JSON.parse(sessionStorage.getItem(TOUR_KEY) ?? 'null')
    if (!isRecord(stored)) return undefined
    const { tour, step, finished } = stored
    if (!isTourId(tour) || typeof step !== 'number' || !tourSteps[tour][step]) return undefined
    return { tour, step, ...(finished === true && { finished }) }
  } catch {
    return undefined
  }
}

let state = readStored()
const listeners = new Set<() => void>()

function setState(next: TourState | undefined) {
  state = next
  try {
    if (next) sessionStorage.setItem(TOUR_KEY, JSON.stringify(next))
    else sessionStorage.removeItem(TOUR_KEY)
  } catch {
    // The tour runs on; it just won't survive a reload.
  }
  listeners.forEach((listener) => listener())
}

/** The running tour of this window. */
export const tourStore = {
  get: () => state,

  /** The id comes from the server, which may know tours that this version lacks. */
  start(tour: string) {
    if (isTourId(tour)) setState({ tour, step: 0 })
  },

  advance() {
    if (!state || state.finished) return
    const isLast = state.step === tourSteps[state.tour].length - 1
    setState(isLast ? { ...state, finished: true } : { ...state, step: state.step + 1 })
  },

  stop: () => setState(undefined),

  subscribe: (listener: () => void) => {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
}
