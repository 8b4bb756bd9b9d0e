/*
 * Draws one skill as a list item: a card with the picture, title and subtitle in its header, an
 * optional menu after them, and a footer that the caller fills. Nothing here holds state.
 * `SkillMenu` is made to go into the `menu` slot and passes its clicks to callbacks, so confirming
 * and saving stay with the caller.
 */
import type { ReactNode } from 'react'
import { Card } from '@/components/Card/Card'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconEdit } from '@/components/icons/IconEdit'
import { IconMore } from '@/components/icons/IconMore'
import { IconTrash } from '@/components/icons/IconTrash'
import { Menu } from '@/components/Menu/Menu'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import styles from './catalogue.module.css'
import { SkillAvatar } from './SkillAvatar'

interface SkillCardFrameProps {
  skill: { title: string; imageUrl?: string | null }
  subtitle: string
  menu?: ReactNode
  dimmed?: boolean
  /** The footer. */
  children: ReactNode
}

/**
 * The root is an `li`, so the parent has to be a list element. `dimmed` adds a class and sets no
 * `disabled` on what is inside the card.
 */
export function SkillCardFrame({ skill, subtitle, menu, dimmed, children }: SkillCardFrameProps) {
  return (
    <li className={styles.cell}>
      <Card className={cx(styles.card, dimmed && styles.dimmed)}>
        <div className={styles.cardHeader}>
          <SkillAvatar title={skill.title} imageUrl={skill.imageUrl} className={styles.picture} />
          <div className={styles.cardTitles}>
            <Typography type="m-strong" color="inherit" truncate>
              {skill.title}
            </Typography>
            <Typography type="s-body" color="secondary">
              {subtitle}
            </Typography>
          </div>
          {menu}
        </div>
        <div className={styles.cardFooter}>{children}</div>
      </Card>
    </li>
  )
}

interface SkillMenuProps {
  label: string
  editLabel: string
  deleteLabel: string
  onEdit: () => void
  onDelete: () => void
}

export function SkillMenu({ label, editLabel, deleteLabel, onEdit, onDelete }: SkillMenuProps) {
  const items = [
    { key: 'edit', label: editLabel, startIcon: <IconEdit />, onClick: onEdit },
    { key: 'delete', label: deleteLabel, startIcon: <IconTrash />, onClick: onDelete },
  ]
  // The trigger shows an icon alone, so `label` is the only name a screen reader gets for it.
  return (
    <Menu items={items} position="bottom-end">
      <IconButton icon={<IconMore />} variant="ghost" size="s" aria-label={label} />
    </Menu>
  )
}
