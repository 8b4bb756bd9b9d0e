/*
 * Draws the editor's toolbar from a small piece of editor state: a row of text, insert and block
 * tools, a row of table actions while `table` is set, and the size bar while something sized is
 * selected. Most tools are plain data whose `run` extends a command chain, and this component
 * opens that chain with focus and runs it.
 */
import { useEditorState, type Editor } from '@tiptap/react'
import { Fragment, memo } from 'react'
import { useTranslation } from 'react-i18next'
import { TextButton } from '@/components/TextButton/TextButton'
import { GuideSizeBar } from './GuideSizeBar'
import styles from './GuideToolbar.module.css'
import { GuideToolbarDivider, GuideToolbarTool, keepEditorFocus } from './GuideToolbarTool'
import { InsertTools } from './InsertTools'
import { selectGuideToolbarState } from './toolbarState'
import { BLOCK_TOOLS, CALLOUT_TOOLS, TABLE_ACTIONS, TEXT_TOOL_GROUPS, type Tool } from './tools'
import { useSteadyText } from './useSteadyText'

/** Memoised: it follows its own slice of the editor's state, not every keystroke. */
export const GuideToolbar = memo(function GuideToolbar({ editor }: { editor: Editor }) {
  const { t } = useTranslation()
  // `memo` holds back renders that come from the parent, so this subscription is what keeps the
  // pressed states current.
  const state = useEditorState({ editor, selector: selectGuideToolbarState })
  // Also forms the size bar's key: going from `icon 32 1` to `icon 48 1` mounts a fresh bar with
  // an empty field.
  const { sized } = state
  const toolbarRef = useSteadyText(editor)

  // `activeWhen` names a field of the state. A tool without one passes undefined, and so has no
  // pressed state.
  const draw = ({ label, icon, activeWhen, run }: Tool) => (
    <GuideToolbarTool
      key={label}
      label={t(label)}
      icon={icon}
      active={activeWhen && state[activeWhen]}
      onClick={() => run(editor.chain().focus(), state).run()}
    />
  )

  return (
    <div ref={toolbarRef} className={styles.rows}>
      <div role="toolbar" aria-label={t('guides.editor.toolbar')} className={styles.row}>
        {TEXT_TOOL_GROUPS.map((group, index) => (
          <Fragment key={index}>
            {group.map(draw)}
            <GuideToolbarDivider />
          </Fragment>
        ))}
        <InsertTools editor={editor} isInLink={state.link} linkHref={state.linkHref} />
        {BLOCK_TOOLS.map(draw)}
        <GuideToolbarDivider />
        {CALLOUT_TOOLS.map(draw)}
      </div>
      {state.table && (
        <div role="toolbar" aria-label={t('guides.editor.table.label')} className={styles.row}>
          {TABLE_ACTIONS.map(({ name, command }) => (
            <TextButton
              key={name}
              size="s"
              variant={name === 'delete_table' ? 'danger' : 'default'}
              onMouseDown={keepEditorFocus}
              onClick={() => editor.chain().focus()[command]().run()}
            >
              {t(`guides.editor.table.${name}`)}
            </TextButton>
          ))}
        </div>
      )}
      {sized && <GuideSizeBar key={`${sized.target} ${sized.size} ${sized.count}`} editor={editor} {...sized} />}
    </div>
  )
})
