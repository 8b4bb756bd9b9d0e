/*
 * Pure helpers behind the conversation: they split events between the tabs, group them by day,
 * find the event behind a status and choose the text for a failed send. The ones that depend on
 * time sort for themselves, so callers may pass events in any order.
 */
import { ErrorCode, RecruitingEventKind, type RecruitingStatus } from '@tarnwick/common'
import type { RecruitingEvent, RecruitingEventInput } from '@/api/records/recruiting'
import type { MessageKey } from '@/locales/i18n'
import { toDate, toIsoDate } from '@/utils/dates'

export type ConversationTab = 'chat' | 'notes'

/**
 * Status events belong to the chat but don't count as messages: a status, an incoming message and
 * a note give 2 chat events, 1 note and a messageCount of 1.
 */
export function splitConversation(events: RecruitingEvent[]) {
  const chat = events.filter(({ kind }) => kind !== RecruitingEventKind.NOTE)
  return {
    chat,
    notes: events.filter(({ kind }) => kind === RecruitingEventKind.NOTE),
    messageCount: chat.filter(({ kind }) => kind !== RecruitingEventKind.STATUS).length,
  }
}

/**
 * Sorts a copy, since the caller's array may be shared; the sort is stable, so simultaneous events
 * keep their given order.
 */
const oldestFirst = (events: RecruitingEvent[]) =>
  events.toSorted((a, b) => toDate(a.createdAt).getTime() - toDate(b.createdAt).getTime())

/** By local calendar day ("yyyy-MM-dd"), oldest first. */
export function groupEventsByDay(events: RecruitingEvent[]) {
  const groups: { day: string; events: RecruitingEvent[] }[] = []
  for (const event of oldestFirst(events)) {
    const day = toIsoDate(event.createdAt)
    // Looking at the last group is enough, because sorted events of one day are adjacent.
    const last = groups.at(-1)
    if (last?.day === day) last.events.push(event)
    else groups.push({ day, events: [event] })
  }
  return groups
}

export function latestStatusEvent(events: RecruitingEvent[], status: RecruitingStatus) {
  return oldestFirst(events).findLast((event) => event.kind === RecruitingEventKind.STATUS && event.status === status)
}

const MESSAGE_ERROR_KEYS = new Map<string | undefined, MessageKey>([
  [ErrorCode.RECRUITING_MESSAGE_FAILED, 'recruiting.toast.message_blocked'],
  [ErrorCode.RECRUITING_BOT_UNAVAILABLE, 'recruiting.toast.bot_unavailable'],
  [ErrorCode.RECRUITING_NO_CHAT, 'recruiting.toast.no_chat'],
])

export function recruitingEventErrorKey(kind: RecruitingEventInput['kind'], code: string | undefined): MessageKey {
  // Must come first: the codes below are worded for messages, not notes.
  if (kind === RecruitingEventKind.NOTE) return 'recruiting.toast.note_error'
  return MESSAGE_ERROR_KEYS.get(code) ?? 'recruiting.toast.message_error'
}
