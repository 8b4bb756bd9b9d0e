/*
 * Checks how two member lists are matched and lined up, with one person who left, one who joined,
 * one who was renamed and a guest without a user id.
 */
import { expect, test } from 'vitest'
import { compareMembers, rosterChanges } from './comparison'

const member = (userId: number | undefined, nickname: string, kills: number) => ({
  userId,
  nickname,
  kills,
  deaths: 0,
  pvpDamage: 0,
  pveDamage: 0,
})
const A = [member(1, 'Gone', 9), member(2, 'Old name', 1), member(undefined, 'Guest', 2)]
const B = [member(2, 'Renamed', 5), member(3, 'New', 7), member(undefined, 'Guest', 3)]

test('members are matched by user id, or by nickname without one', () => {
  // Shared members are taken from B and sorted by the name they have there, which puts `Guest`
  // before `Renamed`.
  expect(rosterChanges(A, B)).toEqual({ removed: [A[0]], added: [B[1]], unchanged: [B[2], B[0]] })
})

test('figures stand side by side, ordered by the second snapshot', () => {
  expect(compareMembers(A, B, 'kills').map((row) => [row.member.nickname, row.valueA, row.valueB])).toEqual([
    ['New', 0, 7],
    ['Old name', 1, 5],
    ['Guest', 2, 3],
    ['Gone', 9, 0],
  ])
})
