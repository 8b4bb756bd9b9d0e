/*
 * Describes the icon set for the showcase as a single entry with a single demo, which draws every
 * icon imported here side by side in one Row. Each icon is a component from its own module, and
 * the list is written out by hand, not collected from the folder. The demo holds no state and
 * passes the icons no props, so it shows them just as they look by default.
 */
import { IconArrow } from '@/components/icons/IconArrow'
import { IconBank } from '@/components/icons/IconBank'
import { IconBell } from '@/components/icons/IconBell'
import { IconBook } from '@/components/icons/IconBook'
import { IconCalendar } from '@/components/icons/IconCalendar'
import { IconChartUp } from '@/components/icons/IconChartUp'
import { IconCheck } from '@/components/icons/IconCheck'
import { IconChevron } from '@/components/icons/IconChevron'
import { IconClipboard } from '@/components/icons/IconClipboard'
import { IconClock } from '@/components/icons/IconClock'
import { IconClose } from '@/components/icons/IconClose'
import { IconCoins } from '@/components/icons/IconCoins'
import { IconComment } from '@/components/icons/IconComment'
import { IconCopy } from '@/components/icons/IconCopy'
import { IconDanger } from '@/components/icons/IconDanger'
import { IconDoor } from '@/components/icons/IconDoor'
import { IconDownload } from '@/components/icons/IconDownload'
import { IconEdit } from '@/components/icons/IconEdit'
import { IconEnvelope } from '@/components/icons/IconEnvelope'
import { IconExternalLink } from '@/components/icons/IconExternalLink'
import { IconEye } from '@/components/icons/IconEye'
import { IconEyeOff } from '@/components/icons/IconEyeOff'
import { IconFilter } from '@/components/icons/IconFilter'
import { IconGrimReaper } from '@/components/icons/IconGrimReaper'
import { IconGripVertical } from '@/components/icons/IconGripVertical'
import { IconHeadphones } from '@/components/icons/IconHeadphones'
import { IconHeart } from '@/components/icons/IconHeart'
import { IconHome } from '@/components/icons/IconHome'
import { IconHouse } from '@/components/icons/IconHouse'
import { IconInfo } from '@/components/icons/IconInfo'
import { IconLink } from '@/components/icons/IconLink'
import { IconLock } from '@/components/icons/IconLock'
import { IconMenu } from '@/components/icons/IconMenu'
import { IconMinus } from '@/components/icons/IconMinus'
import { IconMoon } from '@/components/icons/IconMoon'
import { IconMore } from '@/components/icons/IconMore'
import { IconPartyPopper } from '@/components/icons/IconPartyPopper'
import { IconPeople } from '@/components/icons/IconPeople'
import { IconPercent } from '@/components/icons/IconPercent'
import { IconPlus } from '@/components/icons/IconPlus'
import { IconQuote } from '@/components/icons/IconQuote'
import { IconRefresh } from '@/components/icons/IconRefresh'
import { IconRobot } from '@/components/icons/IconRobot'
import { IconSearch } from '@/components/icons/IconSearch'
import { IconSend } from '@/components/icons/IconSend'
import { IconSettings } from '@/components/icons/IconSettings'
import { IconSkullAndCrossbones } from '@/components/icons/IconSkullAndCrossbones'
import { IconSmallFire } from '@/components/icons/IconSmallFire'
import { IconSort } from '@/components/icons/IconSort'
import { IconSpartanHelmet } from '@/components/icons/IconSpartanHelmet'
import { IconStar } from '@/components/icons/IconStar'
import { IconStarOutline } from '@/components/icons/IconStarOutline'
import { IconSuccess } from '@/components/icons/IconSuccess'
import { IconSwords } from '@/components/icons/IconSwords'
import { IconTelegram } from '@/components/icons/IconTelegram'
import { IconTrash } from '@/components/icons/IconTrash'
import { IconUnlock } from '@/components/icons/IconUnlock'
import { IconUpload } from '@/components/icons/IconUpload'
import { IconUser } from '@/components/icons/IconUser'
import { IconUsers } from '@/components/icons/IconUsers'
import { IconWarning } from '@/components/icons/IconWarning'
import { Row } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'

/**
 * The entry has the same shape as those for the form components, but documents one prop that the
 * icons have in common instead of the props of one component. The size default is the string '24'
 * because the table holds text; changing it here alters what the table says, not how large an icon
 * is drawn. The category 'icons' is what sets this entry apart from those marked 'forms'.
 */
export const iconsEntry: ShowcaseEntry = {
  id: 'icons',
  name: 'Icons',
  category: 'icons',
  description: 'Custom SVG icons library.',
  props: [{ name: 'size', type: 'number', default: '24', description: 'Width and height in pixels' }],
  demos: [
    {
      title: 'All Icons',
      // A new icon needs two edits, an import above and an element here. An element without its
      // import fails to compile, whereas an import without its element merely leaves the icon off
      // the page. The written order is the order of display, mostly alphabetical but not enforced:
      // IconDanger, for one, stands after IconEnvelope. No names are printed beside the icons, so
      // similar ones such as IconHome and IconHouse, or IconUser, IconUsers and IconPeople, have
      // to be told apart by shape and position. The elements are written out rather than mapped
      // from an array, so they need no keys.
      render: () => (
        <Row>
          <IconArrow />
          <IconBank />
          <IconBell />
          <IconBook />
          <IconCalendar />
          <IconChartUp />
          <IconCheck />
          <IconChevron />
          <IconClipboard />
          <IconClock />
          <IconClose />
          <IconCoins />
          <IconComment />
          <IconCopy />
          <IconDoor />
          <IconDownload />
          <IconEdit />
          <IconEnvelope />
          <IconDanger />
          <IconExternalLink />
          <IconEye />
          <IconEyeOff />
          <IconFilter />
          <IconGrimReaper />
          <IconGripVertical />
          <IconHeadphones />
          <IconHeart />
          <IconHome />
          <IconHouse />
          <IconInfo />
          <IconLink />
          <IconLock />
          <IconMenu />
          <IconMinus />
          <IconMoon />
          <IconMore />
          <IconPartyPopper />
          <IconPeople />
          <IconPercent />
          <IconPlus />
          <IconQuote />
          <IconRefresh />
          <IconRobot />
          <IconSearch />
          <IconSend />
          <IconSettings />
          <IconSkullAndCrossbones />
          <IconSmallFire />
          <IconSort />
          <IconSpartanHelmet />
          <IconStar />
          <IconStarOutline />
          <IconSuccess />
          <IconSwords />
          <IconTelegram />
          <IconTrash />
          <IconUnlock />
          <IconUpload />
          <IconUser />
          <IconUsers />
          <IconWarning />
        </Row>
      ),
    },
  ],
}
