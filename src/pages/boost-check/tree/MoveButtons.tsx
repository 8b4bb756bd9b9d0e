/*
 * Draws an up and a down button for the selected schema node. Each render works out both moves
 * anew with `buildNeighbourMove`, and a click passes the ready move to `onMove`.
 */
import { useTranslation } from 'react-i18next'
import type { BoostCheckSection } from '@/api/records/boostCheck'
import { Button } from '@/components/Button/Button'
import { IconArrow } from '@/components/icons/IconArrow'
import { buildNeighbourMove, type NodeMove } from './moves'
import type { SelectedSchemaNode } from './nodes'

interface MoveButtonsProps {
  sections: BoostCheckSection[] | undefined
  node: SelectedSchemaNode
  disabled: boolean
  onMove: (move: NodeMove) => void
}

/** Reordering where there is no dragging. */
export function MoveButtons({ sections, node, disabled, onMove }: MoveButtonsProps) {
  const { t } = useTranslation()
  return (['up', 'down'] as const).map((direction) => {
    // The first of several siblings has no move for -1, so its "up" button is disabled while
    // "down" stays usable.
    const move = buildNeighbourMove(sections, node, direction === 'up' ? -1 : 1)
    return (
      <Button
        key={direction}
        variant="secondary"
        size="s"
        startIcon={<IconArrow direction={direction} />}
        disabled={disabled || !move}
        onClick={() => move && onMove(move)}
      >
        {t(`common.actions.move_${direction}`)}
      </Button>
    )
  })
}
