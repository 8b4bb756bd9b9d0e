import { useQuery } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import type { MumbleBotSetting, MumbleSettingAnswer } from '@/api/records/mumble'
import { Alert } from '@/components/Alert/Alert'
import { Button } from '@/components/Button/Button'
import { Divider } from '@/components/Divider/Divider'
import { useReads } from '@/components/form/useReads'
import { NumberField } from '@/components/NumberField/NumberField'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { Status } from '@/components/Status/Status'
import { Switch } from '@/components/Switch/Switch'
import { Textarea } from '@/components/Textarea/Textarea'
import { TextField } from '@/components/TextField/TextField'
import { Typography } from '@/components/Typography/Typography'
import { useDraft } from '@/hooks/useDraft'
import { repeatRender } from '@/utils/repeatRender'
import { singleClick } from '@/utils/singleClick'
import styles from './ConfigCard.module.css'
import { MumbleCard } from './MumbleCard'
import { mumbleSettingQuery, useMumbleSettingMutation } from './queries'

const DEFAULT_PORT = 64738
const MAX_PORT = 65535

const toForm = (stored: MumbleSettingAnswer['meta']): MumbleBotSetting => ({
  isActive: stored?.isActive ?? false,
  host: stored?.host ?? '',
  port: stored?.port ?? DEFAULT_PORT,
  password: stored?.password ?? '',
  certificate: stored?.certificate ?? '',
})

export function ConfigCard() {
  const { t } = useTranslation()
  const read = useQuery(mumbleSettingQuery)
  const { data, isLoading, isFetched } = read
  const { mutate, isPending } = useMumbleSettingMutation().updateMutation
  const stored = data?.meta

  const source = useReads([read])
  const { values: form, draft } = useDraft(toForm(stored), source.isUpToDate)
  const cannotSave = isPending || source.isReading || !form.host || !form.certificate

  async function save() {
    if (!(await source.refresh())) return
    const { values } = draft.read()
    mutate(values, { onSuccess: () => draft.markSaved(values) })
  }

  function switchBot(isActive: boolean) {
    draft.setAt('isActive', isActive)
    void save()
  }

  return (
    <MumbleCard
      title={t('mumble_bot.config.title')}
      description={t('mumble_bot.config.description')}
      status={
        <Status pill variant="filled" color={stored?.isActive ? 'success' : 'default'}>
          {t(stored?.isActive ? 'mumble_bot.status.active' : 'mumble_bot.status.inactive')}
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
              disabled={isPending}
              value={form.host}
              onChange={(host) => draft.setAt('host', host)}
            />
            <NumberField
              label={t('mumble_bot.config.port')}
              min={1}
              max={MAX_PORT}
              precision={0}
              hideControls
              disabled={isPending}
              value={form.port}
              onChange={(port) => draft.setAt('port', port ?? DEFAULT_PORT)}
            />
          </div>
          <TextField
            type="password"
            withPasswordToggle
            // "off" would not stop the browser from filling in the user's own sign-in password.
            autoComplete="new-password"
            label={t('mumble_bot.config.password')}
            placeholder={t('mumble_bot.config.password_placeholder')}
            disabled={isPending}
            value={form.password}
            onChange={(password) => draft.setAt('password', password)}
          />
          <Textarea
            rows={4}
            className={styles.secret}
            autoComplete="off"
            spellCheck={false}
            label={t('mumble_bot.config.certificate')}
            placeholder={t('mumble_bot.config.certificate_placeholder')}
            disabled={isPending}
            value={form.certificate}
            onChange={(certificate) => draft.setAt('certificate', certificate)}
          />
        </>
      )}
      <Divider className={styles.divider} />
      <div className={styles.switchRow}>
        <div>
          <Typography tag="div" type="s-midi">
            {t('mumble_bot.config.toggle_label')}
          </Typography>
          <Typography tag="div" type="xs-body" color="tertiary">
            {t('mumble_bot.config.toggle_hint')}
          </Typography>
        </div>
        <Switch
          label={t('mumble_bot.config.toggle_label')}
          hideLabel
          checked={form.isActive}
          disabled={cannotSave}
          onChange={switchBot}
        />
      </div>
      <Button size="s" className={styles.save} disabled={cannotSave} onClick={singleClick(save)}>
        {t(isPending ? 'common.states.loading' : 'common.actions.save')}
      </Button>
    </MumbleCard>
  )
}
