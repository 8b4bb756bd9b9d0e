/*
 * Shows the form for the selected schema node, or an empty state when there is none. The node's
 * type picks the set of fields, and those fields and the footer work on one form object handed in
 * by the parent. Confirming runs the form's own save, while deleting is left to the parent's
 * callback.
 */
import type { Ref } from 'react'
import { useTranslation } from 'react-i18next'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconCheck } from '@/components/icons/IconCheck'
import { IconEdit } from '@/components/icons/IconEdit'
import { IconTrash } from '@/components/icons/IconTrash'
import { TextButton } from '@/components/TextButton/TextButton'
import { singleClick } from '@/utils/singleClick'
import type { SchemaNodeType } from '../tree/nodes'
import styles from './DetailPanel.module.css'
import { AttributeFields, OptionFields, SectionFields, type NodeFieldsProps } from './NodeFields'

/**
 * The keys must match the node types, since the type is used directly as the index. All three
 * components take the same props, so one element can render whichever is picked.
 */
const FIELD_SETS = { section: SectionFields, attribute: AttributeFields, option: OptionFields }

interface DetailPanelProps extends NodeFieldsProps {
  /** Absent while nothing is selected. */
  type: SchemaNodeType | undefined
  /**
   * Disables both buttons and changes the confirm label; the fields themselves stay editable.
   */
  isLoading: boolean
  onDelete: () => void
  /** The form, while there is one. */
  ref?: Ref<HTMLDivElement>
}

export function DetailPanel({ type, form, boostCheckPartyId, isLoading, onDelete, ref }: DetailPanelProps) {
  const { t } = useTranslation()
  // This return has to stay below the hook call, because React needs the same hooks in the same
  // order on each render. It also narrows the type for the lookup that follows.
  if (!type) {
    return (
      <EmptyState
        icon={<IconEdit />}
        title={t('boost_check_constructor.detail_panel.empty_title')}
        description={t('boost_check_constructor.detail_panel.empty_text')}
      />
    )
  }

  // Going from a section to an option swaps the component, so React mounts new fields. Between two
  // options the same fields stay mounted and only their values change.
  const Fields = FIELD_SETS[type]
  return (
    <div ref={ref} className={styles.form}>
      <Fields form={form} boostCheckPartyId={boostCheckPartyId} />
      <div className={styles.footer}>
        {form.canDelete && (
          <TextButton variant="danger" size="s" startIcon={<IconTrash />} disabled={isLoading} onClick={onDelete}>
            {t('boost_check_constructor.detail_panel.actions.delete')}
          </TextButton>
        )}
        <TextButton
          variant="success"
          size="s"
          startIcon={<IconCheck />}
          disabled={isLoading || !form.canSave}
          onClick={singleClick(form.handleSave)}
          className={styles.confirm}
        >
          {t(`boost_check_constructor.detail_panel.actions.${isLoading ? 'saving' : 'confirm'}`)}
        </TextButton>
      </div>
    </div>
  )
}
