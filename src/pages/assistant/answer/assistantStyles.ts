import styles from './bubbles.module.css'

/** The look of a conversation (`conversationView`, `question`, `answer`, `failed`), in the panel and in the console. */
export const assistantStyles = styles
