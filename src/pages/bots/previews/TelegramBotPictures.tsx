/*
 * Shows the sample pictures for one kind of message, one at a time, with a row of dots to switch
 * between them when there are several. The pictures are fetched for the kind and the language
 * together, and their spoken names are in the chat's language too.
 */
import { useQuery } from '@tanstack/react-query'
import type { BotLanguage, TelegramMessageKind } from '@tarnwick/common'
import { useState } from 'react'
import { Picture } from '@/components/Picture/Picture'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { useTranslator } from '@/locales/useTranslator'
import { lowerCase } from '@/utils/text'
import styles from './post.module.css'
import { samplePicturesQuery } from './queries'

export function TelegramBotPictures({ kind, language }: { kind: TelegramMessageKind; language: BotLanguage }) {
  const t = useTranslator(lowerCase(language))
  const { data, isLoading } = useQuery(samplePicturesQuery(kind, language))
  // Keeps the index that was clicked, which may lie past the end once another list of pictures
  // arrives.
  const [chosen, setChosen] = useState(0)
  if (isLoading) return <Skeleton width="100%" height={160} />

  const images = data?.images ?? []
  // A failed request also ends here, so the post simply goes without pictures.
  if (images.length === 0) return null

  // With 4 chosen and three images left, the last one, index 2, is shown and its dot is marked as
  // pressed.
  const shown = Math.min(chosen, images.length - 1)
  // Counts from one, so index 0 of three images is named as picture 1 of 3.
  const nameOf = (index: number) =>
    t('settings.telegram_bot_unified.preview_picture', { current: index + 1, total: images.length })

  return (
    <div>
      <Picture src={images[shown]} alt={nameOf(shown)} className={styles.picture} />
      {images.length > 1 && (
        <div className={styles.dots}>
          {images.map((_, index) => (
            <button
              key={index}
              type="button"
              className={styles.dot}
              aria-label={nameOf(index)}
              aria-pressed={index === shown}
              onClick={() => setChosen(index)}
            />
          ))}
        </div>
      )}
    </div>
  )
}
