/*
 * Renders an eye button that passes its link to onView, or nothing when the link is null,
 * undefined or empty, so callers needn't check first.
 */
import { useTranslation } from 'react-i18next'
import { ActionButton } from '@/components/IconButton/ActionButton'
import { IconEye } from '@/components/icons/IconEye'

export function ScreenshotButton({ url, onView }: { url: string | null | undefined; onView: (url: string) => void }) {
  const { t } = useTranslation()
  return url ? (
    <ActionButton label={t('clan_budget.view_screenshot')} icon={<IconEye />} onClick={() => onView(url)} />
  ) : null
}
