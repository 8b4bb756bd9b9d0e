/*
 * Assembles the one list of extensions that sets which nodes, marks and attributes a guide can
 * hold. The standard kinds are narrowed on the way: links and pictures check their address as they
 * are drawn, and headings are limited to two levels. The project's own kinds and helpers follow
 * them in the list.
 */
import { GUIDE_ALIGNMENTS, isHttpUrl } from '@tarnwick/common'
import { Mark, type Extensions } from '@tiptap/core'
import { Image } from '@tiptap/extension-image'
import { TableKit } from '@tiptap/extension-table'
import { TextAlign } from '@tiptap/extension-text-align'
import { StarterKit } from '@tiptap/starter-kit'
import { BlockWrapping } from '@/components/RichTextEditor/blockWrapping'
import { HOW_TO_PICTURES } from '../GuideHowTo/pictures'
import { Callout } from './callout'
import { Icon } from './icon'
import { PastedBlock } from './insertBlock'
import { GUIDE_SIZE_ATTRIBUTES } from './sizeAttributes'
import { UnknownAttributes } from './unknownAttributes'
import { Youtube } from './youtube'

/** "example.com/page" as it is typed, before it is given a protocol. */
const BARE_ADDRESS = /^[^\s:@/?#]+\.[^\s:@/?#]+(:\d+)?([/?#]\S*)?$/

/** Draws nothing of a stored link but its address, and that only when it leads to the web. */
const withCheckedAddress = (link: Mark) =>
  link.extend({
    // An address that fails the check leaves a bare `a`, so the link's text stays readable but
    // leads nowhere.
    renderHTML: ({ mark: { attrs } }) => [
      'a',
      isHttpUrl(attrs.href) ? { href: attrs.href, target: '_blank', rel: 'noopener noreferrer nofollow' } : {},
      0,
    ],
  })

const TextKinds = StarterKit.extend({
  // Swaps only the link mark in the kit's own list; the other kinds pass through unchanged.
  addExtensions() {
    return (this.parent?.() ?? []).map((kind) =>
      kind instanceof Mark && kind.name === 'link' ? withCheckedAddress(kind) : kind,
    )
  },
}).configure({
  heading: { levels: [2, 3] },
  link: {
    openOnClick: false,
    autolink: true,
    defaultProtocol: 'https',
    // "example.com/page" passes by the pattern, as it has a dot and no protocol.
    // "javascript:alert(1)" does not match it, because its colon comes before any dot.
    isAllowedUri: (address) => isHttpUrl(address) || BARE_ADDRESS.test(address),
  },
  dropcursor: { color: 'var(--gaming-accent-500)' },
  trailingNode: false,
})

/**
 * The how-to pictures are let through by exact match, whatever form their addresses take. For any
 * other source that is not a web address, the `img` is drawn without `src`.
 */
const isDrawablePicture = (src: string) => isHttpUrl(src) || Object.values(HOW_TO_PICTURES).includes(src)

const SizedImage = Image.extend({
  // The shared size attributes are spread last, so their `width` replaces the image's own.
  // `height` stays in the document but is not drawn.
  addAttributes() {
    return {
      ...this.parent?.(),
      src: { default: null, renderHTML: ({ src }) => (isDrawablePicture(src) ? { src } : {}) },
      alt: { default: null, renderHTML: ({ alt }) => ({ alt: typeof alt === 'string' ? alt : '' }) },
      height: { default: null, rendered: false },
      ...GUIDE_SIZE_ATTRIBUTES,
    }
  },
}).configure({ allowBase64: false })

/** Shared by the editor and the view, so that whatever can be written can be drawn. */
export const GUIDE_EXTENSIONS: Extensions = [
  TextKinds,
  TextAlign.configure({ types: ['heading', 'paragraph'], alignments: [...GUIDE_ALIGNMENTS] }),
  SizedImage,
  TableKit.configure({ table: { resizable: false, cellMinWidth: 80 } }),
  Callout,
  Icon,
  Youtube,
  BlockWrapping,
  PastedBlock,
  UnknownAttributes,
]
