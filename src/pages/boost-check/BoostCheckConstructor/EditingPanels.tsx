/*
 * Lays out the form and the preview as two accordion items that can be open together and both
 * start expanded. It keeps no state of its own: the contents arrive as finished nodes, and the
 * type of the edited node only affects the header of the form.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Accordion } from '@/components/Accordion/Accordion'
import { ActionButton } from '@/components/IconButton/ActionButton'
import { IconEdit } from '@/components/icons/IconEdit'
import { IconEye } from '@/components/icons/IconEye'
import { IconRefresh } from '@/components/icons/IconRefresh'
import type { SchemaNodeType } from '../tree/nodes'

interface EditingPanelsProps {
  /**
   * Undefined while no node is selected; the form's item then has its general title and offers no
   * reset button.
   */
  editedType: SchemaNodeType | undefined
  onReset: () => void
  detail: ReactNode
  preview: ReactNode
}

export function EditingPanels({ editedType, onReset, detail, preview }: EditingPanelsProps) {
  const { t } = useTranslation()
  const resetLabel = t('boost_check_constructor.edit_panel.reset')

  return (
    <Accordion
      variant="separated"
      allowMultiple
      defaultExpanded={['edit', 'preview']}
      items={[
        {
          id: 'edit',
          icon: <IconEdit />,
          title: editedType
            ? t('boost_check_constructor.edit_panel.edit_item', { type: editedType })
            : t('boost_check_constructor.edit_panel.title'),
          actions: editedType && <ActionButton icon={<IconRefresh />} label={resetLabel} onClick={onReset} />,
          content: detail,
        },
        { id: 'preview', icon: <IconEye />, title: t('boost_check_constructor.preview_panel.title'), content: preview },
      ]}
    />
  )
}
