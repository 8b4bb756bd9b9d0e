import type { SyntheticEvent } from 'react'
import { cx } from '@/utils/cx'
import blank from './blank.svg?inline'
import styles from './Picture.module.css'

/** A transparent picture that loads even offline, so the browser draws no mark of its own; ours is its background. */
export const MISSING_PICTURE = { src: blank, className: cx(styles.missing) }

/** The `onErrorCapture` of an element whose pictures are not drawn by React, such as an editor's. */
export function markMissingPicture({ target }: SyntheticEvent): void {
  if (!(target instanceof HTMLImageElement) || target.classList.contains(MISSING_PICTURE.className)) return
  target.classList.add(MISSING_PICTURE.className)
  target.src = MISSING_PICTURE.src
}
