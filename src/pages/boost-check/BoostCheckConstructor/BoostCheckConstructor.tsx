/*
 * Edits the tree of one schema: a section, attribute or option is picked in the tree and changed
 * in a form that sits with a preview. The selected node is the shared state: the tree sets it, the
 * form is built from it, and a finished creation or deletion clears it if it is still the one
 * selected. Saves, moves and deletions go through one mutations hook, whose pending flag marks the
 * form and the confirmation as busy. On a narrow layout the tree and the editor take turns, and
 * the selection or the preview flag decides which one is in view.
 */
import { CharacterClass } from '@tarnwick/common'
import { useQuery } from '@tanstack/react-query'
import { useEffect, useReducer, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useParams } from 'react-router'
import { serverErrorStatus } from '@/api/errors'
import { Button } from '@/components/Button/Button'
import { Card } from '@/components/Card/Card'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconChevron } from '@/components/icons/IconChevron'
import { IconEye } from '@/components/icons/IconEye'
import { IconRefresh } from '@/components/icons/IconRefresh'
import { Page } from '@/components/Page/Page'
import { useDetailInFront } from '@/hooks/useDetailInFront'
import { useIsMobileLayout } from '@/hooks/useIsMobileLayout'
import { useStableHandlers } from '@/hooks/useStableHandlers'
import { cx } from '@/utils/cx'
import { focusableElements, isFocusVisible } from '@/utils/focus'
import { DetailPanel } from '../detail/DetailPanel'
import { useSchemaNodeForm } from '../detail/useSchemaNodeForm'
import { PreviewPanel } from '../preview/PreviewPanel'
import { schemaQuery, sectionsQuery } from '../queries'
import { MoveButtons } from '../tree/MoveButtons'
import { reorderingOf, type NodeMove } from '../tree/moves'
import { isAddedBeside, isNewNode, isSameNode, type SelectedSchemaNode } from '../tree/nodes'
import { SchemaTree } from '../tree/SchemaTree'
import styles from './BoostCheckConstructor.module.css'
import { ConstructorHeader } from './ConstructorHeader'
import { EditingPanels } from './EditingPanels'
import { useSchemaMutations } from './useSchemaMutations'

