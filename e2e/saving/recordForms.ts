/*
 * Describes forms as data for the save tests: where each one is, how to open it, which request
 * saves it, and two field changes with the body they must produce. One list holds forms whose page
 * offers two records to switch between, the other holds forms that two sessions open on the same
 * record. The labels, record names and ids refer to what the sandbox serves, so the two have to
 * change together.
 */
import type { Locator, Page } from '@playwright/test'
import type { Login } from '../../sandbox/accounts'
import { button } from '../support/controls'

/** A form that edits one of several records, and two of its fields. */
export interface RecordForm {
  /**
   * Becomes part of the test title, so it must be unique within a list.
   */
  name: string
  login: Login
  route: string
  /** Opens the form of the first record, or of the second. */
  open: (page: Page, record: 0 | 1) => Promise<void>
  /** The save, and the read that brings the records back after it. */
  write: string
  reread: string
  /**
   * The two must be different fields, since the tests check that a change to one survives a save
   * of the other.
   */
  fields: readonly [FieldChange, FieldChange]
}

export interface FieldChange {
  /**
   * Matched exactly, so it has to be the field's whole label.
   */
  label: string
  /** What is typed or chosen, which no record may hold yet, and the part of the body that has to bring it. */
  value: string
  /**
   * Left out for fields that are typed into; set for those where an option is picked.
   */
  isChoice?: boolean
  /**
   * May differ from what is entered: Blocked goes out as UNACTIVE, the text 75 as a number, and
   * Ice Palace as the id 2. It is compared as a subset, so the body may hold more.
   */
  sent: Record<string, unknown>
}

/**
 * Opens the record's own menu, then looks for the entry on the whole page, so the menu need not be
 * rendered inside the record.
 */
const chooseAction = async (record: Locator, action: string) => {
  await button(record, 'More actions').click()
  await record.page().getByRole('menuitem', { name: action }).click()
}

/**
 * Shared by both lists, so a change here affects the test with two records and the one with two
 * leaders.
 */
const EVENT: RecordForm = {
  name: 'event',
  login: 'leader',
  route: '/events',
  open: (page, record) =>
    button(page.getByRole('list', { name: 'Events' }), 'Edit')
      .nth(record)
      .click(),
  write: 'PUT /clan-events/*',
  reread: 'GET /clan-events',
  fields: [
    { label: 'Title', value: 'Night raid', sent: { title: 'Night raid' } },
    { label: 'Time', value: '23:55', sent: { time: '23:55' } },
  ],
}

/**
 * An entry fits here only if its login can edit two records at the route, its panel can be closed
 * during a save, and a success toast follows. The tests also rely on the page showing the first
 * record as it was until the reread is answered.
 */
