/*
 * Checks the rules for requests, transcripts, ratings and quota on small messages, some of them
 * built once and shared by the tests.
 */
import { expect, test } from 'vitest'
import { buildTranscript } from '../rating/buildTranscript'
import { questionsLeft, requestWindow } from './askRules'
import { awaitsRating, newAssistantChat, newAssistantMessage } from './chats'

const question = (content: string) => newAssistantMessage('user', content)
const failure = newAssistantMessage('assistant', 'No luck', { failed: true })
const answer = newAssistantMessage('assistant', 'Yes', { icons: {}, suggestions: [], tours: [], attachments: 0 })

test('empty extras are not stored', () => expect(Object.keys(answer)).toEqual(['id', 'role', 'content']))

test('failures are skipped before the last 20 entries are taken', () => {
  // The filter leaves questions 0 to 24, whose last 20 begin at 5; cutting before filtering would
  // leave only 19.
  const sent = requestWindow([...Array.from({ length: 25 }, (_, index) => question(`${index}`)), failure])
  expect(sent).toHaveLength(20)
  expect(sent[0]).toEqual({ role: 'user', content: '5' })
})

test('a transcript skips failures and keeps its end', () => {
  const messages = [question('Well?'), failure, answer]
  expect(buildTranscript(messages)).toBe('Q: Well?\n\nA: Yes')
  // The whole transcript has 16 characters, so a limit of 10 drops the first 6, even in the middle
  // of a word.
  expect(buildTranscript(messages, 10)).toBe('l?\n\nA: Yes')
})

test('only an answered conversation is offered for rating, and only once', () => {
  const chat = newAssistantChat(question('Well?'))
  // The spread replaces the chat's messages, so the question it was created with plays no part.
  expect(awaitsRating({ ...chat, messages: [failure] })).toBe(false)
  expect(awaitsRating({ ...chat, messages: [answer] })).toBe(true)
  expect(awaitsRating({ ...chat, messages: [answer], ratingDismissed: true })).toBe(false)
})

// With a limit of 20 the low mark is 2 left: 17 used leaves 3 and stays above it, 18 reaches it,
// and 25 would leave -5, which is raised to 0.
test.each([
  [17, 3, false],
  [18, 2, true],
  [25, 0, true],
])('%i of 20 questions used', (used, left, isLow) => {
  expect(questionsLeft({ used, limit: 20 })).toEqual({ left, isLow })
})
