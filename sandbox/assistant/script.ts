/*
 * Answers questions from a fixed list of patterns. The last message is tested against each pattern
 * in turn, and the first match builds the reply from the clan's data or a canned text. Some
 * replies also propose an action, start a tour or carry a draft of split settings. A question that
 * matches nothing gets the summary of top members.
 */
import { setTimeout as delay } from 'node:timers/promises'
import { ActivityReportStatus, isClanLeadershipRole, TourId } from '@tarnwick/common'
import type { AssistantAskRequest, AssistantReply } from '@/api/records/assistant'
import { byId, sumBy } from '../core/collections'
import { refuse } from '../core/http'
import type { Clan } from '../core/model'
import { iconPicture } from '../core/pictures'
import { countedReports, eventOfReport } from '../core/reports'
import { splitSettingsOf } from '../drop-splitting/data'
import { type Asker, proposeBooking, proposeEvent, proposeFeedback, proposeReminder } from './actions'

/**
 * A script entry has to give the answer alone; answerQuestion fills in the lists it leaves out.
 */
type Reply = Pick<AssistantReply, 'answer'> & Partial<AssistantReply>

const SLOW_ANSWER_MS = 4000
const TROPHY = iconPicture('trophy', 45)

/** The first that matches a "how do I…" question wins. */
const TOUR_KEYWORDS: [RegExp, TourId][] = [
  [/telegram|телеграм/i, TourId.LINK_TELEGRAM],
  [/guide|гайд/i, TourId.CREATE_GUIDE],
  [/boost|буст/i, TourId.BOOST_CHECK],
  [/drop|дроп/i, TourId.PARTY_DROP_SPLIT],
  [/report|activity|звіт|отч[её]т|активн/i, TourId.PARTY_ACTIVITY],
  [/my party|[ву] (мою |свою )?груп/i, TourId.ADD_TO_PARTY],
  [/party|груп/i, TourId.CREATE_PARTY],
  [/member|учасник|участник/i, TourId.ADD_MEMBER],
]

/** The last line holds two links that the panel must show as plain text. */
function summary({ clan, user: { role } }: Asker): Reply {
  // All member rows of the counted reports in one list, so a member's kills add up across reports:
  // 12 in one and 30 in another give 42.
  const entries = countedReports(clan).flatMap((report) => report.memberActivities)
  // Starts from the users and not from the rows, so members without an entry take part with 0
  // kills. Equal kills keep the order of the user list, because the sort is stable.
  const rows = clan.users
    .map((user) => ({ user, kills: sumBy(entries, (entry) => (entry.userId === user.id ? entry.kills : 0)) }))
    .toSorted((a, b) => b.kills - a.kills)
    .slice(0, 3)
    .map(({ user, kills }) => `| ${user.nickname} | ${user.class ?? ''} | ${kills} |`)
  // The mark {{i1}} stands for the picture under the same key in icons below, so the two have to
  // be renamed together.
  const answer = `### {{i1}} Top by kills
| Member | Class | Kills |
|---|---|--:|
${rows.join('\n')}

- **Attendance** held steady
  - sieges drew the most people
  - two parties came without a Cardinal
- The rest is on the [statistics page](/parties/statistics)
---
Counted from approved reports. Your [server's own rankings](https://example.com) and the [service's records](/admin/tenants) may differ.`
  // The rehearsal is suggested to the leadership alone, because the script turns down anyone else
  // who asks to plan an event.
  return {
    answer,
    icons: { i1: TROPHY },
    suggestions: [
      'Which reports are not checked yet?',
      ...(isClanLeadershipRole(role) ? ['Plan a siege rehearsal'] : []),
      'How do I create an event?',
    ],
  }
}

/**
 * Lists reports that a party has filed and the leadership has neither approved nor rejected.
 */
function uncheckedReports(clan: Clan): Reply {
  // Each line starts with "1." because Markdown numbers the items of an ordered list itself.
  const lines = clan.reports
    .filter(({ status }) => status === ActivityReportStatus.FILLED)
    .map((report) => `1. **${byId(clan.parties, report.partyId)?.title}**, ${eventOfReport(clan, report)?.title}`)
  if (lines.length === 0) return { answer: 'Every report has been checked.' }
  // These suggestions are themselves questions for the script: the first matches "remind" and the
  // second "split".
  return {
    answer: `These wait on the [activities page](/activities):\n${lines.join('\n')}`,
    suggestions: ['Remind the party leaders', 'Make the split reward own play more'],
  }
}

const SCRIPT: [RegExp, (asker: Asker, question: string) => Reply | Promise<Reply>][] = [
  [/\bfail/i, () => refuse(502, 'AI_UNAVAILABLE')],
  [/\bslow/i, () => delay(SLOW_ANSWER_MS, { answer: 'Sorry to keep you waiting.' }, { ref: false })],
  [
    /how (do|to)|^як |^как /i,
    (_, question) => ({
      answer: 'It takes a few steps, and I can point at each of them.',
      tours: [TOUR_KEYWORDS.find(([keyword]) => keyword.test(question))?.[1] ?? TourId.CREATE_EVENT],
    }),
  ],
  [
    /\bplan\b|\bcreate\b/i,
    (asker) =>
      isClanLeadershipRole(asker.user.role)
        ? { answer: 'Check the event and confirm it.', actions: [proposeEvent(asker)] }
        : { answer: 'Only the clan leader and the co-leader can create events.' },
  ],
  [/\bbook/i, (asker) => ({ answer: 'This spot is free tonight.', actions: [proposeBooking(asker)] })],
  [/remind/i, (asker) => ({ answer: 'Here is the message.', actions: [proposeReminder(asker)] })],
  [/\bbug\b/i, (asker, question) => ({ answer: 'I can pass that on.', actions: [proposeFeedback(asker, question)] })],
  [
    /split/i,
    ({ clan }) => ({
      answer: "I would raise the weight of a party's own play to **80%**.",
      splitDraft: { ...splitSettingsOf(clan).new, ownPlayWeight: 80 },
    }),
  ],
  [/report|звіт|отч[её]т/i, ({ clan }) => uncheckedReports(clan)],
]

/** No model here: a keyword picks the answer, and any other question gets the summary. */
export async function answerQuestion(asker: Asker, { messages }: AssistantAskRequest): Promise<AssistantReply> {
  // Earlier messages have no influence: the same last message picks the same entry in any
  // conversation.
  const question = messages.at(-1)?.content ?? ''
  // Entries may answer at once or with a promise, and await handles both. An entry that refuses
  // ends the request here, before the route counts the question.
  const reply = await SCRIPT.find(([keyword]) => keyword.test(question))?.[1](asker, question)
  // The empty lists come first so that the reply's own fields replace them. The summary is built
  // only when no pattern matched.
  return { icons: {}, suggestions: [], actions: [], tours: [], ...(reply ?? summary(asker)) }
}
