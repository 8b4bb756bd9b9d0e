/*
 * Binds the event type select to the form's `partyEventTypeId`. Options come from a shared hook:
 * ordinary types get a picture and a delete icon, while the action entry gets a plus sign and
 * leads to adding a type. Adding and deleting are left to the parent through callbacks.
 */
import { useTranslation } from 'react-i18next'
import { useField } from '@/components/form/useField'
import { IconTrash } from '@/components/icons/IconTrash'
import { SelectField, type SelectOption } from '@/components/SelectField/SelectField'
import { ADD_NEW_OPTION_VALUE, usePartyEventTypeOptions } from '@/hooks/usePartyEventTypeOptions'

interface PartyEventTypeFieldProps {
  onAddNewType: () => void
  onDeleteType: (id: number) => void
  isAddingType: boolean
}

export function PartyEventTypeField({ onAddNewType, onDeleteType, isAddingType }: PartyEventTypeFieldProps) {
  const { t } = useTranslation()
  const field = useField<string>('partyEventTypeId')
  const options = usePartyEventTypeOptions().map(({ value, label, imageUrl, isAction }): SelectOption => {
    if (isAction) return { value, label, avatar: { text: '+' } }
    return {
      value,
      label,
      avatar: { src: imageUrl, text: label },
      endIcon: <IconTrash />,
      endIconLabel: t('common.actions.delete'),
      // Option values are text, whereas the delete request takes a numeric id.
      onEndIconClick: () => onDeleteType(Number(value)),
    }
  })

  // Picking the action entry calls the parent and leaves the form's value as it was, so the marker
  // never becomes a type id. A cleared choice is stored as an empty string, which the `required`
  // rule refuses.
  return (
    <SelectField
      showAvatar
      avatarShape="square"
      label={t('party_events.modal.fields.type')}
      options={options}
      disabled={isAddingType}
      value={field.value}
      error={isAddingType ? undefined : field.error}
      onBlur={field.onBlur}
      onChange={(value) => (value === ADD_NEW_OPTION_VALUE ? onAddNewType() : field.setValue(value ?? ''))}
    />
  )
}
