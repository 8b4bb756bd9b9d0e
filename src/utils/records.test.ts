/*
 * Runs the three-way merge on records, choices and plain lists.
 */
import { expect, test } from 'vitest'
import { rebase } from './records'

// Columns are base, mine, theirs and the result. Where both sides changed one field, mine wins;
// merged choices keep my order, with their additions last.
test.each([
  ['fields changed by each', { a: 1, b: 1 }, { a: 2, b: 1 }, { a: 1, b: 3 }, { a: 2, b: 3 }],
  ['a field changed by both', { a: 1 }, { a: 2 }, { a: 3 }, { a: 2 }],
  [
    'choices added and dropped by each',
    ['a', 'b', 'c'],
    ['b', 'c', 'mine'],
    ['a', 'b', 'theirs'],
    ['b', 'mine', 'theirs'],
  ],
  ['the same choice by both', [1], [1, 2], [1, 2], [1, 2]],
  ['a choice put in order', [1, 2, 3], [3, 1, 2], [1, 2, 3, 4], [3, 1, 2, 4]],
  ['a list of records', [{ a: 1 }], [{ a: 2 }], [{ a: 1 }, { a: 3 }], [{ a: 2 }]],
])('%s', (_, base, mine, theirs, merged) => expect(rebase(base, mine, theirs)).toEqual(merged))
