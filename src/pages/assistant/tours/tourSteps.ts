import type { TourId } from '@tarnwick/common'
import { ROUTES } from '@/utils/routes'

/** A page to be on, or the `data-tour` name of a control to press. */
export type TourStep = { page: string; target?: never } | { target: string; page?: never }

/** The submit button of whichever form the step before has opened. */
export const FORM_SUBMIT = 'form-submit'

const steps = (page: string, ...targets: string[]): TourStep[] => [{ page }, ...targets.map((target) => ({ target }))]

export const tourSteps: Record<TourId, readonly TourStep[]> = {
  CREATE_EVENT: steps(ROUTES.EVENTS, 'events-create', FORM_SUBMIT),
  ADD_MEMBER: steps(ROUTES.MEMBERS, 'members-create', FORM_SUBMIT),
  ADD_TO_PARTY: steps(ROUTES.MY_PARTY, 'party-add-member', FORM_SUBMIT),
  CREATE_PARTY: steps(ROUTES.PARTIES, 'parties-create', FORM_SUBMIT),
  PARTY_ACTIVITY: steps(ROUTES.MY_PARTY_ACTIVITY, 'activity-item', 'activity-edit', FORM_SUBMIT),
  PARTY_DROP_SPLIT: steps(
    ROUTES.PARTY_DROP_SPLITTING,
    'pds-add-event',
    FORM_SUBMIT,
    'pds-attendance',
    FORM_SUBMIT,
    'pds-split',
  ),
  BOOST_CHECK: steps(ROUTES.BOOST_CHECK, 'boost-table', 'boost-save'),
  CREATE_GUIDE: steps(ROUTES.GUIDES, 'guides-create', FORM_SUBMIT),
  LINK_TELEGRAM: steps(`${ROUTES.PROFILE_SETTINGS}?tab=connections`, 'telegram-link'),
}

/** Types cannot count a tour's steps; a test sees to it that each has its text. */
export const stepTextKey = (tour: TourId, step: number): string => ['tours', tour, 'steps', step].join('.')

export function isTourId(value: unknown): value is TourId {
  return typeof value === 'string' && Object.hasOwn(tourSteps, value)
}

const stepPagePath = (page: string) => page.replace(/[?#].*/, '')

/** The path must be the page's own: "/events/5" has no "Create Event" button. The query may hold more. */
export function pageMatches(page: string, pathname: string, search: string): boolean {
  const wanted = new URLSearchParams(/\?[^#]*/.exec(page)?.[0])
  const current = new URLSearchParams(search)
  return (
    pathname.replace(/\/$/, '') === stepPagePath(page) &&
    [...wanted].every(([name, value]) => current.get(name) === value)
  )
}

export function lastPageUpTo(tour: readonly TourStep[], index: number): string | undefined {
  return tour.slice(0, index + 1).findLast((step) => step.page)?.page
}
