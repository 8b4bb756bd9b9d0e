/*
 * Builds the tile grids of the settings summaries: a grid that chooses between skeletons, tiles
 * and an empty text, and two kinds of tile to fill it. Both tiles render list items, so they
 * belong inside the list that TileGrid draws. Their pictures are hidden from assistive technology,
 * as the title or nickname stands beside them as text.
 */
import { Fragment, type ReactNode } from 'react'
import { Avatar } from '@/components/Avatar/Avatar'
import { type AvatarUser, UserAvatar } from '@/components/Avatar/UserAvatar'
import { IconClock } from '@/components/icons/IconClock'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { Typography } from '@/components/Typography/Typography'
import { repeatRender } from '@/utils/repeatRender'
import { firstLetters } from '@/utils/text'
import styles from './summaries.module.css'

export function EmptyText({ children }: { children: ReactNode }) {
  return (
    <Typography type="s-body" color="tertiary" className={styles.empty}>
      {children}
    </Typography>
  )
}

interface TileGridProps {
  emptyText: string
  /** How many placeholders stand in for the tiles; none once loaded. */
  placeholders?: number
  children: ReactNode[] | undefined
}

export function TileGrid({ emptyText, placeholders, children }: TileGridProps) {
  // Placeholders win over children: a count of 3 draws three skeletons even when tiles are passed
  // as well. Both 0 and undefined go on to the tiles.
  if (placeholders) {
    return (
      <div className={styles.grid} aria-busy>
        {repeatRender(placeholders, () => (
          <div className={styles.tile}>
            <Skeleton width={36} height={36} />
            <div className={styles.text}>
              <Skeleton variant="text" width={60} height={12} />
              <Skeleton variant="text" width={40} height={10} />
            </div>
          </div>
        ))}
      </div>
    )
  }
  // Undefined children and an empty array both end in the empty text, so a caller need not tell
  // them apart.
  return children?.length ? <ul className={styles.grid}>{children}</ul> : <EmptyText>{emptyText}</EmptyText>
}

interface PictureTileProps {
  title: string
  imageUrl?: string | null
  time?: string
  /**
   * Split for display after each plus sign, which stays with the key before it: "Ctrl+Shift+K"
   * becomes "Ctrl+", "Shift+" and "K". The break opportunity after each part lets a long shortcut
   * wrap between keys and not inside one.
   */
  accelerator?: string
}

export function PictureTile({ title, imageUrl, time, accelerator }: PictureTileProps) {
  return (
    <li className={styles.tile}>
      <Avatar aria-hidden size="s" shape="square" src={imageUrl} text={firstLetters(title)} />
      <div className={styles.text}>
        <Typography type="s-midi" truncate>
          {title}
        </Typography>
        {time && (
          <Typography type="xs-body" color="tertiary" className={styles.time}>
            <IconClock size={10} aria-hidden />
            {time}
          </Typography>
        )}
        {accelerator && (
          <kbd className={styles.keyCap}>
            {accelerator.split(/(?<=\+)/).map((part, index) => (
              <Fragment key={index}>
                {part}
                <wbr />
              </Fragment>
            ))}
          </kbd>
        )}
      </div>
    </li>
  )
}

export function MemberTile({ member, detail }: { member: AvatarUser; detail: string }) {
  return (
    <li className={styles.tile}>
      <UserAvatar aria-hidden size="s" user={member} />
      <div className={styles.text}>
        <Typography type="xs-strong" truncate>
          {member.nickname}
        </Typography>
        <Typography type="xs-body" color="tertiary" truncate>
          {detail}
        </Typography>
      </div>
    </li>
  )
}
