/*
 * Shows one party of the radar legend as a toggle button. It keeps no state of its own: a press
 * hands the party's id to the parent, and the new look comes back through isSelected.
 */
import { Typography } from '@/components/Typography/Typography'
import styles from './PartiesRadarChart.module.css'
import type { ComparedParty } from './radarSeries'

interface LegendItemProps {
  party: ComparedParty
  isSelected: boolean
  onToggle: (partyId: number) => void
}

export function LegendItem({ party, isSelected, onToggle }: LegendItemProps) {
  return (
    <button
      type="button"
      aria-pressed={isSelected}
      className={styles.legendItem}
      onClick={() => onToggle(party.partyId)}
    >
      <span className={styles.swatch} style={{ color: party.color }} />
      <Typography type="xs-body" color={isSelected ? 'secondary' : 'tertiary'} truncate>
        {party.partyTitle}
      </Typography>
    </button>
  )
}
