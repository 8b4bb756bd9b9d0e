/*
 * Checks the placing rules of buildClanStructure with one clan that has two parties under the same
 * leader, an unknown member id and people outside both parties.
 */
import type { UserRole } from '@tarnwick/common'
import { expect, test } from 'vitest'
import type { LedParty, TenantUser } from '@/api/records/tenant'
import { buildClanStructure } from './buildClanStructure'

const user = (id: number, nickname: string, role: UserRole, parties: LedParty[] = []): TenantUser => ({
  id,
  nickname,
  role,
  parties,
  login: nickname,
  class: null,
  status: 'ACTIVE',
  twoFactorEnabled: false,
  lastActivity: null,
  createdAt: '2025-01-01',
  isOnline: false,
  onlineClients: [],
})

const names = (people: TenantUser[]) => people.map(({ nickname }) => nickname)

test('everybody is placed once, but a leader shows in each party they lead', () => {
  // Id 4 is the only reserve, and 99 belongs to no user, so it must vanish from the result.
  const members = [1, 2, 3, 4, 99].map((userId) => ({ userId, isMain: userId !== 4 }))
  const { parties, leadership, free } = buildClanStructure([
    user(1, 'Lead', 'CL', [
      { id: 1, title: 'Retired', isActive: false, psl: { id: 2 }, members },
      { id: 2, title: 'Fresh', isActive: true, psl: { id: 99 }, members },
    ]),
    user(2, 'Deputy', 'PSL'),
    user(3, 'Main', 'MEMBER'),
    user(4, 'Spare', 'MEMBER'),
    user(5, 'Zed', 'PL'),
    user(6, 'amber', 'MEMBER'),
    user(7, 'Second', 'CCL'),
  ])

  // Retired comes first in the input and takes everyone, which leaves Fresh empty, yet Fresh is
  // listed first because it is active.
  expect(
    parties.map((party) => [
      party.title,
      party.leader.nickname,
      party.deputy?.nickname,
      names(party.main),
      names(party.reserve),
    ]),
  ).toEqual([
    ['Fresh', 'Lead', undefined, [], []],
    ['Retired', 'Lead', 'Deputy', ['Main'], ['Spare']],
  ])
  expect(names(leadership)).toEqual(['Second'])
  // Plain code unit order would put Zed before amber.
  expect(names(free)).toEqual(['amber', 'Zed'])
})
