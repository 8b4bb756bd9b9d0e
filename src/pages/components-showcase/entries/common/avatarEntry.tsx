/*
 * Describes the Avatar for the showcase, with a props table and demos of its size, shape, status,
 * border and tooltip. The avatars here are given text and no picture, so the demos load no images.
 */
import { Avatar } from '@/components/Avatar/Avatar'
import { Row } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'

export const avatarEntry: ShowcaseEntry = {
  id: 'avatar',
  name: 'Avatar',
  category: 'common',
  description: 'User profile image or initials display.',
  props: [
    { name: 'src', type: 'string', description: 'The picture' },
    { name: 'text', type: 'string', description: 'Gives the initials' },
    { name: 'size', type: 'AvatarSize', default: "'m'", description: 'From xxs to xl' },
    { name: 'status', type: 'AvatarStatus', description: 'A presence dot' },
  ],
  demos: [
    {
      title: 'Sizes',
      // The const assertion keeps the sizes as literal types; as plain strings they would not fit
      // the size prop. Each avatar's text is its own size, such as "XS".
      render: () => (
        <Row>
          {(['xs', 's', 'sm', 'm', 'l', 'xl'] as const).map((size) => (
            <Avatar key={size} size={size} text={size.toUpperCase()} />
          ))}
        </Row>
      ),
    },
    {
      title: 'Shapes',
      render: () => (
        <Row>
          <Avatar size="l" text="Circle" shape="circle" />
          <Avatar size="l" text="Square" shape="square" />
        </Row>
      ),
    },
    {
      title: 'With Status',
      // The text names the status that is set, so each presence dot can be read off its avatar.
      render: () => (
        <Row>
          <Avatar size="l" text="Online" status="online" />
          <Avatar size="l" text="Away" status="away" />
          <Avatar size="l" text="Busy" status="busy" />
          <Avatar size="l" text="Offline" status="offline" />
        </Row>
      ),
    },
    {
      title: 'Bordered',
      // The unbordered avatar is there for comparison.
      render: () => (
        <Row>
          <Avatar size="l" text="Normal" />
          <Avatar size="l" text="Bordered" bordered />
        </Row>
      ),
    },
    { title: 'With Tooltip', render: () => <Avatar size="l" text="JD" tooltip="Jorun Dale" /> },
  ],
}
