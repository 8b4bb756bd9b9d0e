/*
 * Settles what counts as an empty guide, tolerating null and a `content` that is not an array.
 */
import type { GuideDocument, GuideNode } from '@/api/records/guide'

export const EMPTY_GUIDE_DOCUMENT: GuideDocument = { type: 'doc', content: [] }

const childrenOf = (node: GuideNode | null | undefined) => (Array.isArray(node?.content) ? node.content : [])

export function normalizeGuideContent(content: GuideDocument | null | undefined): GuideDocument {
  return content && childrenOf(content).length > 0 ? content : EMPTY_GUIDE_DOCUMENT
}

const isEmptyParagraph = (node: GuideNode | null) => node?.type === 'paragraph' && childrenOf(node).length === 0

/**
 * `every` is true for an empty list, so null, no blocks and nothing but childless paragraphs all
 * count as empty.
 */
export function isGuideContentEmpty(content: GuideDocument | null | undefined): boolean {
  return childrenOf(content).every(isEmptyParagraph)
}
