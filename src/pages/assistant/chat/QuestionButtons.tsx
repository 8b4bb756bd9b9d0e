/*
 * Draws questions as a list of buttons, each passing its own text to onAsk, for the examples and
 * the suggestions alike.
 */
import { cx } from '@/utils/cx'
import styles from './ChatMessages.module.css'

export interface QuestionButtonsProps {
  questions: string[]
  onAsk: (question: string) => void
  /**
   * Applies to the whole list, so no question in it can be clicked while this is set.
   */
  disabled: boolean
  label?: string
  /** Full-width rows instead of chips. */
  stacked?: boolean
}

export function QuestionButtons({ questions, onAsk, disabled, label, stacked }: QuestionButtonsProps) {
  return (
    <ul aria-label={label} className={cx(styles.questions, stacked && styles.stacked)}>
      {questions.map((question, index) => (
        <li key={index}>
          <button type="button" disabled={disabled} onClick={() => onAsk(question)}>
            {question}
          </button>
        </li>
      ))}
    </ul>
  )
}
