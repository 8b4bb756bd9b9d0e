/*
 * Builds the keys under which React Query caches answers, so that the code reading an entry and
 * the code refreshing it name the same array. Fixed keys are plain arrays, while the functions
 * append ids or filters to a family name. Matching goes by whole elements, not by characters:
 * 'clan-budgets' does not cover 'clan-budget'.
 */
import { type KeyId, toKeyId } from '@/utils/toKeyId'

/**
 * Returns a copy of the filter in which the named fields are replaced by what `toKeyId` makes of
 * them. The form of an id matters because React Query hashes a key as JSON, where 7 and '7'
 * differ.
 */
function withTextIds(filter: object, ...idFields: string[]): Record<string, unknown> {
  // The map yields undefined for a field the filter lacks, so `toKeyId` is called for unset ids
  // too.
  const ids = new Map<string, KeyId>(Object.entries(filter))
  // The converted ids are spread last; the other way round the raw values would overwrite them.
  return { ...filter, ...Object.fromEntries(idFields.map((field) => [field, toKeyId(ids.get(field))])) }
}

/** The cache matches keys by prefix, so a family's `all` stands for every key that begins with its name. */
export const queryKeys = {
  me: ['me'],
  adminFeedback: {
    all: ['admin-feedback'],
    // The hash sorts property names and drops undefined ones, so the order in which a filter is
    // built does not matter, and { search: undefined } shares the entry of {}.
    list: (filter: object) => ['admin-feedback', filter],
  },
  adminAiRatings: {
    all: ['admin-ai-ratings'],
    // No rating falls back to 'all': (null, 2) gives ['admin-ai-ratings', 'all', 2]. The page
    // count is part of the key, so a longer list is a separate entry.
    list: (rating: string | null | undefined, pageCount: number) => ['admin-ai-ratings', rating || 'all', pageCount],
  },
  adminItemIcons: {
    all: ['admin-item-icons'],
    // Unlike property names, array elements are not sorted: the same categories in another order
    // make another entry.
    list: (search: string, categories: readonly string[], page: number, limit: number) => [
      'admin-item-icons',
      search,
      categories,
      page,
      limit,
    ],
  },
  itemIconPicker: (search: string, group: string | undefined) => ['item-icon-picker', search, group],
  adminTenants: ['admin-tenants'],
  // Without a slug the key ends in 'all', which gives the unfiltered list a stable entry.
  adminOverlayDevices: (slug: string | null | undefined) => ['admin-overlay-devices', slug || 'all'],
  adminTwoFactor: ['admin-two-factor'],
  myTwoFactor: ['my-two-factor'],
  overlayDevices: ['overlay-link', 'devices'],
  onlineUsers: ['online-users'],
  adminTenantUsers: (slug: string) => ['admin-tenant-users', slug],
  aiExtractPermissions: ['ai-extract-permissions'],
  availableForBorrow: {
    all: ['available-for-borrow'],
    byParty: (partyId: KeyId) => ['available-for-borrow', toKeyId(partyId)],
  },
  boostCheck: {
    all: ['boost-check'],
    byParty: (partyId: KeyId) => ['boost-check', toKeyId(partyId)],
    // Extends the key of `byParty`, so refreshing a party there reaches its details in every
    // scope.
    detail: (partyId: KeyId, scope: string) => ['boost-check', toKeyId(partyId), scope],
  },
  boostCheckParties: ['boost-check-parties'],
  boostCheckSchema: (schemaId: KeyId) => ['boost-check-schema', toKeyId(schemaId)],
  boostCheckSections: (schemaId: KeyId) => ['boost-check-sections', toKeyId(schemaId)],
  clanBotStatus: ['clan-bot-status'],
  clanBudgets: {
    all: ['clan-budgets'],
    list: (status: string) => ['clan-budgets', status],
  },
  // Lies outside the `clanBudgets` family: a change that shows in both the list and the single
  // budget has to refresh both keys.
  clanBudget: (id: KeyId) => ['clan-budget', toKeyId(id)],
  clanBudgetDashboard: ['clan-budget-dashboard'],
  clanBudgetContributions: (budgetId: KeyId) => ['clan-budget-contributions', toKeyId(budgetId)],
  clanBudgetPartiesSummary: (budgetId: KeyId) => ['clan-budget-parties-summary', toKeyId(budgetId)],
  clanDropSplitColumns: ['clan-drop-split-columns'],
  dropSplitBeta: {
    settings: ['drop-split-beta', 'settings'],
    previewAll: ['drop-split-beta', 'preview'],
    // The filter follows 'preview', so `previewAll` reaches every preview and leaves settings and
    // explanations alone.
    preview: (filter: object) => ['drop-split-beta', 'preview', filter],
    explanationAll: ['drop-split-beta', 'explanation'],
    explanation: (filter: object) => ['drop-split-beta', 'explanation', filter],
  },
  clanDropSplittingReport: {
    all: ['clan-drop-splitting-report'],
    list: (filter: object) => ['clan-drop-splitting-report', filter],
  },
  clanEvents: {
    all: ['clan-events'],
    list: (filter: object) => ['clan-events', 'list', filter],
    nearest: ['clan-events', 'nearest'],
    upcoming: ['clan-events', 'upcoming'],
    detail: (id: KeyId) => ['clan-events', 'detail', toKeyId(id)],
    // 'detail-extract' is an element of its own, so refreshing an event's `detail` does not touch
    // its extract.
    detailExtract: (id: KeyId) => ['clan-events', 'detail-extract', toKeyId(id)],
    recentExtract: ['clan-events', 'recent-extract'],
  },
  clanEventDivisions: {
    all: ['clan-event-divisions'],
    detail: (id: KeyId) => ['clan-event-divisions', 'detail', toKeyId(id)],
    party: (divisionId: KeyId, partyId: KeyId) => [
      'clan-event-divisions',
      'party',
      toKeyId(divisionId),
      toKeyId(partyId),
    ],
    // The event comes first here, while `party` above starts with the division. Both arguments
    // have the same type, so the compiler does not notice a swap.
    availableParties: (eventId: KeyId, divisionId: KeyId) => [
      'clan-event-divisions',
      'available-parties',
      toKeyId(eventId),
      toKeyId(divisionId),
    ],
  },
  clanEventTypes: ['clan-event-types'],
  guides: ['guides'],
  guideComments: (guideId: KeyId) => ['guide-comments', toKeyId(guideId)],
  inPartyDropSplittingReport: {
    all: ['in-party-drop-splitting-report'],
    list: (filter: object) => ['in-party-drop-splitting-report', filter],
  },
  leadershipMembers: {
    all: ['leadership-members'],
    list: (filter: object) => ['leadership-members', filter],
  },
  mediaLibrarySections: ['media-library-sections'],
  mediaLibraryUnsorted: ['media-library-unsorted'],
  mediaLibraryGrants: ['media-library-grants'],
  membersTable: {
    all: ['members-table'],
    // The party id is converted inside the filter; the other fields enter the key as given.
    list: (filter: object) => ['members-table', withTextIds(filter, 'partyId')],
    extract: ['members-table', 'extract'],
  },
  notifications: {
    all: ['notifications-list'],
    // The unread count has a different first element, so neither `all` nor a status refreshes it.
    byStatus: (status: string) => ['notifications-list', status],
    unreadCount: ['notifications-unread-count'],
  },
  parties: {
    all: ['parties'],
    list: (filter: object) => ['parties', 'list', filter],
  },
  partiesActivity: {
    all: ['parties-activity-v2'],
    // The id goes in as given, and `activityQuery` passes a number, so code that addresses the
    // same entry must pass a number too.
    byId: (id: KeyId) => ['parties-activity-v2', 'by-id', id],
    list: (filter: object) => ['parties-activity-v2', withTextIds(filter, 'partyId', 'eventTypeId')],
  },
  myPartyActivity: {
    all: ['my-party-activity-v2'],
    list: (filter: object) => ['my-party-activity-v2', withTextIds(filter, 'partyId')],
  },
  partiesStatistics: {
    all: ['parties-statistics'],
    list: (filter: object) => ['parties-statistics', filter],
  },
  partyAllTimeStatistics: {
    all: ['party-all-time-statistics'],
    byParty: (partyId: KeyId) => ['party-all-time-statistics', toKeyId(partyId)],
  },
  partyBotStatusOwn: ['party-bot-status', 'own'],
  partyEventTypes: ['party-event-types'],
  partyManager: {
    all: ['party-manager'],
    own: ['party-manager', 'own'],
    // One party can be cached twice, under 'own' and under its id; `all` reaches both.
    byId: (id: KeyId) => ['party-manager', toKeyId(id)],
  },
  partyManagerStatistics: {
    all: ['party-manager-statistics'],
    byParty: (partyId: KeyId) => ['party-manager-statistics', toKeyId(partyId)],
  },
  partyMemberStats: {
    all: ['party-member-stats'],
    // The filter comes after the party, so the first two elements match all filters of that party.
    list: (partyId: KeyId, filter: object) => ['party-member-stats', toKeyId(partyId), filter],
  },
  partyPopoverDetails: {
    all: ['party-popover-details'],
    byParty: (partyId: KeyId) => ['party-popover-details', toKeyId(partyId)],
  },
  partyPopoverStatistics: {
    all: ['party-popover-statistics'],
    byParty: (partyId: KeyId) => ['party-popover-statistics', toKeyId(partyId)],
  },
  partySkills: ['party-skills'],
  partyStatSnapshots: (partyId: KeyId) => ['party-stat-snapshots', toKeyId(partyId)],
  partyWeeklyStatistics: {
    all: ['party-weekly-statistics'],
    byParty: (partyId: KeyId) => ['party-weekly-statistics', toKeyId(partyId)],
    // Begins with the key of `byParty`, so refreshing a party's weekly statistics includes those
    // by event type.
    byEventType: (partyId: KeyId, eventTypeId: KeyId) => [
      'party-weekly-statistics',
      toKeyId(partyId),
      toKeyId(eventTypeId),
    ],
  },
  personalSkills: ['personal-skills'],
  recruiting: {
    all: ['recruiting-v2'],
    // The filter object takes the place where the sibling keys have a word, so it cannot collide
    // with them. `botSettings` has another first element and is not reached through `all`.
    list: (filter: object) => ['recruiting-v2', filter],
    statusCounts: ['recruiting-v2', 'status-counts'],
    detail: (id: KeyId) => ['recruiting-v2', 'detail', id],
    events: (id: KeyId) => ['recruiting-v2', 'events', id],
    botSettings: ['recruiting-bot-settings'],
  },
  settings: ['settings-v2'],
  skills: ['skills'],
  skillsSettings: ['skills-settings'],
} as const
