/*
 * Checks that `readGuideDocument` saves the text of damaged or unfamiliar documents and reports
 * correctly whether everything was kept. The cases run from odd blocks through bad table cells to
 * guides with nothing in them.
 */
import { expect, test } from 'vitest'
import type { GuideNode } from '@/api/records/guide'
import { readGuideDocument } from './readGuideDocument'

const text = { type: 'text', text: 'Kept' }
const paragraph = { type: 'paragraph', content: [text] }

// The flag is the expected `isWhole`. It stays true where the reader only adds wrappers or drops
// an empty text, and turns false where a block, a mark or a rule is lost.
test.each<[string, GuideNode, boolean]>([
  ['a plain paragraph', paragraph, true],
  ['text outside a paragraph', text, true],
  ['an empty text', { type: 'paragraph', content: [text, { type: 'text', text: '' }] }, true],
  ['a list without items', { type: 'bulletList', content: [paragraph] }, true],
  ['an unknown block', { type: 'spoiler', content: [paragraph] }, false],
  ['an unknown mark', { type: 'paragraph', content: [{ ...text, marks: [{ type: 'glow' }] }] }, false],
  ['a block inside a line', { type: 'paragraph', content: [text, { type: 'horizontalRule' }] }, false],
])('%s keeps its text', (_name, block, isWhole) => {
  const read = readGuideDocument({ type: 'doc', content: [block] })
  // Searches the whole JSON, since the text ends up at a different depth from case to case.
  expect(JSON.stringify(read.document)).toContain('Kept')
  expect(read.isWhole).toBe(isWhole)
})

// In turn: above the limit of 100, not an integer, below 1, not an array, and an array holding
// something other than a number.
test.each([{ colspan: 1e9 }, { colspan: '100%' }, { rowspan: 0 }, { colwidth: 120 }, { colwidth: [null] }])(
  'a cell with %j becomes a plain one, and the guide may be saved',
  (attrs) => {
    const tableOf = (cell: GuideNode) => ({ type: 'table', content: [{ type: 'tableRow', content: [cell] }] })
    const cell = { type: 'tableCell', content: [paragraph] }
    expect(readGuideDocument({ type: 'doc', content: [tableOf({ ...cell, attrs })] })).toMatchObject({
      document: { content: [tableOf({ ...cell, attrs: { colspan: 1, rowspan: 1, colwidth: null } })] },
      isWhole: true,
    })
  },
)

// The result has one paragraph because the schema demands at least one block, and the reader fills
// it in.
test.each([null, {}, { type: 'doc', content: [] }])('%j is an empty guide that may be saved', (stored) => {
  expect(readGuideDocument(stored)).toMatchObject({ document: { content: [{ type: 'paragraph' }] }, isWhole: true })
})
