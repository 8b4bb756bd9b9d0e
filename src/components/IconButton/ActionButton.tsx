import { Tooltip } from '@/components/Tooltip/Tooltip'
import { IconButton, type IconButtonProps } from './IconButton'

export interface ActionButtonProps extends Omit<IconButtonProps, 'aria-label'> {
  label: string
}

/** An icon button, small and quiet by default, whose name is also its tooltip. */
export function ActionButton({ label, variant = 'ghost', size = 's', ...button }: ActionButtonProps) {
  return (
    <Tooltip content={label}>
      <IconButton {...button} variant={variant} size={size} aria-label={label} />
    </Tooltip>
  )
}
