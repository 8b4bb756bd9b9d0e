/*
 * Shows a feedback's attachments as tiles, videos before pictures, and opens the clicked one in a
 * modal dialog. The tile list keeps the opened file in its state, and the lightbox is mounted only
 * while there is one. Each way of closing ends in the dialog's own close event, which clears that
 * state and unmounts the lightbox.
 */
import { AttachmentKind } from '@tarnwick/common'
import { type MouseEvent, useEffect, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { FeedbackAttachment } from '@/api/records/feedback'
import { IconPlay } from '@/components/icons/IconPlay'
import { Picture } from '@/components/Picture/Picture'
import { Typography } from '@/components/Typography/Typography'
import { pictureAddress } from '@/utils/pictureAddress'
import styles from './AttachmentsView.module.css'

const isVideoAttachment = (file: FeedbackAttachment) => file.kind === AttachmentKind.VIDEO

export function AttachmentsView({ attachments }: { attachments: readonly FeedbackAttachment[] }) {
  const { t } = useTranslation()
  const [opened, setOpened] = useState<FeedbackAttachment>()
  // This return has to stay below the hooks, which must run in the same order on every render.
  if (attachments.length === 0) return null

  // For a picture `a` and a video `b` the result is 1 - 0 = 1, which puts the video first. Two of
  // a kind give 0 and keep their order, as the sort is stable. `toSorted` makes a copy, so the
  // readonly prop is not touched.
  const videosFirst = attachments.toSorted((a, b) => Number(isVideoAttachment(b)) - Number(isVideoAttachment(a)))
  return (
    <div className={styles.tiles}>
      {videosFirst.map((file, index) => (
        <button
          key={index}
          type="button"
          aria-label={t(isVideoAttachment(file) ? 'feedback.attachments.play' : 'feedback.attachments.open', {
            name: file.name,
          })}
          className={styles.tile}
          onClick={() => setOpened(file)}
        >
          {isVideoAttachment(file) ? (
            <>
              {/* The fragment makes the browser draw a frame instead of a black box. */}
              <video src={`${pictureAddress(file.url)}#t=0.1`} preload="metadata" muted tabIndex={-1} />
              <span className={styles.playMark}>
                <IconPlay size={16} aria-hidden />
              </span>
            </>
          ) : (
            <Picture src={file.url} alt={file.name} loading="lazy" />
          )}
        </button>
      ))}
      {opened && <AttachmentLightbox file={opened} onClose={() => setOpened(undefined)} />}
    </div>
  )
}

function AttachmentLightbox({ file, onClose }: { file: FeedbackAttachment; onClose: () => void }) {
  const { t } = useTranslation()
  const dialogRef = useRef<HTMLDialogElement>(null)
  // A dialog becomes modal, with a backdrop and closing on Escape, only through `showModal`; the
  // `open` attribute would not do that. It needs the element, hence the effect after mounting.
  useEffect(() => dialogRef.current?.showModal(), [])

  // A click on the picture, the hint or the backdrop closes the dialog. Clicks on the video are
  // left to its controls, or pausing it would close the lightbox.
  function handleClick(event: MouseEvent<HTMLDialogElement>) {
    // Closing the element itself, rather than unmounting it, gives the focus back to the tile.
    if (!(event.target instanceof HTMLVideoElement)) event.currentTarget.close()
  }

  return (
    <dialog ref={dialogRef} aria-label={file.name} className={styles.lightbox} onClick={handleClick} onClose={onClose}>
      {isVideoAttachment(file) ? (
        <video src={pictureAddress(file.url)} controls autoPlay />
      ) : (
        <Picture src={file.url} alt={file.name} />
      )}
      <Typography type="xs-body" color="secondary">
        {t('feedback.attachments.close_hint')}
      </Typography>
    </dialog>
  )
}
