/*
 * Edits the clan's booking rules as one form with a save button. The loaded settings are converted
 * to form values and handed to useDraft, which holds the edits; on save they are converted back,
 * rebased on a fresh read and sent as a whole record. The record sent then goes into the cache, so
 * the form has its new starting point without waiting for the refetch. Some limits are stored in
 * minutes but edited in hours, which is why settings and form have separate shapes.
 */
import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { DEFAULT_SPOT_SETTINGS, ErrorCode, SPOT_SETTINGS_BOUNDS as BOUNDS, type SpotSettings } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { applyAnswer } from '@/api/invalidation'
import { mapSpotsApi } from '@/api/mapSpots'
import { Alert } from '@/components/Alert/Alert'
import { Button } from '@/components/Button/Button'
import { NumberField } from '@/components/NumberField/NumberField'
import { TextButton } from '@/components/TextButton/TextButton'
import { useToast } from '@/components/Toast/useToast'
import { type DraftSave, useDraft } from '@/hooks/useDraft'
import { rebase } from '@/utils/records'
import { mapKeys, spotSettingsQuery } from '../queries'
import { useFailureToast } from '../useFailureToast'
import { SectionActions } from './RulesSection'
import {
  formToSettings,
  isSettingsFormChanged,
  type SettingsForm,
  settingsToForm,
  SPOT_SETTINGS_FIELDS,
} from './settingsForm'
import styles from './SpotSettingsForm.module.css'

/**
 * Both are taken at the click: the settings as they stood then, and the callback that marks that
 * state of the draft as saved.
 */
interface SettingsSave extends Pick<DraftSave<SettingsForm>, 'markSaved'> {
  changed: SpotSettings
}

export function SpotSettingsForm() {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const client = useQueryClient()
  const { data: loaded, isFetched, isFetching, refetch } = useQuery(spotSettingsQuery)
  // The defaults only give the disabled fields something to show. Code that must know whether the
  // rules really loaded checks loaded instead.
  const settings = loaded ?? DEFAULT_SPOT_SETTINGS
  const { values: form, draft } = useDraft(settingsToForm(settings))

  const save = useMutation({
    // The whole record is sent, and another leader may have changed other rules since it was read.
    async mutationFn({ changed }: SettingsSave) {
      const latest = await mapSpotsApi.getSettings()
      // Three versions meet here: what the form was based on, what the user made of it, and what
      // the server holds now. A rule this user left alone should keep the value another leader
      // gave it.
      const body = rebase(settings, changed, latest)
      await mapSpotsApi.updateSettings({ body })
      // Returned so that onSuccess caches what was really sent, including the other leaders'
      // changes, and not just this form's values.
      return body
    },
    onSuccess(saved, { markSaved }) {
      // Runs before the cache changes, so the draft is already settled when the form gets its new
      // base values.
      markSaved()
      showToast('success', t('locations.rulesSaved'))
      return applyAnswer(client, spotSettingsQuery.queryKey, () => saved)
    },
    onError: useFailureToast({ [ErrorCode.MAP_SPOT_RULES_CONFLICT]: 'locations.errors.rulesConflict' }),
    // Runs after failures too: after a conflict the form should compare with the rules as they are
    // now.
    onSettled: () => void client.invalidateQueries({ queryKey: mapKeys.settings }),
  })
  // Until the clan's rules have loaded the fields hold the defaults, and saving would write those over them.
  const canSave = loaded !== undefined && isSettingsFormChanged(form, loaded) && !save.isPending

  // Spread last on each field, so that value, disabled and onChange come from here. An emptied
  // field reports undefined, which is a valid draft value.
  const bind = (key: keyof SettingsForm) => ({
    value: form[key],
    disabled: !loaded,
    onChange: (value: number | undefined) => draft.setAt(key, value),
  })
  // Hours move in halves, and the bounds for the longest claim are divided by 60 to match: a bound
  // of 90 minutes would become 1.5. There is no placeholder here, so the limit fields keep their
  // own text for "no limit" when this is spread over them.
  const inHours = { step: 0.5, suffix: ` ${t('locations.hoursShort')}` }
  // An empty minutes field means that the feature is off, and the placeholder says so.
  const inMinutes = { step: 5, suffix: ` ${t('locations.minutesShort')}`, placeholder: t('locations.settingOff') }

  return (
    <>
      {isFetched && !loaded && (
        <Alert
          color="danger"
          actions={
            <TextButton disabled={isFetching} onClick={() => void refetch()}>
              {t('common.page_error.retry')}
            </TextButton>
          }
        >
          {t('locations.errors.default')}
        </Alert>
      )}
      <div className={styles.fields}>
        {SPOT_SETTINGS_FIELDS.map(({ key, label, unit }) => (
          <NumberField
            key={key}
            label={t(label)}
            min={0}
            placeholder={t('locations.ruleNoLimit')}
            {...(unit > 1 && inHours)}
            {...bind(key)}
          />
        ))}
        <NumberField
          label={t('locations.settingDaysAhead')}
          {...BOUNDS.bookingDaysAhead}
          suffix={` ${t('locations.daysShort')}`}
          {...bind('bookingDaysAhead')}
        />
        <NumberField
          label={t('locations.settingMaxClaim')}
          min={BOUNDS.maxClaimMinutes.min / 60}
          max={BOUNDS.maxClaimMinutes.max / 60}
          {...inHours}
          {...bind('maxClaimHours')}
        />
        <NumberField
          label={t('locations.settingNoShow')}
          {...BOUNDS.noShowMinutes}
          {...inMinutes}
          {...bind('noShowMinutes')}
        />
        <NumberField
          label={t('locations.settingReminder')}
          {...BOUNDS.reminderMinutes}
          {...inMinutes}
          {...bind('reminderMinutes')}
        />
      </div>
      <SectionActions>
        <Button
          size="s"
          disabled={!canSave}
          onClick={() =>
            save.mutate({ changed: formToSettings(form, settings), markSaved: draft.startSave().markSaved })
          }
        >
          {t('locations.save')}
        </Button>
      </SectionActions>
    </>
  )
}
