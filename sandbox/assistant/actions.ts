/*
 * Prepares the actions that the assistant offers and the user has to confirm. Each builder passes
 * propose the details to show and a function that does the work. That function waits under a
 * random token among the user's proposals, and the confirm route runs it later. Until then no
 * event, message or feedback comes into being.
 */
import { randomUUID } from 'node:crypto'
import { FeedbackType } from '@tarnwick/common'
import type { AssistantActionDetails, AssistantActionProposal, AssistantActionResult } from '@/api/records/assistant'
import { cycle, insert } from '../core/collections'
import type { Call } from '../core/http'
import { partyOf } from '../core/roster'
import { dayFromToday, MINUTE } from '../core/time'
import { feedbackOf, fileRequest } from '../feedback/data'
import { proposalsOf } from './data'

export type Asker = Call['var']

const PROPOSAL_LIFETIME = 15 * MINUTE

/**
 * The proposal is stored with the asking user, so the token finds nothing when another user sends
 * it.
 */
function propose(
  { world, user }: Asker,
  details: AssistantActionDetails,
  perform: () => Omit<AssistantActionResult, 'kind'>,
): AssistantActionProposal {
  const token = randomUUID()
  proposalsOf(user).set(token, {
    kind: details.kind,
    perform,
    isUsed: false,
    expiresAt: world.now() + PROPOSAL_LIFETIME,
  })
  return { token, details }
}

export function proposeEvent(asker: Asker) {
  const type = cycle(asker.clan.eventTypes, 0)
  // The date is fixed now, three days ahead, and the same object is shown and later inserted. What
  // gets created is what the user saw, even if midnight passes in between.
  const event = { title: 'Siege rehearsal', date: dayFromToday(3), time: '20:00' }
  return propose(asker, { kind: 'CREATE_EVENT', ...event, type: type.title, description: '' }, () => ({
    link: `/events/${insert(asker.clan.events, { ...event, clanEventTypeId: type.id }).id}`,
  }))
}

/** Canned: confirming it books nothing. */
export function proposeBooking(asker: Asker) {
  const party = partyOf(asker.clan, asker.user.id)?.title ?? ''
  const details = { spot: 'Lower hall', location: 'Sunken Temple', party, from: '21:00', to: '23:00' }
  return propose(asker, { kind: 'BOOK_SPOT', ...details }, () => ({ link: '/locations' }))
}

export function proposeReminder(asker: Asker) {
  // Takes up to four users after the first two. The last one plays the unreachable member: four
  // names give three recipients, one unreachable and "sent: 3". A single name gives no recipients
  // and "sent: 0".
  const names = asker.clan.users.slice(2, 6).map(({ nickname }) => nickname)
  const details = {
    recipients: names.slice(0, -1),
    unreachable: names.slice(-1),
    text: 'Please fill in the last report tonight.',
  }
  return propose(asker, { kind: 'SEND_REMINDER', ...details }, () => ({ sent: details.recipients.length }))
}

export function proposeFeedback(asker: Asker, description: string) {
  const request = { title: 'A problem reported through the assistant', description }
  // The request shown in the proposal is the one that gets filed, and only on confirmation.
  return propose(asker, { kind: 'SEND_FEEDBACK', feedbackType: FeedbackType.BUG, ...request }, () => {
    fileRequest(feedbackOf(asker.world), asker, { type: FeedbackType.BUG, ...request })
    return { link: '/feedback' }
  })
}
