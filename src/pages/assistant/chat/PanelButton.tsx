import { IconButton, type IconButtonProps } from '@/components/IconButton/IconButton'

/** A quiet icon button whose name is also its tooltip. */
export function PanelButton({ label, ...props }: Omit<IconButtonProps, 'aria-label'> & { label: string }) {
  return <IconButton variant="ghost" size="s" aria-label={label} title={label} {...props} />
}
