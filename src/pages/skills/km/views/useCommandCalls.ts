import { SocketEvent, type ClanSkillType } from '@tarnwick/common'
import { useState } from 'react'
import { useBusEvent } from '@/hooks/useBusEvent'
import { useTimer } from '@/hooks/useTimer'

const SKILL_REQUEST_MS = 8000
const SCREENSHOT_CALL_MS = 7000

/** What the clan's command is asking of this party right now. */
export function useCommandCalls() {
  const [requestedType, setRequestedType] = useState<ClanSkillType>()
  const [isScreenshotCalled, setScreenshotCalled] = useState(false)
  const requestTimer = useTimer()
  const screenshotTimer = useTimer()

  useBusEvent(SocketEvent.USE_SKILL, ({ type }) => {
    if (!type) return
    setRequestedType(type)
    requestTimer.start(() => setRequestedType(undefined), SKILL_REQUEST_MS)
  })

  useBusEvent(SocketEvent.MAKE_SCREENSHOT, () => {
    // The notice hides the skills, so calling again does not make it last longer.
    if (isScreenshotCalled) return
    setScreenshotCalled(true)
    screenshotTimer.start(() => setScreenshotCalled(false), SCREENSHOT_CALL_MS)
  })

  return { requestedType, isScreenshotCalled }
}
