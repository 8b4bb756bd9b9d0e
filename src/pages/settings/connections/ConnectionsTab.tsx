/*
 * Lists the user's connections as accordion items, each with a status in its header and its own
 * controls inside. The statuses are worked out once and used twice: for the headers, and by
 * `useExpandedConnections` to decide which items start open.
 */
import { useTranslation } from 'react-i18next'
import { Accordion, type AccordionItem } from '@/components/Accordion/Accordion'
import { IconLayers } from '@/components/icons/IconLayers'
import { IconTelegram } from '@/components/icons/IconTelegram'
import type { CurrentUser } from '@/store/currentUser'
import { OverlayAccountCard } from '../vandrel-account/OverlayAccountCard'
import { connectionHeader } from './connectionHeader'
import { TelegramSection } from './TelegramSection'
import { useConnectionStatus } from './useConnectionStatus'
import { useExpandedConnections } from './useExpandedConnections'

export function ConnectionsTab({ user }: { user: CurrentUser | undefined }) {
  const { t } = useTranslation()
  const statuses = useConnectionStatus(user)
  const expansion = useExpandedConnections(statuses)

  // The ids must match the keys of `statuses`, because `useExpandedConnections` returns those keys
  // as the items to open.
  const items: AccordionItem[] = [
    {
      id: 'telegram',
      header: connectionHeader(
        'telegram',
        <IconTelegram />,
        t('profile_settings.telegram.title'),
        t('profile_settings.telegram.subtitle'),
        statuses.telegram,
      ),
      content: <TelegramSection user={user} />,
    },
  ]
  // Without an overlay status there is neither a header to fill nor an item to open, so the whole
  // entry is left out.
  if (statuses.overlay) {
    items.push({
      id: 'overlay',
      header: connectionHeader(
        'overlay',
        <IconLayers />,
        t('tools.overlay.name'),
        t('tools.overlay.account.subtitle'),
        statuses.overlay,
      ),
      content: <OverlayAccountCard />,
    })
  }

  return <Accordion allowMultiple variant="separated" items={items} {...expansion} />
}
