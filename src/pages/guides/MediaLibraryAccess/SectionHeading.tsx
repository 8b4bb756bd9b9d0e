/*
 * Draws the heading row of a section: icon, title and action buttons. The actions are callbacks
 * that receive the section, so this component changes nothing by itself. Which buttons appear
 * depends on the section and on the callbacks it was given.
 */
import type { ReactElement } from 'react'
import { useTranslation } from 'react-i18next'
import type { MediaSection } from '@/api/records/media'
import { ActionButton } from '@/components/IconButton/ActionButton'
import { IconEdit } from '@/components/icons/IconEdit'
import { IconLock } from '@/components/icons/IconLock'
import { IconPlus } from '@/components/icons/IconPlus'
import { IconTrash } from '@/components/icons/IconTrash'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { mediaSectionIcon } from '@/components/icons/mediaSectionIcon'
import { Tooltip } from '@/components/Tooltip/Tooltip'
import { Typography } from '@/components/Typography/Typography'
import styles from './MediaLibrarySectionPanel.module.css'

type SectionAction = (section: MediaSection) => void

/**
 * The set of callbacks that travels from the manager through the panels to the heading.
 * onAddSubsection is optional, and leaving it out is how a panel hides the add button.
 */
export interface SectionActions {
  onEditSection: SectionAction
  onDeleteSection: SectionAction
  onAddSubsection?: SectionAction
}

interface SectionHeadingProps extends SectionActions {
  section: MediaSection
  isSubsection: boolean
}

export function SectionHeading({
  section,
  isSubsection,
  onEditSection,
  onDeleteSection,
  onAddSubsection,
}: SectionHeadingProps) {
  const { t } = useTranslation()

  // Binds the section to the action, so the callers below name just the icon, the label and the
  // callback. The click event is not passed on.
  const button = (icon: ReactElement, label: string, action: SectionAction, color?: 'danger') => (
    <ActionButton icon={icon} label={label} color={color} onClick={() => action(section)} />
  )

  // A subsection gets an h3 under its parent's h2, which keeps the page outline in order. A system
  // section can still be edited, but a lock takes the place of its delete button. The lock icon is
  // hidden from screen readers, so the span around it carries the label.
  return (
    <div className={styles.heading}>
      <IconWrapper icon={mediaSectionIcon(section.icon)} className={styles.icon} aria-hidden />
      <Typography
        tag={isSubsection ? 'h3' : 'h2'}
        type={isSubsection ? 'm-strong' : 'l-strong'}
        truncate
        className={styles.title}
      >
        {section.title}
      </Typography>
      {button(<IconEdit />, t('common.actions.edit'), onEditSection)}
      {section.isSystem ? (
        <Tooltip content={t('media_library_access.delete_system_section_tooltip')}>
          <span role="img" aria-label={t('common.actions.delete')} className={styles.lock}>
            <IconLock size={16} aria-hidden />
          </span>
        </Tooltip>
      ) : (
        button(<IconTrash />, t('common.actions.delete'), onDeleteSection, 'danger')
      )}
      {onAddSubsection && button(<IconPlus />, t('media_library_access.add_subsection'), onAddSubsection)}
    </div>
  )
}
