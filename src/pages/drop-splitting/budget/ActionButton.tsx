/*
 * Small icon buttons for the budget views, with the label used both as tooltip and as accessible
 * name. `ScreenshotButton` builds on `ActionButton` and renders nothing without a URL.
 */
import { useTranslation } from 'react-i18next'
import { IconButton, type IconButtonProps } from '@/components/IconButton/IconButton'
import { IconEye } from '@/components/icons/IconEye'
import { Tooltip } from '@/components/Tooltip/Tooltip'

/**
 * The remaining props are spread last, so a caller can replace the variant or size.
 */
export function ActionButton({ label, ...props }: Omit<IconButtonProps, 'aria-label'> & { label: string }) {
  return (
    <Tooltip content={label}>
      <IconButton variant="ghost" size="s" aria-label={label} {...props} />
    </Tooltip>
  )
}

export function ScreenshotButton({ url, onView }: { url: string | null | undefined; onView: (url: string) => void }) {
  const { t } = useTranslation()
  return url ? (
    <ActionButton label={t('clan_budget.view_screenshot')} icon={<IconEye />} onClick={() => onView(url)} />
  ) : null
}
