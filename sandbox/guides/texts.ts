/*
 * Holds the guide articles as template strings in a light markup: hash signs for headings, pipes
 * for table rows, a leading capital word such as WARNING, TIP or IMAGE for special blocks, and
 * braces around names of classes and items. The strings are built once, when the module loads, and
 * hold no logic beyond the one picture call in the siege guide. The item names in braces match
 * names in sandbox/item-icons/data.ts letter for letter, so a rename there has to be carried over
 * here.
 */
import { bannerPicture } from '../core/pictures'

/**
 * This text has the widest mix of blocks: a table, an image, a quote and a third-level heading all
 * occur here, which makes it the one to look at after a change to the markup. The first table row
 * holds the column titles, with no separator row beneath it.
 */
export const SIEGE = `
We have held the castle for four sieges in a row, and we lost it before that for one reason: people did not know where
to stand. Read this once, then find your party in the table.

WARNING *Gathering is 30 minutes before the start.* Whoever is not in voice by then is replaced from the reserve.

## Who stands where

| Post | Backbone | Job
| Outer gate | {PHOENIX_KNIGHT} | Hold the gap, never chase
| Walls | {SAGITTARIUS} | Golems first, then healers
| Courtyard | {STORM_SCREAMER} | Burn whatever gets through
| Throne room | {CARDINAL} | Keep the last line alive

IMAGE ${bannerPicture('castle', 24)}

## What to bring

- {Greater CP Potion}, 500 or more
- {Blessed Scroll of Resurrection}, 10 each, healers 30
- {Blessed Spiritshot} for two full hours

## When the gate falls

1. The tanks call it and step back to the inner stairs.
1. Archers leave the walls by the *east* ramp. The west one is always camped.
1. Everybody rebuffs in the throne room, party by party.

### Clan skills

Nobody spends a clan skill without a call. The caller sees every party's charges and goes down the list in order.

TIP Keep the skills overlay open: your party lights up when it is your turn.

## After the siege

Party leaders send the report with a screenshot the same evening. No report, no share of the drop.

> A dead damage dealer deals no damage. Step back, get healed, come again.
`

/**
 * Table cells may mix plain words with braced names. Numbered lists repeat "1." on each row, so
 * the order of the rows carries the ranking and a row can be moved without renumbering.
 */
export const HEALER = `
You will be the first target in every fight. This is how to stay alive long enough to matter.

## Position

Stand at the far edge of your heal range, with a wall or the tank between you and their archers. If you can see their
whole party, you are too close.

## Who gets the heal

1. Yourself. A dead healer loses the fight.
1. The second healer, usually an {EVAS_SAINT}.
1. Whoever is calling targets.
1. Everybody else, lowest health first.

TIP *Cleanse before you heal.* A silenced mage at full health is worth nothing.

## Gear to aim for

| Slot | To start | Goal
| Weapon | Any weapon with Acumen | {Arcana Mace}
| Armor | {Dark Crystal Robe} | Keep it: casting speed wins
| Jewelry | Any full A set | {Tateossian Necklace}
`

/**
 * The roles in the fight are a dashed list because they run side by side, while steps with an
 * order use "1." rows elsewhere.
 */
export const QUEEN_ANT = `
The fight is easy. Getting there first and keeping the room is what wins the {Ring of Queen Ant}.

## The respawn window

One scout per party watches the nest in shifts of an hour. When she is up, call it in voice and in the clan chat.

## The fight

- The tank turns her away from the entrance.
- One party does nothing but kill the nurses.
- Everybody else stays behind her and leaves the larva alone.

WARNING *Mind your level.* Anyone too high gets petrified and takes their healer with them.
`

export const NEWCOMER = `
Welcome to Ashen Crown. Do these in your first week and nobody will have to chase you.

## First evening

1. Link Telegram in your profile, so that you get event reminders.
1. Join the voice server and check your microphone.
1. Fill in the boost check honestly: it decides who gets gear first.

## How the drop is shared

Every event you attend earns points for your party. At the end of a period the drop is split by those points.

TIP Can't come? Tell your party leader beforehand. Absence is fine, silence is not.
`

/**
 * A single paragraph without headings, kept apart from ARCHER, which covers the same advice in
 * sections.
 */
export const ARCHER_BEFORE_ASSISTANT = `
Notes from last week. Assist on the caller, shoot once, move. Healers first. Never stand still after a stun.
`

/**
 * Starts straight with a heading, so there is no introductory paragraph to rely on here.
 */
export const ARCHER = `
## Assist

Bind the assist key to the caller and press it before *every* shot. Nine arrows in one target kill it; nine in nine do nothing.

## Target order

1. {CARDINAL}
1. {DOMINATOR}
1. Any mage who has walked too far forward

## Kiting

Shoot once, then move. With a {Draconic Bow} you outrange everything that can hurt you, so keep it that way.
`

/**
 * Both braced names are rows of the icon catalogue, one in the resource category and one in
 * material.
 */
export const SPOILER = `
The clan's crafters are always short of {Mithril Ore}, and the warehouse pays a tenth above the market for it.

## Where to go

The mines are slow but safe. The catacombs give twice as much, but book the spot first and bring a friend.

## Handing it in

Turn ore into {Mithril Alloy} only when a crafter asks. Mail the rest to the treasurer on Sundays.
`
