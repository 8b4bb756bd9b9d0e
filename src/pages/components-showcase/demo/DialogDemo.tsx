/*
 * Keeps the open flag for one dialog and hands it to the children function with a way to close it.
 */
import { useState, type ReactNode } from 'react'
import { Button, type ButtonProps } from '@/components/Button/Button'

interface DialogDemoProps {
  button: string
  variant?: ButtonProps['variant']
  children: (dialog: { open: boolean; onClose: () => void }) => ReactNode
}

/** A button, and the dialog it opens. */
export function DialogDemo({ button, variant, children }: DialogDemoProps) {
  // The children function runs while closed too, so the dialog must honour open itself.
  const [open, setOpen] = useState(false)
  return (
    <>
      <Button variant={variant} onClick={() => setOpen(true)}>
        {button}
      </Button>
      {children({ open, onClose: () => setOpen(false) })}
    </>
  )
}
