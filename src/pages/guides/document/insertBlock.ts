import { Extension, type ChainedCommands } from '@tiptap/core'
import { NodeSelection, Plugin, TextSelection, type Transaction } from '@tiptap/pm/state'

/** A selected block gives way to whatever comes next, typed or inserted: this puts the cursor after it. */
function leaveSelectedBlock(tr: Transaction): Transaction {
  const { selection } = tr
  if (!(selection instanceof NodeSelection) || selection.node.isInline) return tr
  const { $to } = selection
  if (!$to.nodeAfter?.isTextblock) {
    const paragraph = $to.parent.contentMatchAt($to.index()).defaultType?.create()
    if (paragraph) tr.insert($to.pos, paragraph)
  }
  // Chromium remembers a cursor clicked into the first line as "at the very start", which is now before the block.
  // Without a remembered one, the editor tells it the right place.
  getSelection()?.removeAllRanges()
  return tr.setSelection(TextSelection.near(tr.doc.resolve($to.pos + 1))).scrollIntoView()
}

/** A block is selected when it has just been inserted. */
export const leaveBlock = (chain: ChainedCommands) => chain.command(({ tr }) => Boolean(leaveSelectedBlock(tr)))

/** Adds what `insert` inserts after the selected block, if one is selected, and leaves the cursor ready for more. */
export const insertBlock = (chain: ChainedCommands, insert: (chain: ChainedCommands) => ChainedCommands) =>
  leaveBlock(insert(leaveBlock(chain)))

/** The cursor goes after a pasted picture too. */
export const PastedBlock = Extension.create({
  name: 'pastedBlock',
  addProseMirrorPlugins: () => [
    new Plugin({
      appendTransaction: (transactions, _before, state) =>
        transactions.some((tr) => tr.getMeta('paste')) ? leaveSelectedBlock(state.tr) : null,
    }),
  ],
})
