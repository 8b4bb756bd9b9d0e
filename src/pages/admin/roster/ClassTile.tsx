/*
 * Draws a class image in a square of the given size, or an empty square of that size when there is
 * no image address.
 */
import type { CharacterClass } from '@tarnwick/common'
import { getAssetUrl } from '@/utils/assets'
import styles from './person.module.css'

export function ClassTile({ characterClass, size }: { characterClass: CharacterClass | null; size: number }) {
  const src = getAssetUrl('characterClass', characterClass)
  const look = { className: styles.classTile, style: { width: size, height: size } }
  return src ? <img src={src} alt="" {...look} /> : <span {...look} />
}
