/*
 * Keeps the feedback requests of a sandbox world and fills it with demo ones. Both the demo data
 * and the routes file through fileRequest and move a request on through changeStatus, so seeded
 * and live requests have the same shape. Between them the two functions keep one rule: the last
 * entry of statusHistory matches the current status. feedbackOf holds one list for the whole
 * world, not one per clan.
 */
import { AttachmentKind, FeedbackStatus, FeedbackType } from '@tarnwick/common'
import type { FeedbackRequest, NewFeedbackRequest } from '@/api/records/feedback'
import { insert } from '../core/collections'
import type { Clan, StoredUser } from '../core/model'
import { screenshotPicture } from '../core/pictures'
import { slice } from '../core/slice'
import { DAY, HOUR, isoAgo, isoNow } from '../core/time'
import type { World } from '../core/world'

interface Author {
  clan: Clan
  user: StoredUser
}

/**
 * The default for `createdAt` is worked out on each call, so a live request is stamped with the
 * current time, while the demo data passes a time in the past.
 */
export function fileRequest(
  requests: FeedbackRequest[],
  { clan, user }: Author,
  fields: NewFeedbackRequest,
  createdAt = isoNow(),
) {
  // The order of the spread matters. `attachments` stands before the fields, so sent attachments
  // replace the empty list; status, history and author stand after them, so a request body cannot
  // set these.
  return insert(requests, {
    attachments: [],
    ...fields,
    status: FeedbackStatus.PENDING,
    statusHistory: [{ status: FeedbackStatus.PENDING, at: createdAt }],
    createdAt,
    tenantSlug: clan.slug,
    userNickname: user.nickname,
    userLogin: user.login,
    serverVersion: 'sandbox',
  })
}

export function changeStatus(request: FeedbackRequest, status: FeedbackStatus, at = isoNow()): void {
  // Setting the same status again adds nothing, which keeps repeated entries out of the history.
  if (request.status === status) return
  request.status = status
  request.statusHistory.push({ status, at })
}

const picture = (name: string, variant: number) => ({
  kind: AttachmentKind.IMAGE,
  url: screenshotPicture(variant),
  name,
})

/**
 * `age` is how long ago the request was filed, and `changes` are the statuses it went through
 * afterwards, in order. Keep the entries from oldest to newest, here 26 days down to 5 hours,
 * because they are filed in this sequence and the readers reverse the list to show the newest
 * first.
 */
const DEMO_REQUESTS: (NewFeedbackRequest & { login: string; age: number; changes?: FeedbackStatus[] })[] = [
  {
    login: 'leader',
    age: 26 * DAY,
    type: FeedbackType.FEATURE,
    title: 'A light theme for daytime',
    description: 'Some of us plan sieges at work, and a dark window gives us away.',
    changes: [FeedbackStatus.DISMISSED],
  },
  {
    login: 'leader',
    age: 12 * DAY,
    type: FeedbackType.BUG,
    title: 'The siege reminder came an hour late',
    description: 'It was set for 19:30 and reached the clan chat at 20:30, on the day the clocks changed.',
    changes: [FeedbackStatus.IN_PROGRESS, FeedbackStatus.RESOLVED],
  },
  {
    login: 'partyleader',
    age: 6 * DAY,
    type: FeedbackType.FEATURE,
    title: 'Play a sound when a party skill is ready',
    description: 'In a big fight nobody has time to look at the overlay.',
    changes: [FeedbackStatus.IN_PROGRESS],
  },
  {
    login: 'leader',
    age: 3 * DAY,
    type: FeedbackType.BUG,
    title: 'Two nicknames are mixed up on screenshots',
    description: 'Recognition takes one of our archers for another.\n\nBoth screenshots are from the last siege.',
    attachments: [picture('siege-first-half.png', 1), picture('siege-second-half.png', 2)],
    changes: [FeedbackStatus.IN_PROGRESS],
  },
  {
    login: 'otherleader',
    age: DAY,
    type: FeedbackType.OTHER,
    title: 'How do we get the guides section?',
    description: 'It is greyed out in our menu.',
  },
  {
    login: 'coleader',
    age: 5 * HOUR,
    type: FeedbackType.BUG,
    title: "Cannot read properties of undefined (reading 'title')",
    description: 'The page crashed.',
    errorStack:
      "TypeError: Cannot read properties of undefined (reading 'title')\n    at PartyCard (Parties.js:1:2048)",
  },
]

/** The requests of all clans, oldest first: the console reads them together. */
export const feedbackOf = slice((world: World) => {
  const requests: FeedbackRequest[] = []
  for (const { login, age, changes = [], ...fields } of DEMO_REQUESTS) {
    const author = world.findAccount(login)
    // An entry whose login has no account in this world is skipped, since a request needs an
    // author and a clan.
    if (!author) continue
    const client = { appVersion: '2.26.0', userAgent: 'Mozilla/5.0 (Windows NT 10.0; Win64; x64)' }
    const request = fileRequest(requests, author, { ...client, ...fields }, isoAgo(age))
    // Each change comes 19 hours after the one before. For the request aged 12 days, or 288 hours,
    // the first change lands 269 hours ago and the second 250. An entry needs an age above 19
    // hours for each of its changes, or the last would lie in the future.
    changes.forEach((status, index) => changeStatus(request, status, isoAgo(age - (index + 1) * 19 * HOUR)))
  }
  return requests
})
