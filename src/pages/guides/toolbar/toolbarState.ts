/*
 * Condenses the editor's current selection into one flat snapshot for the toolbar.
 * selectGuideToolbarState asks the editor which marks, blocks and alignments are active, reads the
 * link's address, and leaves the last field to selectSized. That field is null unless a whole node
 * of a sized kind is selected, so a text cursor beside a picture gives null.
 */
import type { GuideAlignment } from '@tarnwick/common'
import { NodeSelection } from '@tiptap/pm/state'
import type { Editor } from '@tiptap/react'
import { getSelectedIconPositions } from '../document/iconMultiSelect'
import { isGuideAlignment, normalizeGuideIconSize } from '../document/values'

const SIZED_KINDS = ['icon', 'image', 'youtube'] as const

/** The selected icon, image or video. */
export interface SizedSelection {
  target: (typeof SIZED_KINDS)[number]
  /** An icon's pixels, or the width of an image or a video. */
  size: number | string | null
  /**
   * Null for every icon, and for an image or video whose stored value is no known alignment.
   */
  align: GuideAlignment | null
  /**
   * Always 1 for an image or a video; icons can be selected several at a time.
   */
  count: number
}

function selectSized({ state }: Editor): SizedSelection | null {
  if (!(state.selection instanceof NodeSelection)) return null
  const { type, attrs } = state.selection.node
  const target = SIZED_KINDS.find((kind) => kind === type.name)
  if (!target) return null
  if (target === 'icon')
    return {
      target,
      size: normalizeGuideIconSize(attrs.size),
      align: null,
      count: getSelectedIconPositions(state).length,
    }
  // A width of any other type is reported as null, the same as no width.
  const size = typeof attrs.width === 'string' ? attrs.width : null
  return { target, size, align: isGuideAlignment(attrs.align) ? attrs.align : null, count: 1 }
}

export function selectGuideToolbarState({ editor }: { editor: Editor }) {
  // Left is derived as neither centre nor right, so text that carries no alignment at all still
  // lights the left button.
  const alignCenter = editor.isActive({ textAlign: 'center' })
  const alignRight = editor.isActive({ textAlign: 'right' })
  return {
    bold: editor.isActive('bold'),
    italic: editor.isActive('italic'),
    underline: editor.isActive('underline'),
    strike: editor.isActive('strike'),
    h2: editor.isActive('heading', { level: 2 }),
    h3: editor.isActive('heading', { level: 3 }),
    bulletList: editor.isActive('bulletList'),
    orderedList: editor.isActive('orderedList'),
    blockquote: editor.isActive('blockquote'),
    alignLeft: !alignCenter && !alignRight,
    alignCenter,
    alignRight,
    link: editor.isActive('link'),
    linkHref: String(editor.getAttributes('link').href ?? ''),
    table: editor.isActive('table'),
    tip: editor.isActive('callout', { kind: 'tip' }),
    warning: editor.isActive('callout', { kind: 'warning' }),
    sized: selectSized(editor),
  }
}

export type GuideToolbarState = ReturnType<typeof selectGuideToolbarState>
