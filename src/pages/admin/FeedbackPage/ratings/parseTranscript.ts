interface TranscriptMessage {
  role: 'user' | 'assistant'
  content: string
}

/** Turns a stored transcript back into its messages. One that was cut at its start may begin without a prefix. */
export function parseTranscript(transcript: string): TranscriptMessage[] {
  return transcript
    .split(/\n\n(?=[QA]: )/)
    .filter((block) => block.trim() !== '')
    .map((block) => ({ role: block.startsWith('Q: ') ? 'user' : 'assistant', content: block.replace(/^[QA]: /, '') }))
}
