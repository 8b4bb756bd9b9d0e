/*
 * Defines the inline icon, which shows either a character class picture or one from a web address,
 * at a chosen size. Its values are checked both when markup is parsed and when the node is drawn.
 * The size command works on the icons gathered by the multi-select plugin, which this node also
 * installs.
 */
import { isCharacterClass, isHttpUrl, type CharacterClass } from '@tarnwick/common'
import { Node } from '@tiptap/core'
import { NodeSelection } from '@tiptap/pm/state'
import { getAssetUrl } from '@/utils/assets'
import { createIconMultiSelectPlugin, getSelectedIconPositions, guideIconMultiSelect } from './iconMultiSelect'
import { DEFAULT_ICON_SIZE, normalizeGuideIconSize } from './values'

declare module '@tiptap/core' {
  interface Commands<ReturnType> {
    icon: {
      insertGuideIcon: (attributes: { characterClass?: CharacterClass; src?: string; size?: number }) => ReturnType
      setGuideIconSize: (size: number) => ReturnType
    }
  }
}

const classOrNull = (value: unknown) => (isCharacterClass(value) ? value : null)
const addressOrNull = (value: unknown) => (isHttpUrl(value) ? String(value) : null)

export const Icon = Node.create({
  name: 'icon',
  group: 'inline',
  inline: true,
  atom: true,

  addAttributes: () => ({
    characterClass: { default: null, parseHTML: ({ dataset }) => classOrNull(dataset.class) },
    src: { default: null, parseHTML: ({ dataset }) => addressOrNull(dataset.src) },
    size: { default: DEFAULT_ICON_SIZE, parseHTML: ({ dataset }) => normalizeGuideIconSize(dataset.size) },
  }),

  // Checks the attributes again, since those from stored JSON or from a command have not been
  // through `parseHTML`.
  renderHTML({ node }) {
    const characterClass = classOrNull(node.attrs.characterClass)
    const address = addressOrNull(node.attrs.src)
    const size = normalizeGuideIconSize(node.attrs.size)
    // `src` prefers the class picture and falls back to the address. The `data-` attributes carry
    // the values that `parseHTML` reads back; ProseMirror leaves out those that are null.
    return [
      'img',
      {
        'data-guide-icon': '',
        'data-class': characterClass,
        'data-src': address,
        'data-size': size,
        src: getAssetUrl('characterClass', characterClass) ?? address ?? '',
        alt: '',
        width: size,
        height: size,
      },
    ]
  },

  parseHTML: () => [
    {
      tag: 'img[data-guide-icon]',
      // Ahead of the image's rule, which takes any `img`.
      priority: 60,
    },
  ],

  addCommands: () => ({
    // Takes `size` apart from the rest so that an unacceptable one is stored as the default, 20.
    insertGuideIcon:
      ({ size, ...picture }) =>
      ({ commands }) =>
        commands.insertContent({ type: 'icon', attrs: { ...picture, size: normalizeGuideIconSize(size) } }),
    setGuideIconSize:
      (size) =>
      ({ editor, tr, dispatch }) => {
        const positions = getSelectedIconPositions(editor.state)
        const [first] = positions
        if (first === undefined) return false
        // Without `dispatch` the command is only being asked whether it could run, so nothing may
        // be changed.
        if (dispatch) {
          // Changing an attribute does not alter a node's length, so the positions collected above
          // stay right through the loop and after it.
          for (const position of positions) tr.setNodeAttribute(position, 'size', normalizeGuideIconSize(size))
          // Hands the same list back to the plugin so the group survives the change. With icons at
          // 4 and 9, both are resized, 4 becomes the selected node and the list stays [4, 9].
          tr.setSelection(NodeSelection.create(tr.doc, first)).setMeta(guideIconMultiSelect, positions)
        }
        return true
      },
  }),

  addProseMirrorPlugins: () => [createIconMultiSelectPlugin()],
})
