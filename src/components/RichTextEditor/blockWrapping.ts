import { Extension, getNodeType } from '@tiptap/core'
import { NodeRange } from '@tiptap/pm/model'
import { findWrapping, liftTarget } from '@tiptap/pm/transform'

/**
 * Replaces two standard commands, so that a quote or a box goes around a list and comes off it again. The originals look
 * only at the line with the cursor: they refuse to wrap a list item, and lift it out of its list instead of the quote.
 */
export const BlockWrapping = Extension.create({
  name: 'blockWrapping',
  addCommands: () => ({
    wrapIn:
      (typeOrName, attributes) =>
      ({ tr, dispatch }) => {
        const { $from, $to } = tr.selection
        const type = getNodeType(typeOrName, tr.doc.type.schema)
        for (let depth = $from.blockRange($to)?.depth ?? -1; depth >= 0; depth--) {
          const range = new NodeRange($from, $to, depth)
          const wrapping = findWrapping(range, type, attributes)
          if (!wrapping) continue
          if (dispatch) tr.wrap(range, wrapping)
          return true
        }
        return false
      },
    lift:
      (typeOrName) =>
      ({ tr, dispatch }) => {
        const type = getNodeType(typeOrName, tr.doc.type.schema)
        const range = tr.selection.$from.blockRange(tr.selection.$to, (parent) => parent.type === type)
        const target = range && liftTarget(range)
        if (!range || target == null) return false
        if (dispatch) tr.lift(range, target)
        return true
      },
  }),
})
