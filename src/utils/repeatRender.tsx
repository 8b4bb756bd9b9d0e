import { Fragment, type ReactNode } from 'react'

/** Placeholder rows or tiles while data loads. */
export function repeatRender(count: number, render: (index: number) => ReactNode): ReactNode[] {
  return Array.from({ length: count }, (_, index) => <Fragment key={index}>{render(index)}</Fragment>)
}
