/*
 * Checks the channel tree, the summary of the fullest channels and the status labels on small
 * hand-made states.
 */
import { beforeAll, expect, test } from 'vitest'
import { i18n, switchLanguage } from '@/locales/i18n'
import { buildChannelTree, busiestChannels, type ChannelNode } from './channels'
import { mumbleStatusLabel } from './status'

/**
 * Flattens a node to its name, its users' names and then its children as nested arrays, so one
 * literal can show the whole tree.
 */
const outline = (nodes: ChannelNode[]): unknown[] =>
  nodes.map(({ name, users, children }) => [name, ...users.map((user) => user.name), ...outline(children)])

// The expected labels are English, so the language has to be set before the status cases run.
beforeAll(() => switchLanguage('en'))

// Channel 3 drops out for its blank user, 5 for its nameless parent 4, and 6 and 7 because neither
// is a root. Session 9 comes before 10, so the order is numeric.
test('the tree holds only the named channels that lead to somebody', () => {
  const tree = buildChannelTree({
    channels: { 0: '', 1: 'Parties', 2: 'Owls', 3: 'Empty', 4: '', 5: 'Under nameless', 6: 'Loop', 7: 'Back' },
    chParents: { 1: 0, 2: 1, 3: 0, 4: 0, 5: 4, 6: 7, 7: 6 },
    users: {
      10: { name: 'Wren', ch: 2 },
      9: { name: 'Isolde', ch: 2 },
      1: { name: ' ', ch: 3 },
      2: { name: 'Hidden', ch: 5 },
      3: { name: 'Looped', ch: 6 },
      4: { name: 'Lost', ch: 99 },
    },
  })
  expect(outline(tree)).toEqual([['#0', ['Parties', ['Owls', 'Isolde', 'Wren']]]])
})

// Channel 8 seats sessions 0 and 8 and the other seven seat one each, so eight groups leave a
// remainder of 2. The 8 in talking is a session, not a channel.
test('the summary keeps the six fullest channels, ties in the order of their ids', () => {
  const seats = [8, 7, 6, 5, 4, 3, 2, 1, 8]
  const users = Object.fromEntries(seats.map((ch, session) => [session, { name: '', ch }]))
  const { groups, remainder } = busiestChannels({ users, talking: [8] })
  expect(groups.map(({ id }) => id)).toEqual([8, 1, 2, 3, 4, 5])
  expect(groups[0]).toMatchObject({ name: '—', isTalking: true })
  expect(remainder).toBe(2)
})

test.each([
  [undefined, 'Inactive'],
  ['Connecting to voice.example.com', 'Connecting…'],
  ['Reconnecting in 5s', 'Reconnecting…'],
  ['Rejected: Error: wrong password', 'Rejected: Error: wrong password'],
  ['Asleep', 'Asleep'],
])('status %s', (status, label) => expect(mumbleStatusLabel(status, i18n.t)).toBe(label))
