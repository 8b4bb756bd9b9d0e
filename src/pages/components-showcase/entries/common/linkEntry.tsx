/*
 * Describes the Link component for the showcase, with plain, disabled and icon examples. The
 * targets are all '#', which keeps a demo click from leading to another page.
 */
import { IconArrow } from '@/components/icons/IconArrow'
import { IconDownload } from '@/components/icons/IconDownload'
import { IconExternalLink } from '@/components/icons/IconExternalLink'
import { Link } from '@/components/Link/Link'
import { Row } from '../../demo/layout'
import { noop } from '../../demo/noop'
import type { ShowcaseEntry } from '../../types'

export const linkEntry: ShowcaseEntry = {
  id: 'link',
  name: 'Link',
  category: 'common',
  description: 'Styled hyperlink with icon support.',
  props: [
    { name: 'href', type: 'string', description: 'A path goes through the router' },
    { name: 'external', type: 'boolean', default: 'false', description: 'Opens a new tab' },
    { name: 'disabled', type: 'boolean', default: 'false', description: 'Ignores the user' },
  ],
  demos: [
    {
      title: 'Default',
      // The second link has an onClick and no href, showing that a link can act through its
      // handler alone.
      render: () => (
        <Row gap={16}>
          <Link href="#">Default Link</Link>
          <Link onClick={noop}>Click Handler</Link>
          <Link href="#" disabled>
            Disabled Link
          </Link>
        </Row>
      ),
    },
    {
      title: 'With Icons',
      // Back turns the shared arrow to the left and puts it before the text. On the external link
      // the icon is just decoration: the separate external prop is what opens a new tab.
      render: () => (
        <Row gap={16}>
          <Link href="#" startIcon={<IconArrow direction="left" />}>
            Back
          </Link>
          <Link href="#" endIcon={<IconExternalLink />} external>
            External Link
          </Link>
          <Link href="#" startIcon={<IconDownload />}>
            Download
          </Link>
        </Row>
      ),
    },
  ],
}
