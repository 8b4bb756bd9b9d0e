import { useState } from 'react'
import type { BoostCheckSection } from '@/api/records/boostCheck'
import type { FormErrors } from '@/components/form/types'
import { isNewNode, locateNode, treeIdOf, type SelectedSchemaNode } from '../tree/nodes'
import { newNodeForm, toSchemaNodeForm, validateSchemaNode, type SchemaNodeFormData } from './nodeForm'

interface NodeFormState {
  /** The node and its stored content, as they were when the values were loaded. */
  origin: string
  data: SchemaNodeFormData
  errors: FormErrors
  isChanged: boolean
}

export type SchemaNodeForm = ReturnType<typeof useSchemaNodeForm>

/** Starts over when another node is selected, or when this one comes back from the server changed. */
export function useSchemaNodeForm(
  selected: SelectedSchemaNode | undefined,
  tree: BoostCheckSection[] | undefined,
  onSave: (node: SelectedSchemaNode, values: SchemaNodeFormData, loaded: SchemaNodeFormData) => void,
) {
  const record = selected && locateNode(tree, treeIdOf(selected))?.record
  const isNew = selected !== undefined && isNewNode(selected)
  const isGone = selected !== undefined && !isNew && !record
  // Without the children: reordering them is no reason to drop what is being typed.
  const origin = JSON.stringify([selected, { ...record, attributes: undefined, options: undefined }])
  const loaded: NodeFormState = {
    origin,
    data: record ? toSchemaNodeForm(record) : newNodeForm(selected?.type),
    errors: {},
    isChanged: false,
  }

  const [state, setState] = useState(loaded)
  // Of a node deleted meanwhile, what was typed stays.
  if (state.origin !== origin && !isGone) setState(loaded)

  function handleFieldChange<Name extends keyof SchemaNodeFormData>(name: Name, value: SchemaNodeFormData[Name]) {
    setState(({ data, errors: { [name]: _, ...errors }, ...rest }) => ({
      ...rest,
      data: { ...data, [name]: value },
      errors,
      isChanged: true,
    }))
  }

  function handleSave() {
    if (!selected) return
    const errors = validateSchemaNode(state.data, selected.type)
    setState({ ...state, errors })
    if (Object.keys(errors).length === 0) onSave(selected, state.data, loaded.data)
  }

  function handleReset() {
    if (record) setState({ ...loaded, errors: state.errors })
  }

  return {
    data: state.data,
    errors: state.errors,
    canSave: isNew || state.isChanged,
    canDelete: selected !== undefined && !isNew,
    handleFieldChange,
    handleSave,
    handleReset,
  }
}
