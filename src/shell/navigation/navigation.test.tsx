/*
 * Checks which entry and feature a path belongs to, how gating greys out entries, what the bottom
 * bar holds for two roles, and how the role filter prunes a tree. The nested menus are flattened
 * to plain id lists first, so the menu expectations fix both the set of entries and their order.
 */
import { expect, test } from 'vitest'
import { i18n } from '@/locales/i18n'
import { filterItemsByRole } from '@/components/Sidebar/roleFilter'
import type { SidebarItem } from '@/components/Sidebar/types'
import { buildMobileNav, buildNavSections } from './buildNav'
import { applyFeatureGating, featureForPath } from './featureGating'
import { navIdForPath } from './navRoutes'

/**
 * Depth first with the parent ahead of its children, which is why a group id precedes its entries
 * in the expected lists.
 */
const flatten = (items: SidebarItem[]): SidebarItem[] =>
  items.flatMap((item) => [item, ...flatten(item.children ?? [])])
const idsOf = (items: SidebarItem[]) => flatten(items).map((item) => item.id)

test.each([
  ['/events-settings', '/settings', undefined],
  ['/parties/statistics', '/parties/statistics', 'PARTIES_STATISTICS'],
  ['/parties/12', '/parties', undefined],
  ['/my-party-activity', '/my-party-activity', 'ACTIVITIES'],
  ['/party-skills-window', '/party-skills', 'SKILLS'],
  ['/drop-split-new/settings', '/drop-split-new', 'DROP_SPLITTING'],
  ['/admin/tenants/demo', '/admin/tenants', undefined],
  ['/km-window/3', '/events', undefined],
])('%s belongs to the entry %s', (path, id, feature) => {
  // Compared as one pair, so a failure shows the entry and the feature together.
  expect([navIdForPath(path), featureForPath(path)]).toEqual([id, feature])
})

test('a group is greyed out by its own feature or when nothing in it is left', () => {
  const sections = buildNavSections('CL', false, i18n.t, true)
  const greyed = (...args: Parameters<typeof applyFeatureGating>) =>
    flatten(applyFeatureGating(...args).flatMap((section) => section.items))
      .filter((item) => item.disabled)
      .map((item) => item.id)

  expect(greyed(sections, ['RECRUITING'], '')).toEqual(['recruiting-group', '/recruiting', '/recruiting/statistics'])
  // The exact match also demands that no enclosing group is greyed along with these two entries.
  expect(greyed(sections, ['ACTIVITIES'], '')).toEqual(['/my-party-activity', '/activities'])

  // A group with a single child: once GUIDES greys out the child, nothing usable is left and the
  // group is expected to follow.
  const group = { id: 'group', label: '', icon: <i />, children: [{ id: '/guides', label: '', icon: <i /> }] }
  expect(greyed([{ items: [group] }], ['GUIDES'], '')).toEqual(['group', '/guides'])
})

test('the bottom bar leads the leadership to the clan and the others to their party', () => {
  expect(idsOf(buildMobileNav('CCL', false, i18n.t))).toEqual([
    '/events',
    '/parties',
    '/activities',
    '/drop-splitting',
    '/boost-check',
  ])
  expect(idsOf(buildMobileNav('PL', false, i18n.t))).toEqual([
    '/events',
    '/my-party',
    '/activities',
    '/party-drop-splitting',
    '/boost-check',
  ])
})

test.each([
  ['CL', ['all', 'party', 'group', 'clan']],
  ['PSL', ['all', 'party']],
  [undefined, ['all']],
])('the role filter admits %s by level and drops emptied groups', (role, kept) => {
  const item = (id: string, roles: string[], children?: SidebarItem[]) => ({
    id,
    label: id,
    icon: <i />,
    roles,
    children,
  })
  // The group lists no roles of its own, so its fate hangs on the child: CL reaches 'clan' and
  // keeps both, while PSL loses both. 'PL' on the party item still admits PSL, and a missing role
  // gets only the 'ALL' item.
  const items = [item('all', ['ALL']), item('party', ['PL']), item('group', [], [item('clan', ['CCL'])])]
  expect(idsOf(filterItemsByRole(items, role))).toEqual(kept)
})
