/*
 * Maps the icon key of a media section to a ready React element. The exported record is the full
 * table, one entry for each enum member, and the lookup goes through a `Map` built from it, so any
 * string, null or undefined can be asked for without a cast.
 */
import type { ReactElement } from 'react'
import { MediaSectionIcon } from '@tarnwick/common'
import { IconBook } from './IconBook'
import { IconBookmark } from './IconBookmark'
import { IconBoxOpen } from './IconBoxOpen'
import { IconCamera } from './IconCamera'
import { IconCoins } from './IconCoins'
import { IconCompass } from './IconCompass'
import { IconCrown } from './IconCrown'
import { IconDungeon } from './IconDungeon'
import { IconGamepad } from './IconGamepad'
import { IconImage } from './IconImage'
import { IconInbox } from './IconInbox'
import { IconLayers } from './IconLayers'
import { IconLeaderboard } from './IconLeaderboard'
import { IconShieldBadge } from './IconShieldBadge'
import { IconSmallFire } from './IconSmallFire'
import { IconSparklesOutline } from './IconSparklesOutline'
import { IconStar } from './IconStar'
import { IconSwords } from './IconSwords'
import { IconTag } from './IconTag'
import { IconTrophy } from './IconTrophy'

/**
 * The `Record` type makes a missing enum member a type error, so a new section icon must be added
 * here too. The elements are created once, when the module loads, and shared by all who show them.
 */
export const MEDIA_SECTION_ICONS: Readonly<Record<MediaSectionIcon, ReactElement>> = {
  [MediaSectionIcon.IMAGE]: <IconImage />,
  [MediaSectionIcon.CAMERA]: <IconCamera />,
  [MediaSectionIcon.BOOK]: <IconBook />,
  [MediaSectionIcon.TROPHY]: <IconTrophy />,
  [MediaSectionIcon.SHIELD]: <IconShieldBadge />,
  [MediaSectionIcon.SWORDS]: <IconSwords />,
  [MediaSectionIcon.CROWN]: <IconCrown />,
  [MediaSectionIcon.STAR]: <IconStar />,
  [MediaSectionIcon.TAG]: <IconTag />,
  [MediaSectionIcon.BOOKMARK]: <IconBookmark />,
  [MediaSectionIcon.DUNGEON]: <IconDungeon />,
  [MediaSectionIcon.BOX_OPEN]: <IconBoxOpen />,
  [MediaSectionIcon.GAMEPAD]: <IconGamepad />,
  [MediaSectionIcon.LEADERBOARD]: <IconLeaderboard />,
  [MediaSectionIcon.COINS]: <IconCoins />,
  [MediaSectionIcon.COMPASS]: <IconCompass />,
  [MediaSectionIcon.SMALL_FIRE]: <IconSmallFire />,
  [MediaSectionIcon.SPARKLES]: <IconSparklesOutline />,
  [MediaSectionIcon.LAYERS]: <IconLayers />,
  [MediaSectionIcon.INBOX]: <IconInbox />,
}

/**
 * A `Map` holds just the record's own entries, so a key such as 'constructor' finds nothing, where
 * indexing the record would reach an inherited property.
 */
const ICONS = new Map<unknown, ReactElement>(Object.entries(MEDIA_SECTION_ICONS))

/** The icon of a media-library section; a plain picture for a value this version does not know. */
export function mediaSectionIcon(icon?: string | null): ReactElement {
  return ICONS.get(icon) ?? <IconImage />
}
