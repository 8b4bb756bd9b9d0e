/*
 * Draws a player's classes as square avatars, the first one large and the rest small beneath it.
 * The order of the array therefore carries meaning: its first item is the main class.
 */
import type { CharacterClass } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { Avatar, type AvatarSize } from '@/components/Avatar/Avatar'
import { getAssetUrl } from '@/utils/assets'
import { cx } from '@/utils/cx'
import { classLabel } from '@/utils/options'
import styles from './ClassPortrait.module.css'

interface ClassPortraitProps {
  classes: CharacterClass[]
  level?: number | null
  size?: 'm' | 'l'
  withOthers?: boolean
  className?: string
}

/** A player has no picture of their own: their main class stands for them. */
export function ClassPortrait({ classes, level, size = 'm', withOthers = true, className }: ClassPortraitProps) {
  const { t } = useTranslation()
  // An empty array leaves main undefined, and a "?" placeholder is drawn instead.
  const [main, ...others] = classes
  // The avatar is one step larger than the portrait's own size name: "l" gives "xl" and "m" gives
  // "l".
  const mainSize = size === 'l' ? 'xl' : 'l'

  // Used for the main class and the others alike; the key matters only for the others, which are
  // drawn as a list.
  function portrait(name: CharacterClass, avatarSize: AvatarSize) {
    const label = classLabel(name, t)
    return (
      <Avatar
        key={name}
        shape="square"
        size={avatarSize}
        src={getAssetUrl('characterClass', name)}
        text={label}
        tooltip={label}
      />
    )
  }

  // The level badge needs a number above zero, so null, undefined and 0 all leave it out.
  return (
    <div className={cx(styles.portrait, styles[size], className)}>
      <div className={styles.main}>
        {main ? portrait(main, mainSize) : <Avatar shape="square" size={mainSize} placeholder="?" />}
        {typeof level === 'number' && level > 0 && (
          <span role="img" aria-label={t('recruiting.card.level_value', { level })} className={styles.level}>
            {level}
          </span>
        )}
      </div>
      {withOthers && others.length > 0 && (
        <div className={styles.others}>{others.map((name) => portrait(name, 'xxs'))}</div>
      )}
    </div>
  )
}
