/*
 * Fills the icon popover with two tabs: class icons with a field for a picture's address, and a
 * picker of item icons. Class icons and addresses go through `insert` here, while the item picker
 * writes to the editor itself. Both call `onInserted` afterwards, which is how the owner learns
 * that it can close.
 */
import { CharacterClass, isHttpUrl } from '@tarnwick/common'
import type { Editor } from '@tiptap/react'
import { useId, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Tabs } from '@/components/Tabs/Tabs'
import { getGuideIconPickerPrefs, saveGuideIconPickerPrefs } from '@/store/guides'
import { assetUrls } from '@/utils/assets'
import { classLabel } from '@/utils/options'
import { GuideAddressForm } from './GuideAddressForm'
import styles from './IconPanel.module.css'
import { ItemIconPicker } from './ItemIconPicker'

export function IconPanel({ editor, onInserted }: { editor: Editor; onInserted: () => void }) {
  const { t } = useTranslation()
  // Links the tabs to their panel by an id that stays unique if several panels are mounted.
  const panelId = useId()
  // Read through a function, so the stored preferences are consulted on mount and not on each
  // render. The panel thus opens on the tab used last.
  const [tab, setTab] = useState(() => getGuideIconPickerPrefs().tab)

  function chooseTab(chosen: typeof tab) {
    setTab(chosen)
    saveGuideIconPickerPrefs({ tab: chosen })
  }

  function insert(picture: { characterClass: CharacterClass } | { src: string }) {
    editor.chain().focus().insertGuideIcon(picture).run()
    onInserted()
    // The address form takes this as acceptance. An address that is not http never gets here:
    // `isHttpUrl` answers false first, and the form shows its refusal.
    return true
  }

  return (
    <div className={styles.stack}>
      <Tabs
        fullWidth
        size="s"
        aria-label={t('guides.editor.tools.icon')}
        panelId={panelId}
        value={tab}
        onChange={chooseTab}
        items={[
          { value: 'classes', label: t('guides.editor.icon_classes') },
          { value: 'items', label: t('guides.editor.icon_items') },
        ]}
      />
      <div id={panelId} role="tabpanel" aria-label={t(`guides.editor.icon_${tab}`)} className={styles.stack}>
        {tab === 'items' ? (
          <ItemIconPicker editor={editor} onInserted={onInserted} />
        ) : (
          <>
            <div role="group" aria-label={t('guides.editor.icon_classes')} className={styles.tiles}>
              {Object.values(CharacterClass).map((characterClass) => {
                // Serves as tooltip and accessible name, since the picture has an empty `alt`.
                const name = classLabel(characterClass, t)
                return (
                  <button
                    key={characterClass}
                    type="button"
                    title={name}
                    aria-label={name}
                    className={styles.tile}
                    onClick={() => insert({ characterClass })}
                  >
                    <img src={assetUrls.characterClass[characterClass]} alt="" />
                  </button>
                )
              })}
            </div>
            <GuideAddressForm
              placeholder="guides.editor.icon_placeholder"
              onSubmit={(src) => isHttpUrl(src) && insert({ src })}
            />
          </>
        )}
      </div>
    </div>
  )
}
