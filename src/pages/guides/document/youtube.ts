/*
 * Defines the video block, which stores only a video ID and builds the frame's address from it
 * when drawn. The outer `div` carries the ID, width and alignment, and it is what the parser
 * recognises.
 */
import { youtubeEmbedUrl } from '@tarnwick/common'
import { Node } from '@tiptap/core'
import { GUIDE_SIZE_ATTRIBUTES } from './sizeAttributes'
import { isYoutubeId } from './values'

declare module '@tiptap/core' {
  interface Commands<ReturnType> {
    youtube: { setYoutubeVideo: (videoId: string) => ReturnType }
  }
}

const FRAME_ATTRIBUTES = {
  title: 'YouTube',
  loading: 'lazy',
  allowfullscreen: 'true',
  allow: 'accelerometer; clipboard-write; encrypted-media; gyroscope; picture-in-picture; web-share',
  referrerpolicy: 'strict-origin-when-cross-origin',
}

export const Youtube = Node.create({
  name: 'youtube',
  group: 'block',
  atom: true,
  draggable: true,

  addAttributes: () => ({
    videoId: {
      default: null,
      parseHTML: ({ dataset }) => (isYoutubeId(dataset.youtubeVideo) ? dataset.youtubeVideo : null),
      // The attribute is written even without a valid ID, because the parse rule looks for its
      // presence; the block then survives a copy, with a null `videoId`.
      renderHTML: ({ videoId }) => ({ 'data-youtube-video': isYoutubeId(videoId) ? videoId : '' }),
    },
    ...GUIDE_SIZE_ATTRIBUTES,
  }),

  parseHTML: () => [{ tag: 'div[data-youtube-video]' }],

  renderHTML({ node, HTMLAttributes }) {
    const { videoId } = node.attrs
    // The ID is checked before it goes into an address, so an invalid one gives a blank frame.
    const src = isYoutubeId(videoId) ? youtubeEmbedUrl(videoId) : 'about:blank'
    return ['div', HTMLAttributes, ['iframe', { ...FRAME_ATTRIBUTES, src }]]
  },

  addCommands: () => ({
    // Inserts the ID as given; the check happens on drawing.
    setYoutubeVideo:
      (videoId) =>
      ({ commands }) =>
        commands.insertContent({ type: 'youtube', attrs: { videoId } }),
  }),
})
