import { useLayoutEffect, useRef, useState, type ReactNode } from 'react'
import styles from './post.module.css'

/** Draws its content at its natural width and shrinks it, never enlarges it, to the width at hand. */
export function ScaledToFit({ children }: { children: ReactNode }) {
  const boxRef = useRef<HTMLDivElement>(null)
  const contentRef = useRef<HTMLDivElement>(null)
  const [fit, setFit] = useState<{ scale: number; height?: number }>({ scale: 1 })

  useLayoutEffect(() => {
    const box = boxRef.current
    const content = contentRef.current
    if (!box || !content) return undefined

    // Layout sizes, which neither this transform nor that of a card's miniature changes.
    const measure = () => {
      if (!box.clientWidth || !content.offsetWidth) return
      const scale = Math.min(1, box.clientWidth / content.offsetWidth)
      setFit({ scale, height: content.offsetHeight * scale })
    }
    measure()
    const observer = new ResizeObserver(measure)
    observer.observe(box)
    observer.observe(content)
    return () => observer.disconnect()
  }, [])

  return (
    <div ref={boxRef} className={styles.fitBox} style={{ height: fit.height }}>
      <div ref={contentRef} className={styles.fitContent} style={{ transform: `scale(${fit.scale})` }}>
        {children}
      </div>
    </div>
  )
}
