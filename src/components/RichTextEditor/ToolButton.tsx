/*
 * Draws the button that the toolbar and its popovers share, with an icon, text or both.
 */
import type { Editor } from '@tiptap/react'
import type { ComponentProps, ReactElement } from 'react'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { cx } from '@/utils/cx'
import styles from './RichTextEditor.module.css'

export interface ToolProps {
  editor: Editor
  disabled: boolean
}

/**
 * `attributes` are spread last, so a caller's own `onMouseDown` replaces the one that keeps the
 * selection.
 */
export function ToolButton({
  icon,
  className,
  children,
  ...attributes
}: ComponentProps<'button'> & { icon?: ReactElement }) {
  return (
    // A press must not take the selection out of the text.
    <button
      type="button"
      className={cx(styles.tool, className)}
      onMouseDown={(event) => event.preventDefault()}
      {...attributes}
    >
      <IconWrapper icon={icon} aria-hidden />
      {children}
    </button>
  )
}
