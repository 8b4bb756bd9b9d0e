/*
 * Reads the saved Mumble setting and edits it in one form, which both the save button and the
 * on/off switch submit. The query result passes through toSettingForm into the form, the fields
 * are wired up by bind, and a submission ends in the update mutation. The status pill shows the
 * saved value while the switch shows the form's, so the two can differ until the saved setting
 * catches up.
 */
import { useQuery } from '@tanstack/react-query'
import { useId } from 'react'
import { useTranslation } from 'react-i18next'
import type { MumbleBotSetting } from '@/api/records/mumble'
import { Alert } from '@/components/Alert/Alert'
import { Button } from '@/components/Button/Button'
import { Divider } from '@/components/Divider/Divider'
import { submitQuietly } from '@/components/form/submitQuietly'
import { useFormController } from '@/components/form/useFormController'
import { Label } from '@/components/Label/Label'
import { NumberField } from '@/components/NumberField/NumberField'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { Status } from '@/components/Status/Status'
import { Switch } from '@/components/Switch/Switch'
import { Textarea } from '@/components/Textarea/Textarea'
import { TextField } from '@/components/TextField/TextField'
import { Typography } from '@/components/Typography/Typography'
import { repeatRender } from '@/utils/repeatRender'
import { singleClick } from '@/utils/singleClick'
import styles from './ConfigCard.module.css'
import { MumbleCard } from './MumbleCard'
import { mumbleSettingQuery, useMumbleSettingMutation } from './queries'
import { DEFAULT_PORT, toSettingForm } from './settingForm'

/**
 * Port numbers are 16 bits wide, so the highest is 2^16 - 1.
 */
const MAX_PORT = 65535

export function ConfigCard() {
  const { t } = useTranslation()
  const switchId = useId()
  // Fetched without data means the first read failed: the alert appears above the fields. The
  // skeleton is limited to the time before the first result, so a later attempt after a failure
  // does not take the fields away.
  const { data, dataUpdatedAt, isLoading, isFetched } = useQuery(mumbleSettingQuery)
  const { updateMutation } = useMumbleSettingMutation()
  // On the first render data may be undefined, so toSettingForm has to yield usable values without
  // a setting. The time of the read is handed over along with the values.
  const form = useFormController({
    initialValues: toSettingForm(data?.meta),
    readAt: dataUpdatedAt,
    // Returning the promise of mutateAsync, rather than calling mutate, lets the form follow the
    // save to its end.
    onSubmit: (values, { over }) => updateMutation.mutateAsync({ values, over }),
  })
  const { values, isSubmitting } = form
  // The switch shares this rule with the button because flipping it saves too. A host with an
  // empty certificate disables both.
  const cannotSave = isSubmitting || !values.host || !values.certificate
  const isActive = data?.meta?.isActive

  // The type parameter keeps value and onChange on the type of the same field. The port field
  // passes its own onChange after the spread, which replaces this one and turns a missing number
  // into DEFAULT_PORT.
  const bind = <Name extends keyof MumbleBotSetting>(name: Name) => ({
    value: values[name],
    onChange: (value: MumbleBotSetting[Name]) => form.setFieldValue(name, value),
    disabled: isSubmitting,
  })

  // Flipping the switch submits the whole form, so unsaved edits in the other fields are sent
  // along. The field is set before the submission so that the new isActive is part of it.
  function switchBot(isOn: boolean) {
    form.setFieldValue('isActive', isOn)
    submitQuietly(form)
  }

  return (
    <MumbleCard
      title={t('mumble_bot.config.title')}
      description={t('mumble_bot.config.description')}
      status={
        <Status pill variant="filled" color={isActive ? 'success' : 'default'}>
          {t(isActive ? 'mumble_bot.status.active' : 'mumble_bot.status.inactive')}
        </Status>
      }
    >
      {isFetched && !data && <Alert color="danger">{t('mumble_bot.load_error')}</Alert>}
      {isLoading && !isFetched ? (
        repeatRender(3, () => <Skeleton variant="text" width="100%" height={40} />)
      ) : (
        <>
          <div className={styles.address}>
            <TextField
              label={t('mumble_bot.config.host')}
              placeholder="mumble.example.com"
              autoComplete="off"
              {...bind('host')}
            />
            <NumberField
              label={t('mumble_bot.config.port')}
              min={1}
              max={MAX_PORT}
              precision={0}
              hideControls
              {...bind('port')}
              onChange={(port) => form.setFieldValue('port', port ?? DEFAULT_PORT)}
            />
          </div>
          <TextField
            type="password"
            withPasswordToggle
            // "off" would not stop the browser from filling in the user's own sign-in password.
            autoComplete="new-password"
            label={t('mumble_bot.config.password')}
            placeholder={t('mumble_bot.config.password_placeholder')}
            {...bind('password')}
          />
          <Textarea
            rows={4}
            className={styles.secret}
            autoComplete="off"
            spellCheck={false}
            label={t('mumble_bot.config.certificate')}
            placeholder={t('mumble_bot.config.certificate_placeholder')}
            {...bind('certificate')}
          />
        </>
      )}
      <Divider className={styles.divider} />
      <div className={styles.switchRow}>
        <div>
          <Label htmlFor={switchId}>{t('mumble_bot.config.toggle_label')}</Label>
          <Typography tag="div" type="xs-body" color="tertiary">
            {t('mumble_bot.config.toggle_hint')}
          </Typography>
        </div>
        <Switch id={switchId} checked={values.isActive} disabled={cannotSave} onChange={switchBot} />
      </div>
      <Button size="s" className={styles.save} disabled={cannotSave} onClick={singleClick(() => submitQuietly(form))}>
        {t(isSubmitting ? 'common.states.loading' : 'common.actions.save')}
      </Button>
    </MumbleCard>
  )
}
