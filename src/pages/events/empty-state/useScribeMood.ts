import { useState } from 'react'
import { useTimer } from '@/hooks/useTimer'

/** In order of escalation. */
const SCRIBE_MOODS = ['sleep', 'startled', 'yawn', 'annoyed', 'angry', 'sulk'] as const
export type ScribeMood = (typeof SCRIBE_MOODS)[number]

const SCRIBE_AWAKE_MS = 3500
const SCRIBE_POKE_RESET_MS = 9000

/** The scribe dozes off soon after a poke, but takes longer to forget it. */
export function useScribeMood() {
  const [pokes, setPokes] = useState(0)
  const [isAwake, setAwake] = useState(false)
  const dozing = useTimer()
  const forgetting = useTimer()

  function poke() {
    setPokes((count) => count + 1)
    setAwake(true)
    dozing.start(() => setAwake(false), SCRIBE_AWAKE_MS)
    forgetting.start(() => setPokes(0), SCRIBE_POKE_RESET_MS)
  }

  const mood: ScribeMood = isAwake ? (SCRIBE_MOODS[pokes] ?? 'sulk') : 'sleep'
  return { mood, pokes, poke }
}
