import type { KeyboardEvent } from 'react'

export function isActivationKey({ key }: { key: string }): boolean {
  return key === 'Enter' || key === ' '
}

/** A key handler for what acts as a button but cannot be one. Keys pressed on a control inside it are left alone. */
export function onActivationKey(action: () => void) {
  return (event: KeyboardEvent) => {
    if (event.target !== event.currentTarget || !isActivationKey(event)) return
    event.preventDefault()
    action()
  }
}
