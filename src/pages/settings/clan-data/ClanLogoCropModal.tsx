/*
 * Lets the user choose which part of a picked image becomes the logo, by dragging, keys or a zoom
 * slider. The crop is a centre in image pixels plus a zoom, and cropRectangle turns it into the
 * visible frame. The three kinds of input go through change, which normalises the result before
 * storing it. Nothing can be moved or applied until the image has loaded and its size is known.
 * Applying encodes the frame and hands the file to the parent, which does the saving and decides
 * when to close.
 */
import { type KeyboardEvent, type PointerEvent, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { Modal } from '@/components/Modal/Modal'
import { Slider } from '@/components/Slider/Slider'
import { Typography } from '@/components/Typography/Typography'
import { useObjectUrl } from '@/hooks/useObjectUrl'
import { cx } from '@/utils/cx'
import { singleClick } from '@/utils/singleClick'
import styles from './clanData.module.css'
import {
  cropKeyChange,
  cropRectangle,
  initialCrop,
  isPixelArt,
  type LogoCropState,
  MAX_ZOOM,
  MIN_ZOOM,
  normaliseCrop,
} from './logoCrop'
import { encodeCrop, naturalSize } from './logoFiles'

interface ClanLogoCropModalProps {
  file: File
  /**
   * Set by the parent while it stores the logo; it disables both footer buttons.
   */
  isSaving: boolean
  onCancel: () => void
  onApply: (logo: File) => void
}

/**
 * Places the image relative to the frame, so the preview fits a stage of any size. For an image
 * 400 wide and a frame 200 wide starting at x = 50, the width is 200% and the left offset -25%.
 */
const percent = (part: number, whole: number) => `${(part / whole) * 100}%`

export function ClanLogoCropModal({ file, isSaving, onCancel, onApply }: ClanLogoCropModalProps) {
  const { t } = useTranslation()
  const address = useObjectUrl(file)
  const [image, setImage] = useState<HTMLImageElement>()
  // A placeholder until the image loads. No frame is computed from it, because size is still
  // undefined then.
  const [crop, setCrop] = useState<LogoCropState>({ centerX: 0, centerY: 0, zoom: MIN_ZOOM })
  // A ref and not state, because starting or ending a drag changes nothing on screen.
  const drag = useRef<{ x: number; y: number; scale: number; from: LogoCropState }>(undefined)
  // Size and frame are derived on each render and so can't fall out of step with the image and
  // crop.
  const size = image && naturalSize(image)
  const frame = size && cropRectangle(size, crop)

  // Merges a partial change into the current crop, so a drag keeps the zoom and the slider keeps
  // the centre. Does nothing before the image has loaded.
  function change(changes: Partial<LogoCropState>) {
    if (size) setCrop(normaliseCrop(size, { ...crop, ...changes }))
  }

  function startDrag({ currentTarget: stage, pointerId, clientX, clientY }: PointerEvent) {
    if (!frame) return
    // Keeps pointer events coming to the stage when the pointer leaves it; otherwise a release
    // outside would be missed and the drag would go on.
    stage.setPointerCapture(pointerId)
    // The scale is screen pixels per image pixel: a stage 300 wide showing a frame 600 wide gives
    // 0.5.
    drag.current = { x: clientX, y: clientY, scale: stage.getBoundingClientRect().width / frame.width, from: crop }
  }

  function moveDrag({ clientX, clientY }: PointerEvent) {
    if (!drag.current) return
    const { x, y, scale, from } = drag.current
    // The centre moves against the pointer so that the image follows it. At scale 0.5, a move of
    // 30 screen pixels to the right shifts the centre 60 image pixels to the left. Offsets count
    // from the start of the drag and not from the last event, so adjustments made by normaliseCrop
    // don't add up.
    change({ centerX: from.centerX - (clientX - x) / scale, centerY: from.centerY - (clientY - y) / scale })
  }

  function endDrag() {
    drag.current = undefined
  }

  function handleKey(event: KeyboardEvent) {
    const changes = frame && cropKeyChange(event.key, crop, frame.width)
    if (!changes) return
    // Reached only for keys that cropKeyChange answers, so other keys keep their normal effect.
    event.preventDefault()
    change(changes)
  }

  // Encodes the frame from the loaded image element. If there is no image or encodeCrop yields
  // nothing, onApply isn't called and the modal stays as it is.
  async function apply() {
    const logo = image && frame && (await encodeCrop(image, frame))
    if (logo) onApply(logo)
  }

  return (
    <Modal
      open
      size="m"
      className={styles.cropModal}
      title={t('settings.clan_data.logo.crop_title')}
      onClose={onCancel}
      footer={
        <>
          <Button variant="secondary" disabled={isSaving} onClick={onCancel}>
            {t('common.actions.cancel')}
          </Button>
          <Button disabled={!image || isSaving} onClick={singleClick(apply)}>
            {t('settings.clan_data.logo.crop_apply')}
          </Button>
        </>
      }
    >
      <div className={styles.cropBody}>
        <Typography tag="p" type="s-body" color="secondary">
          {t('settings.clan_data.logo.crop_hint')}
        </Typography>
        <div
          role="application"
          tabIndex={0}
          aria-label={t('settings.clan_data.logo.crop_area')}
          className={styles.stage}
          onPointerDown={startDrag}
          onPointerMove={moveDrag}
          onPointerUp={endDrag}
          onPointerCancel={endDrag}
          onKeyDown={handleKey}
        >
          {address && (
            <img
              src={address}
              alt=""
              draggable={false}
              className={cx(size && isPixelArt(size.width) && styles.pixelated)}
              style={
                size && frame
                  ? {
                      width: percent(size.width, frame.width),
                      left: percent(-frame.x, frame.width),
                      top: percent(-frame.y, frame.height),
                    }
                  : { visibility: 'hidden' }
              }
              onLoad={({ currentTarget }) => {
                // The element itself is kept, as it supplies the natural size and later the pixels
                // to encode. Both updates are batched into one render, so the image is never drawn
                // with the placeholder crop.
                setImage(currentTarget)
                setCrop(initialCrop(naturalSize(currentTarget)))
              }}
            />
          )}
        </div>
        <Slider
          label={t('settings.clan_data.logo.crop_zoom')}
          min={MIN_ZOOM}
          max={MAX_ZOOM}
          step={0.05}
          value={crop.zoom}
          disabled={!image}
          onChange={(zoom) => change({ zoom })}
        />
      </div>
    </Modal>
  )
}
