/*
 * Renders a modal dialog into the document body, with an optional header, a scrolling body and a
 * footer. `useModalShell` decides whether it is rendered or closing and supplies the content to
 * draw along with the props of backdrop and dialog. The body's ref callback watches size and
 * content, to keep long text reachable by keyboard.
 */
import { useId, type ReactNode } from 'react'
import { createPortal } from 'react-dom'
import { CloseButton } from '@/components/IconButton/CloseButton'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { keepFromOwner, layerBoundary } from '@/components/Layer/layerEvents'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { focusableElements } from '@/utils/focus'
import styles from './Dialog.module.css'
import { useModalShell } from './useModalShell'

export interface DialogProps {
  open: boolean
  onClose: () => void
  children: ReactNode
  title?: ReactNode
  /**
   * Drawn only in the header, so it needs a title or the close button to appear.
   */
  icon?: ReactNode
  footer?: ReactNode
  closeOnOverlay?: boolean
  closeOnEscape?: boolean
  /**
   * With this false and no title, the whole header is left out.
   */
  showCloseButton?: boolean
  /** False lets the footer scroll with the body. */
  stickyFooter?: boolean
  className?: string
  /** Names a dialog that has no title. */
  'aria-label'?: string
  /** The id of the text in it that is read out with its name. */
  'aria-describedby'?: string
}

interface FrameProps extends DialogProps {
  closingDuration: number
  backdropClassName?: string
}

/** A body of plain text that overflows becomes a Tab stop, or the keyboard could not scroll it. */
function keepScrollableByKeyboard(scroller: HTMLDivElement) {
  function update() {
    // A body 900 high in a 400 high frame gets the stop if it holds nothing focusable. With a link
    // or button inside, Tab already leads into it. A footer that scrolls with the body counts too,
    // as it lies inside the scroller.
    const needsStop = scroller.scrollHeight > scroller.clientHeight && focusableElements(scroller).length === 0
    if (needsStop) scroller.setAttribute('tabindex', '0')
    else scroller.removeAttribute('tabindex')
  }
  const resizes = new ResizeObserver(update)
  resizes.observe(scroller)
  // A side panel keeps its size when its content arrives.
  const changes = new MutationObserver(update)
  // Attributes are not watched, so the `tabindex` set by `update` cannot trigger it again.
  changes.observe(scroller, { childList: true, subtree: true })
  // React calls this when the element goes away. As the callback is defined at module level its
  // identity never changes, so a new render does not tear the observers down and build them again.
  return () => {
    resizes.disconnect()
    changes.disconnect()
  }
}

/** The frame of `Modal` and `SideModal`, which add only their place, size and motion. */
export function Dialog({
  open,
  onClose,
  closeOnOverlay = true,
  closeOnEscape = true,
  showCloseButton = true,
  stickyFooter = true,
  closingDuration,
  backdropClassName,
  className,
  'aria-label': label,
  'aria-describedby': descriptionId,
  ...content
}: FrameProps) {
  const titleId = useId()
  // Title, icon, body and footer go in as `content` and are drawn from `displayed`, not straight
  // from the props.
  const { shouldRender, isClosing, displayed, overlayProps, dialogProps } = useModalShell({
    open,
    onClose,
    closeOnEscape,
    closeOnOverlay,
    closingDuration,
    content,
  })
  // Comes after the hooks, which must also run while nothing is shown.
  if (!shouldRender) return null

  const { title, icon, children, footer } = displayed
  // Built once because `stickyFooter` only chooses its place, after the scroller or inside it.
  const footerRow = footer ? <div className={styles.footer}>{footer}</div> : null

  // React events bubble through a portal to the component that rendered it, which is why the
  // outermost element handles keys with `keepFromOwner`.
  return createPortal(
    <div {...layerBoundary} role="presentation" onKeyDown={keepFromOwner}>
      <div className={cx(styles.backdrop, backdropClassName)} data-closing={isClosing || undefined} {...overlayProps}>
        <div
          role="dialog"
          aria-modal="true"
          aria-label={label}
          aria-labelledby={title ? titleId : undefined}
          aria-describedby={descriptionId}
          inert={isClosing}
          className={cx(styles.dialog, className)}
          {...dialogProps}
        >
          {(title || showCloseButton) && (
            <div className={styles.header}>
              <IconWrapper icon={icon} className={styles.icon} aria-hidden />
              <div id={titleId} className={styles.title}>
                {title && typeof title === 'string' ? (
                  <Typography type="l-strong" tag="h2" truncate>
                    {title}
                  </Typography>
                ) : (
                  title
                )}
              </div>
              {showCloseButton && <CloseButton className={styles.close} onClick={() => onClose()} />}
            </div>
          )}
          {stickyFooter ? (
            <>
              <div ref={keepScrollableByKeyboard} className={cx(styles.scroller, styles.body)}>
                {children}
              </div>
              {footerRow}
            </>
          ) : (
            <div ref={keepScrollableByKeyboard} className={styles.scroller}>
              <div className={styles.body}>{children}</div>
              {footerRow}
            </div>
          )}
        </div>
      </div>
    </div>,
    document.body,
  )
}
