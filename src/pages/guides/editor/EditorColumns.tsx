/*
 * Lays out the editable text with its toolbar beside a read-only preview fed from `content`. On a
 * wide screen both are present and scrolling the text moves the preview in proportion. On a narrow
 * one the tabs decide which is seen, and the preview exists only while its tab is open.
 */
import { EditorContent, type Editor } from '@tiptap/react'
import { useRef, useState, type UIEvent } from 'react'
import { useTranslation } from 'react-i18next'
import type { GuideDocument } from '@/api/records/guide'
import { markMissingPicture } from '@/components/Picture/missingPicture'
import { Tabs } from '@/components/Tabs/Tabs'
import { useIsMobileLayout } from '@/hooks/useIsMobileLayout'
import { cx } from '@/utils/cx'
import documentStyles from '../document/document.module.css'
import { GuideContentView } from '../document/GuideContentView'
import { GuideToolbar } from '../toolbar/GuideToolbar'
import styles from './GuideEditor.module.css'

/**
 * The furthest an area can scroll: 2000 pixels of content in a 500 pixel window give 1500.
 */
const scrollRange = (area: Element) => area.scrollHeight - area.clientHeight

/** The text and its live preview: side by side, or as two tabs on a narrow screen. */
export function EditorColumns({ editor, content }: { editor: Editor; content: GuideDocument }) {
  const { t } = useTranslation()
  const isNarrow = useIsMobileLayout()
  // Matters only on a narrow screen, but is kept while the layout is wide, so narrowing the window
  // again returns to the same tab.
  const [tab, setTab] = useState<'edit' | 'preview'>('edit')
  const previewRef = useRef<HTMLDivElement>(null)

  // Works one way: scrolling the preview leaves the text where it is.
  function followScroll({ currentTarget: area }: UIEvent) {
    // Null while the preview is not mounted, as on the edit tab of a narrow screen.
    const preview = previewRef.current
    // Compares shares rather than pixels, as the two heights differ. At 300 of 1500 the ratio is
    // 0.2, which puts a preview with a range of 1000 at 200. Text too short to scroll has a range
    // of 0, and the check avoids dividing by it.
    const ratio = scrollRange(area) > 0 ? area.scrollTop / scrollRange(area) : 0
    if (preview) preview.scrollTop = ratio * scrollRange(preview)
  }

  return (
    <>
      {isNarrow && (
        <Tabs
          fullWidth
          aria-label={t('guides.editor.title')}
          value={tab}
          onChange={setTab}
          items={[
            { value: 'edit', label: t('guides.editor.tab_edit') },
            { value: 'preview', label: t('guides.editor.preview') },
          ]}
        />
      )}
      <div className={styles.columns}>
        {/* Hidden rather than removed, to keep the selection and the undo history. */}
        <section aria-label={t('guides.editor.tab_edit')} hidden={isNarrow && tab !== 'edit'} className={styles.column}>
          <GuideToolbar editor={editor} />
          <div className={styles.scroller} onScroll={followScroll}>
            <EditorContent
              editor={editor}
              className={cx(documentStyles.document, documentStyles.editable, styles.sheet, styles.writingSheet)}
              onErrorCapture={markMissingPicture}
            />
          </div>
        </section>
        {(!isNarrow || tab === 'preview') && (
          <section aria-label={t('guides.editor.preview')} className={cx(styles.column, styles.preview)}>
            {!isNarrow && <div className={styles.previewLabel}>{t('guides.editor.preview')}</div>}
            <div ref={previewRef} tabIndex={0} className={styles.scroller}>
              <GuideContentView content={content} className={styles.sheet} />
            </div>
          </section>
        )}
      </div>
    </>
  )
}