export function BoostCheckConstructor() {
  const { t } = useTranslation()
  const { schemaId = '' } = useParams()
  const isNarrow = useIsMobileLayout()
  const { data: schema, error } = useQuery(schemaQuery(schemaId))
  const tree = useQuery(sectionsQuery(schemaId))
  const sections = tree.data

  const [selected, setSelected] = useState<SelectedSchemaNode>()
  // Holds the node that was selected when deletion was requested, so confirming removes that one
  // even if the selection has changed by then.
  const [deleteConfirmation, setDeleteConfirmation] = useState<SelectedSchemaNode>()
  const [previewClass, setPreviewClass] = useState<CharacterClass>(CharacterClass.PHOENIX_KNIGHT)
  // Needed on a narrow layout, where it brings up the editor without any node selected. A wide
  // layout shows both columns whatever its value.
  const [isPreviewing, setPreviewing] = useState(false)
  // By the time a node has been added or deleted, the user may be typing in another one's form.
  const mutations = useSchemaMutations(schemaId, (finished) =>
    setSelected((current) => (current && isSameNode(finished, current) ? undefined : current)),
  )
  const form = useSchemaNodeForm(selected, sections, mutations.save)
  // Example for a narrow layout: nothing is selected and the preview button is pressed, so this
  // turns true, the tree is hidden and the editor appears.
  const isEditing = selected !== undefined || isPreviewing
  useDetailInFront(isNarrow && isEditing)

  const formRef = useRef<HTMLDivElement>(null)
  // A counter rather than a flag, so each press runs the effect below, even when the selection
  // stays the same. It starts at 0, which keeps the first render from moving the focus.
  const [plusPresses, countPlusPress] = useReducer((count: number) => count + 1, 0)
  // From a plus it is a long way by Tab to the form that it opens, past the rest of the tree.
  useEffect(() => {
    // Moves the focus only while it is visibly shown, so a plus pressed with the mouse need not
    // pull it away. A form with nothing to focus is left alone.
    if (plusPresses > 0 && formRef.current && isFocusVisible()) focusableElements(formRef.current)[0]?.focus()
  }, [plusPresses])

  const { handleSelect, handleNodeMove } = useStableHandlers({
    handleSelect(node: SelectedSchemaNode) {
      if (isNewNode(node)) countPlusPress()
      // The updater compares the node with the selection at the moment it is applied, not with the
      // one from an earlier render.
      setSelected((current) => {
        // The same plus pressed again keeps what is being typed. Once that is on its way, it asks for the next node.
        const isRepeated = current && isAddedBeside(current, node) && !mutations.isSending(current)
        // Example: a plus creates node A, and pressing it again brings node B. While A is unsent,
        // A itself is returned and the state does not change; once A is being sent, B takes its
        // place.
        return isRepeated ? current : node
      })
    },
    handleNodeMove(move: NodeMove) {
      // A move that gives no reordering of the loaded sections is dropped here, without a request.
      // The result serves only as a check, because the mutation works out the order again from the
      // stored tree.
      if (reorderingOf(sections, move)) mutations.reorder(move)
    },
  })

  // Both states have to be cleared: either one alone would keep `isEditing` true and the tree
  // hidden on a narrow layout.
  function backToTree() {
    setSelected(undefined)
    setPreviewing(false)
  }

  const handleDeleteRequest = () => setDeleteConfirmation(selected)
  const handleCancelDelete = () => setDeleteConfirmation(undefined)

  function handleConfirmDelete() {
    // The dialog closes as soon as the request has been started. The selection is left alone here,
    // because the callback given to the mutations clears it once the deletion is done.
    if (deleteConfirmation) mutations.remove(deleteConfirmation)
    setDeleteConfirmation(undefined)
  }

  // The early returns come after all the hooks, since React needs the same hooks in the same order
  // on each render.
  if (tree.isLoading) {
    return (
      <div aria-busy>
        <EmptyState icon={<IconRefresh />} title={t('boost_check_constructor.loading')} />
      </div>
    )
  }

  // Only a schema that was not found replaces the page. After other errors it is still drawn with
  // whatever data there is.
  if (serverErrorStatus(error) === 404) return <EmptyState title={t('common.states.no_data')} />

  // The dialog's texts are built while it is closed too, so a fallback type keeps the translation
  // keys complete. For an option the title key ends in `option_title`.
  const deletedType = deleteConfirmation?.type ?? 'section'

  return (
    <Page>
      <ConstructorHeader schemaId={schemaId} schema={schema} />
      <div className={cx(styles.columns, !isNarrow && styles.wide)}>
        {/* Hidden, not unmounted: coming back finds the tree's search and folds as they were. */}
        <Card padding="s" className={styles.tree} hidden={isNarrow && isEditing}>
          {isNarrow && (
            <Button variant="secondary" size="s" startIcon={<IconEye />} onClick={() => setPreviewing(true)}>
              {t('boost_check_constructor.preview_panel.title')}
            </Button>
          )}
          <SchemaTree
            schemaName={schema?.name}
            sections={sections}
            selectedItem={selected}
            onSelectItem={handleSelect}
            onNodeMove={handleNodeMove}
          />
        </Card>
        <div className={styles.editor} hidden={isNarrow && !isEditing}>
          {isNarrow && (
            <div className={styles.navigation}>
              <Button
                variant="secondary"
                size="s"
                startIcon={<IconChevron direction="left" />}
                className={styles.back}
                onClick={backToTree}
              >
                {t('common.actions.back')}
              </Button>
              {selected && !isNewNode(selected) && (
                <MoveButtons
                  sections={sections}
                  node={selected}
                  disabled={mutations.isPending || tree.isFetching}
                  onMove={handleNodeMove}
                />
              )}
            </div>
          )}
          <EditingPanels
            editedType={selected?.type}
            onReset={form.handleReset}
            detail={
              <DetailPanel
                ref={formRef}
                type={selected?.type}
                form={form}
                boostCheckPartyId={schema?.partyId ?? undefined}
                isLoading={mutations.isPending}
                onDelete={handleDeleteRequest}
              />
            }
            preview={<PreviewPanel sections={sections} selectedClass={previewClass} onClassChange={setPreviewClass} />}
          />
        </div>
      </div>

      <ConfirmModal
        open={deleteConfirmation !== undefined}
        onClose={handleCancelDelete}
        onConfirm={handleConfirmDelete}
        variant="danger"
        isLoading={mutations.isPending}
        title={t(`boost_check_constructor.delete_confirmation.${deletedType}_title`)}
        message={t(`boost_check_constructor.delete_confirmation.${deletedType}_message`)}
        confirmLabel={t('boost_check_constructor.delete_confirmation.confirm')}
        confirmLoadingLabel={t('boost_check_constructor.delete_confirmation.deleting')}
        cancelLabel={t('boost_check_constructor.delete_confirmation.cancel')}
      />
    </Page>
  )
}
