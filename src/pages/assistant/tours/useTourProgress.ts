import { type RefObject, useEffect } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { FORM_SUBMIT, lastPageUpTo, pageMatches, tourSteps } from './tourSteps'
import { type TourState, tourStore } from './tourStore'
import { findTourTarget, isInsideTarget, layoutTop, placeGlow } from './tourTargets'

const TOUR_FINISH_CLOSE_MS = 2500

/** A click and the form it opens both end a step; only the first of them may count. */
function advanceFrom(tour: TourState) {
  if (tourStore.get() === tour) tourStore.advance()
}

/** Watches for the press that ends the step, and keeps the glow (drawn only on the tour's page) on its control. */
function followTarget(tour: TourState, target: string, getGlow: () => HTMLElement | null): () => void {
  const opensForm = target !== FORM_SUBMIT && tourSteps[tour.tour][tour.step + 1]?.target === FORM_SUBMIT
  let wasSubmitPressed = false
  let hasUserActed = false
  let scrolledTo: number | undefined
  let frame = requestAnimationFrame(follow)

  function handleClick(event: MouseEvent) {
    hasUserActed = true
    const isHit = isInsideTarget(event.target, target)
    if (target === FORM_SUBMIT) wasSubmitPressed = isHit
    else if (isHit) queueMicrotask(() => advanceFrom(tour))
  }

  // Giving up on a form that refused its submit is no success, whether by Escape or by the browser's Back. A form that
  // leads to what it has created moves forward, which raises no such event.
  const forgetSubmit = () => (wasSubmitPressed = false)

  function handleKeyDown(event: KeyboardEvent) {
    hasUserActed = true
    if (event.key === 'Escape') forgetSubmit()
  }

  function follow() {
    const glow = getGlow()
    const element = findTourTarget(target)
    const hasFormOpened = opensForm && glow && findTourTarget(FORM_SUBMIT)
    // This holds off the page too: a saved form may lead straight to what it created.
    const hasFormBeenSaved = wasSubmitPressed && !element
    if (hasFormOpened || hasFormBeenSaved) return advanceFrom(tour)

    // A page that is still loading pushes the control down; it is followed until the user takes over.
    if (glow && element && (scrolledTo === undefined || (!hasUserActed && scrolledTo !== layoutTop(element)))) {
      element.scrollIntoView({ block: 'nearest', inline: 'nearest', behavior: 'smooth' })
      scrolledTo = layoutTop(element)
    }
    if (glow) placeGlow(glow, element)
    frame = requestAnimationFrame(follow)
  }

  document.addEventListener('click', handleClick, true)
  document.addEventListener('keydown', handleKeyDown, true)
  window.addEventListener('popstate', forgetSubmit)
  return () => {
    cancelAnimationFrame(frame)
    document.removeEventListener('click', handleClick, true)
    document.removeEventListener('keydown', handleKeyDown, true)
    window.removeEventListener('popstate', forgetSubmit)
  }
}

/** Moves the tour on as the user does what its steps ask. */
export function useTourProgress(tour: TourState, glowRef: RefObject<HTMLElement | null>) {
  const navigate = useNavigate()
  const { pathname, search } = useLocation()
  const steps = tourSteps[tour.tour]
  const { page, target } = (tour.finished ? undefined : steps[tour.step]) ?? {}
  const tourPage = lastPageUpTo(steps, tour.step)
  const isOnPage = !tourPage || pageMatches(tourPage, pathname, search)

  useEffect(() => {
    if (!page) return
    if (isOnPage) advanceFrom(tour)
    else if (tour.step === 0) void navigate(page)
  }, [tour, page, isOnPage, navigate])

  useEffect(() => (target ? followTarget(tour, target, () => glowRef.current) : undefined), [tour, target, glowRef])

  useEffect(() => {
    if (!tour.finished) return
    const timer = setTimeout(tourStore.stop, TOUR_FINISH_CLOSE_MS)
    return () => clearTimeout(timer)
  }, [tour])

  return {
    showsGlow: target !== undefined && isOnPage,
    goBack: tourPage && !isOnPage ? () => void navigate(tourPage) : undefined,
  }
}
