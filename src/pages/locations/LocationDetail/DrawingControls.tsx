/*
 * Provides the map's drawing controls, all working on the one Drawing object that the parent
 * passes in. DrawingTools picks the tool and the colour for new drawings. DrawingHint shows what
 * fits the moment: instructions while a tool is chosen, otherwise the controls for the selected
 * drawing, otherwise nothing. No drawing state is kept here, so both parts must be given the same
 * object to agree.
 */
import { AnnotationType } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { MapAnnotation } from '@/api/records/location'
import { ColorPicker } from '@/components/ColorPicker/ColorPicker'
import { RemoveButton } from '@/components/IconButton/RemoveButton'
import { IconArrow } from '@/components/icons/IconArrow'
import { IconFont } from '@/components/icons/IconFont'
import { IconPencil } from '@/components/icons/IconPencil'
import { IconSquareOutline } from '@/components/icons/IconSquareOutline'
import { TextField } from '@/components/TextField/TextField'
import { MapHint, MapToolButton } from '../map/MapOverlays'
import { isKeyTaken, isTyping, usePageKeys } from '../pageKeys'
import styles from './DrawingControls.module.css'
import type { Drawing } from './useDrawing'

/**
 * The order here is the order of the buttons. The literal types kept by as const let the label
 * keys be checked as translation keys.
 */
const ANNOTATION_TOOLS = [
  { type: AnnotationType.ARROW, label: 'locations.toolArrow', Icon: IconArrow },
  { type: AnnotationType.FRAME, label: 'locations.toolFrame', Icon: IconSquareOutline },
  { type: AnnotationType.LABEL, label: 'locations.toolLabel', Icon: IconFont },
  { type: AnnotationType.OUTLINE, label: 'locations.toolOutline', Icon: IconPencil },
] as const

/**
 * Pressing the active tool again sets null, which puts the tool away; pressing another one
 * switches directly.
 */
export function DrawingTools({ drawing: { tool, setTool, color, setColor } }: { drawing: Drawing }) {
  const { t } = useTranslation()
  return (
    <>
      {ANNOTATION_TOOLS.map(({ type, label, Icon }) => (
        <MapToolButton
          key={type}
          icon={<Icon />}
          label={t(label)}
          isActive={type === tool}
          onClick={() => setTool(type === tool ? null : type)}
        />
      ))}
      <ColorPicker size="s" popoverAlign="end" className={styles.color} value={color} onChange={setColor} />
    </>
  )
}

/**
 * A chosen tool takes precedence over a selection, so SelectionHint is unmounted, along with its
 * key listener, as soon as a tool is picked. The text field appears for labels only, and its value
 * lives in the drawing.
 */
export function DrawingHint({ drawing }: { drawing: Drawing }) {
  const { t } = useTranslation()
  const { tool, selected } = drawing
  if (!tool) return selected ? <SelectionHint drawing={drawing} selected={selected} /> : null

  return (
    <MapHint placement="bottom" onClose={() => drawing.setTool(null)}>
      {t(`locations.toolHint${tool}`)}
      {tool === AnnotationType.LABEL && (
        <TextField
          size="s"
          className={styles.labelText}
          aria-label={t('locations.labelText')}
          placeholder={t('locations.labelText')}
          maxLength={20}
          value={drawing.labelText}
          onChange={drawing.setLabelText}
        />
      )}
    </MapHint>
  )
}

function SelectionHint({ drawing, selected }: { drawing: Drawing; selected: MapAnnotation }) {
  const { t } = useTranslation()
  // Heard only while this hint shows, so the key never deletes a drawing that is out of sight.
  usePageKeys((event) => {
    // The two checks leave Delete alone while the user is typing, where it should erase a
    // character, and when something else has already claimed the key.
    if (event.key === 'Delete' && !isTyping(event) && !isKeyTaken(event)) drawing.removeSelected()
  })

  return (
    <MapHint placement="bottom" onClose={() => drawing.select(null)}>
      {selected.type === AnnotationType.OUTLINE && (
        <span className={styles.more} title={t('locations.outlineEditHintMore')}>
          {t('locations.outlineEditHint')}
        </span>
      )}
      {t('locations.drawingColor')}
      <ColorPicker size="s" className={styles.color} value={selected.color} onChange={drawing.recolor} />
      <RemoveButton
        aria-label={t('locations.deleteDrawing')}
        title={t('locations.deleteDrawing')}
        onClick={drawing.removeSelected}
      />
    </MapHint>
  )
}
