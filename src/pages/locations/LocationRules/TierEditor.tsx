/*
 * Edits the classes that spots can have: name, description, colour and order, plus adding and
 * deleting. The state and requests live in useTierEditor; this component draws its rows and passes
 * each edit back. Typed values are kept apart from the loaded classes, by class id, and laid over
 * them for display until the save button sends them. Moving, adding and deleting have handlers of
 * their own. Spots are read only to tell how many would lose their class when one is deleted.
 */
import { useQuery } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { ColorPicker } from '@/components/ColorPicker/ColorPicker'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { IconButton } from '@/components/IconButton/IconButton'
import { RemoveButton } from '@/components/IconButton/RemoveButton'
import { IconChevron } from '@/components/icons/IconChevron'
import { IconPlus } from '@/components/icons/IconPlus'
import { TextField } from '@/components/TextField/TextField'
import { singleClick } from '@/utils/singleClick'
import { allSpotsQuery } from '../queries'
import styles from './EditorTable.module.css'
import { SectionActions } from './RulesSection'
import { MAX_TIERS, typedTierName } from './tierRules'
import { useTierEditor } from './useTierEditor'

/** What the badge of a class without a colour looks like. */
const UNSET_COLOR = '#a0aec0'

export function TierEditor() {
  const { t } = useTranslation()
  // While isRearranging is set, the arrows and the add button are disabled, so a second change of
  // order cannot start from positions that are about to change. The text and colour fields stay
  // usable.
  const { tiers, fields, edit, isRearranging, canSave, add, save, move, removal } = useTierEditor()
  // Undefined until the spots have loaded, and the delete buttons stay disabled for that long.
  // Otherwise the question could call a class unused when it is not.
  const spots = useQuery(allSpotsQuery).data?.data
  // Feeds the confirmation. With spots in classes A, B and A, asking to delete A gives a count of
  // 2 and the wording for a class in use; a count of 0 picks the other wording. Both names are
  // also the placeholders of the translated text, so they cannot be renamed here alone.
  const doomed = {
    tier: removal.target?.name,
    count: spots?.filter(({ tier }) => tier?.id === removal.target?.id).length ?? 0,
  }

  // With no classes the table is left out, headings included, but the add button remains so that
  // the first one can be made. At MAX_TIERS that button is disabled. The confirmation stays
  // mounted and takes its open state from removal.modalProps.
  return (
    <>
      {tiers.length > 0 && (
        <table className={styles.table} data-kind="tiers">
          <thead>
            <tr>
              <td />
              <th>{t('locations.tierName')}</th>
              <th>{t('locations.tierDescription')}</th>
              <th>{t('locations.spotColor')}</th>
              <td />
            </tr>
          </thead>
          <tbody>
            {tiers.map((tier, index) => {
              // Edits win over loaded values, field by field: a class with only its colour changed
              // still shows its loaded name and description. A class without edits has no entry,
              // and spreading undefined adds nothing. Description and colour may be unset, so the
              // inputs below fall back to an empty string and UNSET_COLOR; neither fallback is
              // stored unless the user changes the field.
              const { name, description, color } = { ...tier, ...fields[tier.id] }
              // Uses the loaded name, not the one being typed, so the labels read out for a row's
              // controls do not change with each keystroke.
              const named = { tier: tier.name }
              const title = t('locations.tierTitle', named)
              return (
                <tr key={tier.id}>
                  <td className={styles.arrows}>
                    <IconButton
                      variant="ghost"
                      size="xs"
                      icon={<IconChevron direction="up" />}
                      aria-label={t('locations.tierMoveUp', named)}
                      disabled={isRearranging || index === 0}
                      onClick={() => move(tier, -1)}
                    />
                    <IconButton
                      variant="ghost"
                      size="xs"
                      icon={<IconChevron direction="down" />}
                      aria-label={t('locations.tierMoveDown', named)}
                      disabled={isRearranging || index === tiers.length - 1}
                      onClick={() => move(tier, 1)}
                    />
                  </td>
                  <td>
                    <TextField
                      size="s"
                      aria-label={`${title}: ${t('locations.tierName')}`}
                      value={name}
                      onChange={(text) => edit(tier, 'name', typedTierName(text, name))}
                    />
                  </td>
                  <td className={styles.wide}>
                    <TextField
                      size="s"
                      aria-label={`${title}: ${t('locations.tierDescription')}`}
                      placeholder={t('locations.tierDescriptionPlaceholder')}
                      maxLength={80}
                      value={description ?? ''}
                      onChange={(text) => edit(tier, 'description', text)}
                    />
                  </td>
                  <td>
                    <ColorPicker
                      size="s"
                      value={color ?? UNSET_COLOR}
                      onChange={(picked) => edit(tier, 'color', picked)}
                    />
                  </td>
                  <td>
                    {/* The question says how many spots lose their class. */}
                    <RemoveButton
                      aria-label={t('locations.tierDelete', named)}
                      disabled={!spots}
                      onClick={() => removal.request(tier)}
                    />
                  </td>
                </tr>
              )
            })}
          </tbody>
        </table>
      )}
      <SectionActions>
        <Button
          size="s"
          variant="secondary"
          startIcon={<IconPlus />}
          disabled={isRearranging || tiers.length >= MAX_TIERS}
          onClick={singleClick(add)}
        >
          {t('locations.tierAdd')}
        </Button>
        <Button size="s" disabled={!canSave} onClick={save}>
          {t('locations.save')}
        </Button>
      </SectionActions>
      <ConfirmModal
        {...removal.modalProps}
        variant="danger"
        title={t('locations.tierDeleteTitle', { tier: doomed.tier })}
        message={doomed.count > 0 ? t('locations.tierDeleteUsed', doomed) : t('locations.tierDeleteUnused')}
        confirmLabel={t('locations.tierDeleteConfirm')}
      />
    </>
  )
}
