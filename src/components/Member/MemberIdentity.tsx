/*
 * Shows a member as a portrait beside a name, with an optional second line. Without a given
 * subtitle that line falls back to the class label and then to `fallback`, so it disappears only
 * when the subtitle is null.
 */
import type { CharacterClass } from '@tarnwick/common'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Avatar } from '@/components/Avatar/Avatar'
import { Typography } from '@/components/Typography/Typography'
import { getAssetUrl } from '@/utils/assets'
import { cx } from '@/utils/cx'
import { classLabel } from '@/utils/options'
import styles from './MemberIdentity.module.css'

interface MemberIdentityProps {
  nickname: ReactNode
  characterClass?: CharacterClass | null
  /** Replaces the class portrait. */
  avatar?: ReactNode
  /** The class's name unless given; `null` hides the line. */
  subtitle?: ReactNode
  /** The second line of a member without a class. */
  fallback?: string
  /**
   * Drawn right after the name, whether the name is text or a node.
   */
  nameAddon?: ReactNode
  /**
   * Picks text styles only: 's' gives `s-midi` over `xs-body`, and 'm' gives `m-midi` over
   * `s-body`. The default avatar keeps its size.
   */
  size?: 's' | 'm'
  className?: string
}

export function MemberIdentity({
  nickname,
  characterClass,
  avatar,
  subtitle,
  fallback = '-',
  nameAddon,
  size = 'm',
  className,
}: MemberIdentityProps) {
  const { t } = useTranslation()
  // Only a string can be the avatar's text and be truncated here. Any other node is drawn as it
  // is, and the avatar gets an empty text.
  const isText = typeof nickname === 'string'

  return (
    <div className={cx(styles.identity, className)}>
      {avatar ?? (
        <Avatar
          size="sm"
          src={getAssetUrl('characterClass', characterClass)}
          text={isText ? nickname : ''}
          aria-hidden
        />
      )}
      <div className={styles.text}>
        <div className={styles.name}>
          {isText ? (
            <Typography type={`${size}-midi`} truncate>
              {nickname}
            </Typography>
          ) : (
            nickname
          )}
          {nameAddon}
        </div>
        {subtitle !== null && (
          <Typography
            tag="div"
            type={size === 's' ? 'xs-body' : 's-body'}
            color={size === 's' ? 'secondary' : 'tertiary'}
            truncate
          >
            {subtitle ?? (characterClass ? classLabel(characterClass, t) : fallback)}
          </Typography>
        )}
      </div>
    </div>
  )
}
