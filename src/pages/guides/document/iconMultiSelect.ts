/*
 * Lets several icons be selected at once by Ctrl- or Cmd-clicking, which the editor's single
 * selection cannot express. The plugin state lists icon positions; a press changes the list
 * through transaction metadata, edits move it along, and decorations highlight what it holds.
 * Other code reads the group through `getSelectedIconPositions` and replaces it through the plugin
 * key.
 */
import type { Node } from '@tiptap/pm/model'
import { NodeSelection, Plugin, PluginKey, TextSelection, type EditorState } from '@tiptap/pm/state'
import { Decoration, DecorationSet, type EditorView } from '@tiptap/pm/view'

/** Holds the positions of the icons gathered by Ctrl-clicks, in the order they were clicked. */
export const guideIconMultiSelect = new PluginKey<number[]>('guideIconMultiSelect')

/**
 * The bounds come first because callers pass -1 for a press that hit no node, and positions that
 * may be out of date.
 */
function isIconAt(doc: Node, position: number): boolean {
  return position >= 0 && position < doc.content.size && doc.nodeAt(position)?.type.name === 'icon'
}

const listedIcons = (state: EditorState) => guideIconMultiSelect.getState(state) ?? []

/**
 * Counts the normally selected icon too. With the icon at 4 selected and nothing listed, a
 * Ctrl-click on 9 therefore gathers both. The set keeps an icon that is both listed and selected
 * from counting twice.
 */
function gatheredIcons(state: EditorState): Set<number> {
  const selected = state.selection instanceof NodeSelection ? [state.selection.from] : []
  return new Set([...listedIcons(state), ...selected].filter((position) => isIconAt(state.doc, position)))
}

/**
 * Sorted into document order, unlike the list itself, so the first entry is the topmost icon.
 */
export function getSelectedIconPositions(state: EditorState): number[] {
  return [...gatheredIcons(state)].sort((a, b) => a - b)
}

function handleIconMultiSelectClick(view: EditorView, event: MouseEvent) {
  const { state, dispatch } = view
  if (!view.editable || event.button !== 0) return false
  if (!event.ctrlKey && !event.metaKey) {
    if (listedIcons(state).length === 0) return false
    // Reads `view.state` when it runs: after the timeout the state captured at the press may be
    // outdated, and a transaction made from it would be refused.
    const letGo = () => dispatch(view.state.tr.setMeta(guideIconMultiSelect, []))
    // A typed size applies to all of them as the press takes the focus from its field.
    if (view.hasFocus()) letGo()
    else setTimeout(letGo)
    return false
  }
  const position = view.posAtCoords({ left: event.clientX, top: event.clientY })?.inside ?? -1
  if (!isIconAt(state.doc, position)) return false

  const icons = gatheredIcons(state)
  // `delete` tells whether the icon was in the group, which makes the press a toggle.
  const wasSelected = icons.delete(position)
  if (!wasSelected) icons.add(position)
  // With 4 and 9 gathered, pressing 9 leaves 4 as the selected node, while pressing 12 selects 12
  // and lists 4, 9 and 12.
  const [current] = wasSelected ? icons : [position]
  // When the last icon was let go there is none to select, so the cursor goes just after it.
  const selection =
    current === undefined
      ? TextSelection.near(state.doc.resolve(position + 1))
      : NodeSelection.create(state.doc, current)
  dispatch(state.tr.setSelection(selection).setMeta(guideIconMultiSelect, [...icons]))
  // Keeps the browser from moving the selection itself. That also stops the press from giving
  // focus, hence the explicit `focus`.
  event.preventDefault()
  view.focus()
  return true
}

export function createIconMultiSelectPlugin() {
  return new Plugin<number[]>({
    key: guideIconMultiSelect,
    state: {
      init: () => [],
      apply(tr, positions) {
        const given: number[] | undefined = tr.getMeta(guideIconMultiSelect)
        // An empty list is truthy, so it gets through here and clears the group.
        if (given) return given
        if (!tr.docChanged) return positions
        // Typing three characters before an icon at 4 moves its entry to 7. An entry that no
        // longer points at an icon after the edit is dropped.
        return positions.map((position) => tr.mapping.map(position)).filter((position) => isIconAt(tr.doc, position))
      },
    },
    props: {
      decorations: (state) =>
        DecorationSet.create(
          state.doc,
          listedIcons(state).map((position) => Decoration.node(position, position + 1, { class: 'multiSelectedIcon' })),
        ),
      // On the press: by the time of the click, the editor has moved the selection off the icon chosen before.
      handleDOMEvents: { mousedown: handleIconMultiSelectClick },
    },
  })
}
