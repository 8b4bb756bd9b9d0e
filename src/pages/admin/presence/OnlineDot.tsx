import styles from './presence.module.css'

/** Give it a label where no text beside it says the same. */
export function OnlineDot({ label }: { label?: string }) {
  return <span role={label && 'img'} title={label} aria-label={label} className={styles.dot} />
}
