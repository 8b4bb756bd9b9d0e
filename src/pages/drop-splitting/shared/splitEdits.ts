import { useIsMutating } from '@tanstack/react-query'

/** Marks the saves that change a split: a period shared while one is on its way might be stored without it. */
export const SPLIT_EDIT_KEY = ['drop-split-edit']

export const useIsSplitBeingEdited = () => useIsMutating({ mutationKey: SPLIT_EDIT_KEY }) > 0
