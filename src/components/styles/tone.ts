import styles from './tone.module.css'

export type Tone = 'default' | 'accent' | 'success' | 'warning' | 'danger' | 'info'

/** The class that sets `--tone`, `--tone-text`, `--tone-tint`, `--tone-fill` and `--tone-on-fill`. */
export function toneClass(tone: Tone) {
  return styles[tone]
}
