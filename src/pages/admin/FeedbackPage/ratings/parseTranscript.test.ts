/*
 * Checks how a transcript is split into messages, with one table row for each case.
 */
import { expect, test } from 'vitest'
import { parseTranscript } from './parseTranscript'

// A message starts only after a blank line and a prefix, and only one prefix is removed, so the
// "A: " inside the second case's question stays in its text.
test.each([
  [
    'an answer keeps its paragraphs',
    'Q: Who?\n\nA: One\n\nTwo',
    [
      ['user', 'Who?'],
      ['assistant', 'One\n\nTwo'],
    ],
  ],
  [
    'a cut start reads as an answer',
    'the rest\n\nQ: A: why?',
    [
      ['assistant', 'the rest'],
      ['user', 'A: why?'],
    ],
  ],
  ['white space is no message', ' \n', []],
])('%s', (_, transcript, messages) => {
  expect(parseTranscript(transcript).map(({ role, content }) => [role, content])).toEqual(messages)
})
