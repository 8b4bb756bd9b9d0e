/*
 * Builds the demo catalogue of item icons from compact rows and gives each world a deep copy of
 * it. The shared list is made once at load; the routes edit their world's copy in place, so
 * cloning keeps one world's edits out of the others. The category counts are worked out afresh
 * from whatever list is passed in.
 */
import { ItemIconSource, type ItemCategory, type ItemGrade } from '@tarnwick/common'
import type { ItemIcon, ItemIconCategoryCount } from '@/api/records/itemIcon'
import { iconPicture } from '../core/pictures'
import { slice } from '../core/slice'
import type { World } from '../core/world'

/**
 * The last two entries are not stored on the item: glyph and hue go into iconPicture to make its
 * address.
 */
type Row = [name: string, alias: string, ItemCategory | null, ItemGrade | null, glyph: string, hue: number]

/**
 * Position matters: the id is the index plus one, so a row added in the middle shifts the ids
 * after it.
 */
const ROWS: Row[] = [
  ['Forgotten Blade', 'Забытый Клинок', 'sword', 'S', 'broadsword', 205],
  ['Sword of Revolution', 'Меч Революции', 'sword', 'D', 'broadsword', 130],
  ['Dragon Slayer', 'Убийца Драконов', 'two_hand_sword', 'A', 'two-handed-sword', 10],
  ['Angel Slayer', 'Убийца Ангелов', 'dagger', 'S', 'plain-dagger', 280],
  ['Draconic Bow', 'Драконий Лук', 'bow', 'S', 'high-shot', 350],
  ['Lance', 'Пика', 'spear', 'B', 'barbed-spear', 185],
  ['Arcana Mace', 'Посох Тайн', 'one_hand_magic', 'S', 'wizard-staff', 260],
  ['Dynasty Breastplate', 'Кираса Династии', 'heavy_armor', 'S80', 'breastplate', 42],
  ['Plated Leather', 'Кожаный Доспех', 'light_armor', 'C', 'leather-armor', 28],
  ['Dark Crystal Robe', 'Мантия Кристалла Тьмы', 'magic_armor', 'A', 'robe', 240],
  ['Vesper Helmet', 'Шлем Венеры', 'helmet', 'S84', 'visored-helm', 330],
  ['Buckler', 'Баклер', 'shield', 'NG', 'shield', 90],
  ['Tateossian Necklace', 'Ожерелье Татеосса', 'necklace', 'S', 'necklace', 300],
  ['Ring of Queen Ant', 'Кольцо Королевы Муравьёв', 'ring', 'B', 'ring', 50],
  ['Mithril Ore', 'Мифриловая Руда', 'resource', null, 'ore', 195],
  ['Mithril Alloy', 'Мифриловый Сплав', 'material', null, 'crystal-cluster', 170],
  ['Blessed Spiritshot', 'Благословенный Заряд Духа', 'soulshot', null, 'powder', 215],
  ['Greater CP Potion', 'Большое Зелье CP', 'consumable', null, 'health-potion', 45],
  ['Blessed Scroll of Resurrection', 'Благословенный Свиток Воскрешения', 'consumable', null, 'scroll-unfurled', 150],
  ['Portal Stone', 'Камень Портала', 'other', null, 'crystal-cluster', 290],
  ['Treasure Chest Key', 'Ключ от Сундука', null, null, 'key', 36],
]

/**
 * The key is the lower-case name with underscores, so "Ring of Queen Ant" becomes
 * ring_of_queen_ant. Indexes 4, 9, 14 and 19 count as added by an admin, which gives ids 5, 10, 15
 * and 20, from Draconic Bow to Portal Stone.
 */
export const DEMO_ITEM_ICONS: readonly ItemIcon[] = ROWS.map(([name, alias, category, grade, glyph, hue], index) => ({
  id: index + 1,
  name,
  aliases: [alias],
  iconKey: name.toLowerCase().replaceAll(' ', '_'),
  category,
  grade,
  iconUrl: iconPicture(glyph, hue),
  source: index % 5 === 4 ? ItemIconSource.ADMIN : ItemIconSource.IMPORT,
}))

/** One catalogue serves all clans. */
export const itemIconsOf = slice((_world: World) => structuredClone([...DEMO_ITEM_ICONS]))

export function countByCategory(items: readonly ItemIcon[]): ItemIconCategoryCount[] {
  // A Set keeps first-seen order, so the categories come out in catalogue order, with null as a
  // group of its own.
  return [...new Set(items.map(({ category }) => category))].map((category) => {
    // Each category was taken from an item, so this holds at least one. In the full demo list
    // "sword" counts 2 and shows the picture of Forgotten Blade.
    const members = items.filter((item) => item.category === category)
    return { category, count: members.length, iconUrl: members[0]?.iconUrl ?? null }
  })
}
