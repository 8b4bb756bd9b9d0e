import { cx } from '@/utils/cx'
import styles from './ChatMessages.module.css'

interface QuestionButtonsProps {
  questions: string[]
  onAsk: (question: string) => void
  label?: string
  /** Full-width rows instead of chips. */
  stacked?: boolean
}

export function QuestionButtons({ questions, onAsk, label, stacked }: QuestionButtonsProps) {
  return (
    <ul aria-label={label} className={cx(styles.questions, stacked && styles.stacked)}>
      {questions.map((question, index) => (
        <li key={index}>
          <button type="button" onClick={() => onAsk(question)}>
            {question}
          </button>
        </li>
      ))}
    </ul>
  )
}
