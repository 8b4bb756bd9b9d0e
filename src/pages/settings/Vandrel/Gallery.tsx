/*
 * Shows pictures as a row of captioned thumbnails and opens the chosen one larger in a modal. A
 * single index drives everything: a thumbnail sets it, the arrows move it, closing clears it, and
 * the modal is open exactly while it points at a picture. Arrows appear only when the caller asks
 * for them.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconChevron } from '@/components/icons/IconChevron'
import { Modal } from '@/components/Modal/Modal'
import { Typography } from '@/components/Typography/Typography'
import type { MessageKey } from '@/locales/i18n'
import styles from './Gallery.module.css'

interface GalleryProps {
  /**
   * The src also serves as the React key, so a picture must not occur twice in one gallery.
   * Captions are message keys, translated here, and double as alternative text.
   */
  pictures: readonly { src: string; caption: MessageKey }[]
  /** The viewer steps through the pictures in a ring. */
  browsable?: boolean
}

export function Gallery({ pictures, browsable = false }: GalleryProps) {
  const { t } = useTranslation()
  // Undefined means closed. Index 0 is the first picture, so openness must be tested against
  // undefined and not by truthiness.
  const [position, setPosition] = useState<number>()
  const shown = position === undefined ? undefined : pictures[position]
  // Adds the length before taking the remainder, because in JavaScript a negative number keeps its
  // sign under %. With three pictures, going back from 0 gives (0 - 1 + 3) % 3 = 2, and going
  // forward from 2 gives (2 + 1 + 3) % 3 = 0. This holds for steps no further back than the number
  // of pictures.
  const step = (by: number) => setPosition(((position ?? 0) + by + pictures.length) % pictures.length)

  return (
    <>
      <div className={styles.thumbnails}>
        {pictures.map(({ src, caption }, index) => (
          <button
            key={src}
            type="button"
            aria-label={t(caption)}
            className={styles.thumbnail}
            onClick={() => setPosition(index)}
          >
            <img src={src} alt={t(caption)} loading="lazy" className={styles.picture} />
            <Typography type="s-body" color="secondary">
              {t(caption)}
            </Typography>
          </button>
        ))}
      </div>
      <Modal
        size="l"
        showCloseButton={false}
        open={shown !== undefined}
        aria-label={shown && t(shown.caption)}
        onClose={() => setPosition(undefined)}
      >
        <div className={styles.viewer}>
          {browsable && (
            <IconButton
              variant="outline"
              size="s"
              icon={<IconChevron direction="left" />}
              aria-label={t('common.actions.previous')}
              onClick={() => step(-1)}
            />
          )}
          {shown && <img src={shown.src} alt={t(shown.caption)} className={styles.picture} />}
          {browsable && (
            <IconButton
              variant="outline"
              size="s"
              icon={<IconChevron direction="right" />}
              aria-label={t('common.actions.next')}
              onClick={() => step(1)}
            />
          )}
        </div>
      </Modal>
    </>
  )
}
