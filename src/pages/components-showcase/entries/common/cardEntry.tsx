/*
 * Describes the Card component for the showcase through two uses: a row of small statistics and a
 * single event notice. The statistics share the Figure helper, while the event is laid out inline
 * because it appears once. Inner spacing and layout come from the shared cards.module.css classes,
 * as neither demo passes the card's padding prop.
 */
import { Card } from '@/components/Card/Card'
import { IconSwords } from '@/components/icons/IconSwords'
import { Typography, type TypographyColor } from '@/components/Typography/Typography'
import { Row } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'
import styles from './cards.module.css'

/**
 * Draws one statistic as a muted label over a large value. The value is a string, so the caller
 * formats the number, and leaving out color hands undefined to Typography, which then falls back
 * to its own choice.
 */
function Figure({ label, value, color }: { label: string; value: string; color?: TypographyColor }) {
  return (
    <Card>
      <div className={styles.stat}>
        <Typography type="s-body" color="secondary">
          {label}
        </Typography>
        <Typography type="2xl-strong" color={color}>
          {value}
        </Typography>
      </div>
    </Card>
  )
}

export const cardEntry: ShowcaseEntry = {
  id: 'card',
  name: 'Card',
  category: 'common',
  description: 'Surface container for grouping content.',
  props: [
    { name: 'title', type: 'ReactNode', description: 'Adds a header' },
    { name: 'padding', type: "'none' | 's' | 'm'", default: "'none'", description: 'The inner space' },
  ],
  demos: [
    {
      title: 'Stat Cards',
      // Members passes no color, so the row shows a plain figure beside two coloured ones.
      render: () => (
        <Row>
          <Figure label="Members" value="124" />
          <Figure label="Online" value="47" color="success" />
          <Figure label="Events" value="8" color="accent" />
        </Row>
      ),
    },
    {
      title: 'Event Card',
      render: () => (
        <Card>
          <div className={styles.event}>
            <Row gap={8}>
              <IconSwords size={20} />
              <Typography type="l-strong">Siege War</Typography>
            </Row>
            <Typography type="s-body" color="secondary">
              Clan siege at Aden Castle. All members required.
            </Typography>
            <Typography type="xs-body" color="accent">
              Today at 20:00
            </Typography>
          </div>
        </Card>
      ),
    },
  ],
}
