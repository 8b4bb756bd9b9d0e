import { createIcon } from './createIcon'

export const IconChatFeedback = createIcon(
  'IconChatFeedback',
  '0 0 24 24',
  <>
    <path
      stroke="currentColor"
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth={2}
      d="M8 10.5h0.01M12 10.5h0.01M16 10.5h0.01"
    />
    <path
      stroke="currentColor"
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth={1.5}
      d="M7 3h10a5 5 0 0 1 5 5v5a5 5 0 0 1-5 5l-1 3.5-4.5-3.5H7a5 5 0 0 1-5-5V8a5 5 0 0 1 5-5z"
    />
  </>,
  { fill: 'none' },
)
