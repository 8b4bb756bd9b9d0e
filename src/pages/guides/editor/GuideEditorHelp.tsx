/*
 * Shows the editor's help in a modal: an introduction, the kinds of block that can be inserted,
 * and some tips. Two constant lists drive the content, and their keys are built into translation
 * names, so the wording itself lives in the translations.
 */
import { useTranslation } from 'react-i18next'
import { IconImage } from '@/components/icons/IconImage'
import { IconLightbulb } from '@/components/icons/IconLightbulb'
import { IconLink } from '@/components/icons/IconLink'
import { IconTable } from '@/components/icons/IconTable'
import { IconWizardHat } from '@/components/icons/IconWizardHat'
import { IconYoutube } from '@/components/icons/IconYoutube'
import { Modal } from '@/components/Modal/Modal'
import styles from './GuideEditorHelp.module.css'

/**
 * The key 'link' leads to 'guides.editor.help.link.name' and 'guides.editor.help.link.text', so a
 * new entry needs both texts as well as an icon. The order here is the order on screen, and the
 * keys must be unique because React uses them to tell the items apart.
 */
const GUIDE_HELP_BLOCKS = [
  { key: 'link', Icon: IconLink },
  { key: 'image', Icon: IconImage },
  { key: 'class', Icon: IconWizardHat },
  { key: 'video', Icon: IconYoutube },
  { key: 'table', Icon: IconTable },
  { key: 'callout', Icon: IconLightbulb },
] as const

/**
 * Each key needs one text, such as 'guides.editor.help.tips.size' for 'size'.
 */
const GUIDE_HELP_TIPS = ['structure', 'size', 'draft', 'publish'] as const

/**
 * Holds no state of its own: the parent decides when it is open and must react to `onClose`.
 */
export function GuideEditorHelp({ open, onClose }: { open: boolean; onClose: () => void }) {
  const { t } = useTranslation()
  return (
    <Modal open={open} onClose={onClose} size="m" title={t('guides.editor.help.title')}>
      <div className={styles.help}>
        <p>{t('guides.editor.help.intro')}</p>
        <section>
          <h3>{t('guides.editor.help.blocks_title')}</h3>
          <ul className={styles.blocks}>
            {GUIDE_HELP_BLOCKS.map(({ key, Icon }) => (
              <li key={key}>
                <Icon size={32} className={styles.icon} aria-hidden />
                <div>
                  <strong>{t(`guides.editor.help.${key}.name`)}</strong>
                  <p>{t(`guides.editor.help.${key}.text`)}</p>
                </div>
              </li>
            ))}
          </ul>
        </section>
        <section>
          <h3>{t('guides.editor.help.tips_title')}</h3>
          <ul className={styles.tips}>
            {GUIDE_HELP_TIPS.map((key) => (
              <li key={key}>{t(`guides.editor.help.tips.${key}`)}</li>
            ))}
          </ul>
        </section>
      </div>
    </Modal>
  )
}
