/*
 * Pins down the shared rules by example, mostly at the edges of their ranges. The functions are
 * pure, so the tests need no setup and can run in any order. Several pass a mixed list through a
 * validator with `filter` and compare what is left.
 */
import { expect, test } from 'vitest'
import {
  effectiveHeadcount,
  isGradedCategory,
  isHttpUrl,
  isSkillVisibleTo,
  isValidGuideIconSize,
  isValidGuideWidth,
  ITEM_CATEGORY_GROUPS,
  ITEM_NAME_PATTERN,
  ItemCategory,
  parseYoutubeId,
  safeRatio,
  topCountForRole,
} from './index'

test('scores and ratios', () => {
  // 7 / 3 is rounded as 700 / 3 = 233.33, then 233 / 100 = 2.33.
  expect([safeRatio(7, 0), safeRatio(7, 3), safeRatio(1, 3)]).toEqual([7, 2.33, 0.33])
  // 8 people and 1 bonus make 9, less 2 penalty and 1 borrowed member.
  expect(effectiveHeadcount({ people: 8, bonus: 1, penalty: 2, borrowedMembersCount: 1 })).toBe(6)
  expect(effectiveHeadcount({ people: 8, lentMembersCount: 2 })).toBe(10)
})

test('only PvE damage has a top count of its own', () => {
  expect(topCountForRole({ topCount: 10, pveTopCount: 5 }, 'PVE_DAMAGE')).toBe(5)
  // Without a PvE count the general one applies.
  expect(topCountForRole({ topCount: 10 }, 'PVE_DAMAGE')).toBe(10)
  expect(topCountForRole({ topCount: 10, pveTopCount: 5 }, 'PVP_DAMAGE')).toBe(10)
})

test.each([
  [{}, true],
  [{ assignedClasses: ['TITAN'] }, true],
  [{ assignedClasses: ['CARDINAL'] }, false],
  [{ assignedUserId: 1, assignedClasses: ['CARDINAL'] }, true],
  [{ assignedUserId: 2, assignedClasses: ['TITAN'] }, false],
])('a member sees the skill %j: %s', (skill, isVisible) => {
  // The viewer is user 1 with class TITAN. The fourth row passes by user id despite the wrong
  // class, and the fifth fails by user id despite the right one.
  expect(isSkillVisibleTo(skill, { id: 1, role: 'MEMBER', class: 'TITAN' })).toBe(isVisible)
  expect(isSkillVisibleTo(skill, { id: 1, role: 'PSL' })).toBe(true)
  expect(isSkillVisibleTo(skill, undefined)).toBe(false)
})

test('every item category is in exactly one group, and only gear is graded', () => {
  // `toEqual` compares position by position, so a missing, repeated or misplaced category fails.
  expect(ITEM_CATEGORY_GROUPS.flatMap(({ categories }) => categories)).toEqual(Object.values(ItemCategory))
  expect(['bow', 'sigil', 'ring', 'soulshot', null].filter(isGradedCategory)).toEqual(['bow', 'sigil', 'ring'])
})

test('item names are written in Latin letters', () => {
  const pattern = new RegExp(ITEM_NAME_PATTERN)
  // The second name is Cyrillic, the tab lies below the first allowed character, and the empty
  // name fails because the pattern needs at least one.
  expect(['Eva’s Épée – +5', 'Меч', 'a\tb', ''].map((name) => pattern.test(name))).toEqual([true, false, false, false])
})

test('sizes and links in a guide', () => {
  // '12345px' has more than four digits, '50 %' contains a space, and 50 is not a string.
  expect(['100%', '2000px', '0%', '101%', '15px', '12345px', '50 %', 50].filter(isValidGuideWidth)).toEqual([
    '100%',
    '2000px',
  ])
  expect([11, 12, 16.5, 128, 129, '16'].filter(isValidGuideIconSize)).toEqual([12, 128])
  expect(['HTTP://a.b/c', 'https:///c', 'https://a b', 'javascript:1', null].filter(isHttpUrl)).toEqual([
    'HTTP://a.b/c',
  ])
})

// The first two rows show that surrounding spaces, other parameters and capitals in the host do
// not matter. The ids of ten and twelve characters fail on length, `nv=` must not pass for `v=`,
// and a host that only begins with youtube.com is refused.
test.each([
  [' https://www.youtube.com/watch?t=4&v=abcDEF123_-&x=1 ', 'abcDEF123_-'],
  ['HTTPS://M.YOUTUBE.COM/shorts/abcDEF123_-', 'abcDEF123_-'],
  ['https://youtu.be/abcDEF123_-?t=4', 'abcDEF123_-'],
  ['https://youtu.be/abcDEF123_', null],
  ['https://youtu.be/abcDEF123_-4', null],
  ['https://youtube.com/watch?nv=abcDEF123_-', null],
  ['https://youtube.com.evil.example/watch?v=abcDEF123_-', null],
])('the video in %s', (address, id) => expect(parseYoutubeId(address)).toBe(id))