export const RECORD_FORMS: readonly RecordForm[] = [
  EVENT,
  {
    name: 'party member',
    login: 'leader',
    route: '/parties/1',
    // The first list item is passed over: record 0 opens the second item and record 1 the third.
    open: (page, record) =>
      chooseAction(
        page
          .getByRole('list', { name: 'Main Members' })
          .getByRole('listitem')
          .nth(record + 1),
        'Edit',
      ),
    write: 'PUT /parties/1/members/*',
    reread: 'GET /parties/1',
    fields: [
      { label: 'Nickname', value: 'Heron', sent: { nickname: 'Heron' } },
      { label: 'Character Class', value: 'Titan', isChoice: true, sent: { class: 'TITAN' } },
    ],
  },
  {
    name: 'party event',
    login: 'partyleader',
    route: '/party-drop-splitting',
    // Counts the buttons across the whole page, so another button of this name placed before the
    // records would shift which one opens.
    open: async (page, record) => {
      await button(page, 'More actions').nth(record).click()
      await page.getByRole('menuitem', { name: 'Edit' }).click()
    },
    write: 'PUT /in-party-drop-splitting/party-events/*',
    reread: 'GET /in-party-drop-splitting/report',
    fields: [
      { label: 'Time', value: '18:05', sent: { time: '18:05' } },
      { label: 'Event Type', value: 'Ice Palace', isChoice: true, sent: { partyEventTypeId: 2 } },
    ],
  },
  {
    name: 'general skill',
    login: 'leader',
    route: '/skills',
    // The button's name contains the skill's name, so the records are found whatever their order.
    open: async (page, record) => {
      await button(page, `Actions for ${record === 0 ? 'Clan Gate' : 'Battle Elixir'}`).click()
      await page.getByRole('menuitem', { name: 'Edit Skill' }).click()
    },
    write: 'PUT /personal-skills/*',
    reread: 'GET /personal-skills',
    fields: [
      { label: 'Cooldown (seconds)', value: '75', sent: { cooldown: 75 } },
      { label: 'Order', value: '9', sent: { order: 9 } },
    ],
  },
  {
    name: 'budget',
    login: 'leader',
    route: '/clan-budget',
    // The patterns are anchored at the start only, because the button's name may go on after the
    // title. The first click opens the budget, and Edit is then pressed there.
    open: async (page, record) => {
      await button(page, record === 0 ? /^Clan hall auction/ : /^Siege supplies/).click()
      await button(page, 'Edit').click()
    },
    write: 'PUT /clan-budgets/*',
    reread: 'GET /clan-budgets/1',
    fields: [
      { label: 'Description', value: 'For the north hall', sent: { description: 'For the north hall' } },
      { label: 'Status', value: 'Completed', isChoice: true, sent: { status: 'COMPLETED' } },
    ],
  },
  {
    name: 'activity report',
    login: 'leader',
    route: '/activities',
    // The item has to be selected before the edit button is used. Both numbers of this form go out
    // as strings, unlike the cooldown and order of a skill.
    open: async (page, record) => {
      await page.locator('[data-tour=activity-item]').nth(record).click()
      await page.locator('[data-tour=activity-edit]').click()
    },
    write: 'PUT /clan-event-divisions/*/party/*/activity',
    reread: 'GET /parties/activity/*',
    fields: [
      { label: 'People', value: '5', sent: { points: '5' } },
      { label: 'Bonus', value: '2', sent: { bonus: '2' } },
    ],
  },
  {
    name: 'clan member',
    login: 'leader',
    route: '/members',
    // The record number serves as an index into the names, so 0 opens Wren and 1 opens Isolde.
    open: (page, record) => chooseAction(page.getByRole('row', { name: ['Wren', 'Isolde'][record] }), 'Edit member'),
    write: 'PUT /users/*',
    reread: 'GET /users',
    fields: [
      { label: 'Status', value: 'Blocked', isChoice: true, sent: { status: 'UNACTIVE' } },
      { label: 'Nickname', value: 'Heron', sent: { nickname: 'Heron' } },
    ],
  },
  {
    name: 'checklist',
    login: 'leader',
    route: '/boost-check/schemas',
    // The first change renames the checklist, yet the test later opens it again as Siege
    // readiness. That works because the rereads are still held at that point and the page shows
    // the old name.
    open: (page, record) =>
      chooseAction(page.getByRole('listitem').filter({ hasText: ['Siege readiness', 'Next season'][record] }), 'Edit'),
    write: 'PUT /boost-check/schemas/*',
    reread: 'GET /boost-check/schemas',
    fields: [
      { label: 'Name', value: 'Raids', sent: { name: 'Raids' } },
      { label: 'Description', value: 'For the north hall', sent: { description: 'For the north hall' } },
    ],
  },
  {
    name: 'media section',
    login: 'leader',
    route: '/media-library-access',
    // The group may hold further Edit buttons, and the first one is taken as the section's own. As
    // with the checklist, the section is found by its old title after the first save.
    open: (page, record) =>
      button(page.getByRole('group', { name: ['Guides', 'Sieges'][record] }), 'Edit')
        .first()
        .click(),
    write: 'PUT /media-library/sections/*',
    reread: 'GET /media-library/sections',
    fields: [
      { label: 'Title', value: 'Posters', sent: { title: 'Posters' } },
      { label: 'Description', value: 'For the north hall', sent: { description: 'For the north hall' } },
    ],
  },
  {
    name: 'item icon',
    login: 'sysadmin',
    route: '/admin/item-icons',
    // The other names are sent as JSON text, not as an array: typing Pike gives a string that
    // holds a list of one. The category goes out in lower case.
    open: (page, record) => button(page, `Edit: ${['Lance', 'Buckler'][record]}`).click(),
    write: 'PUT /item-icons/*',
    reread: 'GET /item-icons',
    fields: [
      { label: 'Other names', value: 'Pike', sent: { aliases: '["Pike"]' } },
      { label: 'Category', value: 'Resource', isChoice: true, sent: { category: 'resource' } },
    ],
  },
]

/**
 * Forms that two leaders have open at once. Apart from the event's, they are those that the list above cannot take: their
 * page has one record only, locks the others during a save, never shows one as it was before it, or says nothing when it
 * succeeds.
 */
export const SHARED_FORMS: readonly Omit<RecordForm, 'login' | 'reread'>[] = [
  EVENT,
  {
    name: 'party',
    route: '/parties',
    // Takes no record number and opens the first party, which is enough because both leaders must
    // edit the same one.
    async open(page) {
      await page.getByRole('list', { name: 'All Parties' }).getByRole('button').first().click()
      await button(page, 'Edit').click()
    },
    write: 'PUT /parties/*',
    fields: [
      { label: 'Party Name', value: 'Moonrakers', sent: { title: 'Moonrakers' } },
      { label: 'Display Order', value: '9', sent: { order: 9 } },
    ],
  },
  {
    name: 'location',
    route: '/locations/1',
    // The route already names the location, so there is no record to pick. The labels differ from
    // the keys sent: Description becomes note and Level to becomes levelMax.
    async open(page) {
      await button(page, 'Location actions').click()
      await page.getByRole('menuitem', { name: 'Edit' }).click()
    },
    write: 'PUT /map-locations/*',
    fields: [
      { label: 'Description', value: 'North side', sent: { note: 'North side' } },
      { label: 'Level to', value: '85', sent: { levelMax: 85 } },
    ],
  },
  {
    name: 'guide',
    route: '/guides',
    // Both sessions take the first guide in the list, so its place must not change between the two
    // openings.
    open: (page) => chooseAction(page.getByRole('tabpanel').getByRole('listitem').first(), 'Edit Details'),
    write: 'PUT /guides/*',
    fields: [
      { label: 'Title', value: 'Night raid', sent: { title: 'Night raid' } },
      { label: 'Description', value: 'For the north hall', sent: { description: 'For the north hall' } },
    ],
  },
  {
    name: 'clan data',
    route: '/settings',
    // Both fields are saved inside one meta object. The second save therefore has to bring along
    // the clan name the other leader has just set, not only its own currency name.
    open: (page) => button(page, 'Edit clan data').click(),
    write: 'PUT /settings/*',
    fields: [
      { label: 'Clan Name', value: 'Ember Court', sent: { meta: { clanName: 'Ember Court' } } },
      { label: 'Currency name', value: 'Embers', sent: { meta: { goldName: 'Embers' } } },
    ],
  },
]
