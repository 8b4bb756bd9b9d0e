/*
 * Turns the bot's raw state, maps keyed by number, into two views: a nested tree of occupied
 * channels and a short ranking of the fullest ones. Both begin by grouping the users by channel
 * and then look the channel names up in the state. The state itself is left unchanged.
 */
import type { MumbleBotState } from '@/api/records/mumble'

export interface ChannelUser {
  session: number
  name: string
  isTalking: boolean
  isMuted: boolean
  isDeafened: boolean
}

export interface ChannelNode {
  id: number
  name: string
  users: ChannelUser[]
  children: ChannelNode[]
}

/** An object lists whole-number keys in ascending order, which is the order of sessions and channels everywhere. */
const numberedEntries = <Value>(map: Record<string, Value>) =>
  Object.entries(map).map(([key, value]) => [Number(key), value] as const)

/**
 * A channel gets its list when its first user turns up, so no list in the result is empty. Being
 * deafened counts as being muted too.
 */
function usersByChannel({ users, talking }: MumbleBotState) {
  const byChannel: Record<string, ChannelUser[]> = {}
  for (const [session, user] of numberedEntries(users ?? {})) {
    const neighbours = (byChannel[user.ch] ??= [])
    neighbours.push({
      session,
      name: user.name,
      isTalking: Boolean(talking?.includes(session)),
      isMuted: Boolean(user.self_mute || user.self_deaf),
      isDeafened: Boolean(user.self_deaf),
    })
  }
  return byChannel
}

/** Only the channels that have somebody in them, or somewhere below them. */
export function buildChannelTree(state: MumbleBotState): ChannelNode[] {
  const channels = state.channels ?? {}
  const chParents = state.chParents ?? {}
  const byChannel = usersByChannel(state)
  const parentLinks = numberedEntries(chParents)

  // Gives a list of one node or none, so flatMap drops empty branches. A channel has one parent at
  // most, so a walk that starts at a channel without a parent cannot enter a loop.
  function occupiedNode(id: number): ChannelNode[] {
    // People with a blank name do not make a channel occupied here, though busiestChannels does
    // count them.
    const users = (byChannel[id] ?? []).filter(({ name }) => name.trim())
    const children = parentLinks
      .filter(([child, parent]) => parent === id && channels[child])
      .flatMap(([child]) => occupiedNode(child))
    return users.length || children.length ? [{ id, name: channels[id] || `#${id}`, users, children }] : []
  }

  // Roots are the channels without an entry in chParents.
  return numberedEntries(channels)
    .filter(([id]) => !(id in chParents))
    .flatMap(([id]) => occupiedNode(id))
}

const SUMMARY_CHANNELS = 6

/** The fullest channels, and the number of occupied ones left out. */
export function busiestChannels(state: MumbleBotState) {
  // The sort is stable, so channels with equally many users stay in the order of their ids.
  const groups = numberedEntries(usersByChannel(state))
    .map(([id, users]) => ({
      id,
      name: state.channels?.[id] || '—',
      userNames: users.map(({ name }) => name),
      isTalking: users.some(({ isTalking }) => isTalking),
    }))
    .sort((a, b) => b.userNames.length - a.userNames.length)
  return { groups: groups.slice(0, SUMMARY_CHANNELS), remainder: Math.max(0, groups.length - SUMMARY_CHANNELS) }
}
