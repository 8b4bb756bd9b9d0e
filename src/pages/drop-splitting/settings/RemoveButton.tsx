/*
 * An icon-only danger button for removing something; its label reaches assistive technology
 * through aria-label, not as visible text.
 */
import { IconButton } from '@/components/IconButton/IconButton'
import { IconTrash } from '@/components/icons/IconTrash'

export function RemoveButton({ label, onClick }: { label: string; onClick: () => void }) {
  return (
    <IconButton variant="ghost" color="danger" size="s" icon={<IconTrash />} aria-label={label} onClick={onClick} />
  )
}
