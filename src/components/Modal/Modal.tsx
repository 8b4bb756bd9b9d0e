import { cx } from '@/utils/cx'
import { Dialog, type DialogProps } from './Dialog'
import styles from './Modal.module.css'

export interface ModalProps extends DialogProps {
  title?: string
  size?: 's' | 'm' | 'l'
}

/** A centred dialog; a sheet along the bottom edge on narrow screens. `--modal-height` replaces its height limit. */
export function Modal({ size = 'm', className, ...props }: ModalProps) {
  return (
    <Dialog
      {...props}
      closingDuration={150}
      backdropClassName={styles.backdrop}
      className={cx(styles.modal, styles[size], className)}
    />
  )
}
