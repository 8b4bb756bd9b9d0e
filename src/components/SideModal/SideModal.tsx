import { Dialog, type DialogProps } from '@/components/Modal/Dialog'
import { cx } from '@/utils/cx'
import styles from './SideModal.module.css'

export interface SideModalProps extends DialogProps {
  size?: 's' | 'm' | 'l' | 'xl'
}

/** A full-height panel that slides in from the right. */
export function SideModal({ size = 'm', className, ...props }: SideModalProps) {
  return <Dialog {...props} closingDuration={200} className={cx(styles.panel, styles[size], className)} />
}
