/*
 * Checks the grouping, the order of groups and members, and the nickname search against one small
 * member list.
 */
import { expect, test } from 'vitest'
import { type GroupableMember, groupMembersByParty } from './groupMembersByParty'

const MEMBERS: GroupableMember[] = [
  { userId: 1, nickname: 'joanna', role: 'MEMBER', partyId: 7, partyTitle: 'Zulu' },
  { userId: 2, nickname: 'Bo', role: 'MEMBER', partyId: 5, partyTitle: 'Alpha' },
  { userId: 3, nickname: 'Anna', role: 'CL', partyId: null },
  { userId: 4, nickname: 'Cy', role: 'PSL', partyId: 5, partyTitle: 'Alpha' },
  { userId: 5, nickname: 'Di', role: 'PL', partyId: 5, partyTitle: 'Alpha' },
  { userId: 6, nickname: 'Ed', role: 'MEMBER' },
]

// A blank search keeps everyone. Di leads party 5 as its PL, while Bo and the PSL Cy keep their
// input order. ANNA also finds joanna, since the match is on any part.
test.each([
  [' ', ['no-party-3: Anna', 'no-party-6: Ed', '5: Di,Bo,Cy', '7: joanna']],
  [' ANNA ', ['no-party-3: Anna', '7: joanna']],
  ['nobody', []],
])('search "%s"', (search, expected) => {
  const groups = groupMembersByParty(MEMBERS, search)
  expect(groups.map(({ key, members }) => `${key}: ${members.map(({ nickname }) => nickname).join()}`)).toEqual(
    expected,
  )
})
