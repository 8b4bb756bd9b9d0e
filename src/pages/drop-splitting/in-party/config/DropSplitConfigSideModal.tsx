/*
 * Edits a party's drop split settings in a side modal, or shows them locked with a warning when it
 * is read-only. The loaded config becomes the form's initial values, the bound fields change them
 * by name, and `submit` passes the filters, the config and the submission's `over` to the save
 * mutation. The form's live values also steer the layout: splitting all equally hides the boost
 * and points sections, which have no meaning then. The tab between main and additional members is
 * state of the modal and not part of the config.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { DropSplitFilterValue } from '@/api/records/dropSplit'
import type { InPartyDropSplitConfig } from '@/api/records/partySplit'
import { Alert } from '@/components/Alert/Alert'
import { BoundNumberField } from '@/components/form/BoundNumberField'
import { BoundSwitch } from '@/components/form/BoundSwitch'
import { FormSideModal } from '@/components/form/FormSideModal'
import type { Submission } from '@/components/form/types'
import { IconBalance } from '@/components/icons/IconBalance'
import { IconLeaderboard } from '@/components/icons/IconLeaderboard'
import { IconPercent } from '@/components/icons/IconPercent'
import { IconSliders } from '@/components/icons/IconSliders'
import { Tabs } from '@/components/Tabs/Tabs'
import { partyEventTypesQuery } from '@/hooks/usePartyEventTypeOptions'
import { useSaveConfig } from '../queries'
import { Note } from '../../shared/Note'
import { BoostSection } from './BoostSection'
import styles from './config.module.css'
import { configToValues, type ConfigValues } from './configForm'
import { Section } from './layout'
import { MemberTypeFields, type MemberType } from './MemberTypeFields'

interface DropSplitConfigSideModalProps {
  open: boolean
  onClose: () => void
  filters: DropSplitFilterValue
  /**
   * Null and undefined are treated alike: nothing is rendered until there is a config.
   */
  dropSplitConfig: InPartyDropSplitConfig | null | undefined
  readOnly?: boolean
}

export function DropSplitConfigSideModal({
  open,
  onClose,
  filters,
  dropSplitConfig,
  readOnly = false,
}: DropSplitConfigSideModalProps) {
  const { t } = useTranslation()
  // Kept outside the form values, so switching tabs does not count as a change to the settings.
  const [memberType, setMemberType] = useState<MemberType>('main')
  // The event types are requested once the modal is open, and an empty list is passed on until
  // they arrive.
  const partyEventTypes = useQuery({ ...partyEventTypesQuery, enabled: open }).data ?? []
  const save = useSaveConfig()
  // Has to stay below the hooks: the config may turn up in a later render, and React requires the
  // same hooks in the same order each time.
  if (!dropSplitConfig) return null

  // The first argument goes unused because the save works from the loaded config and `over`.
  async function submit(_: ConfigValues, { over }: Submission<ConfigValues>) {
    // The config is checked again because TypeScript does not carry the early return's narrowing
    // into a function declaration. The read-only check blocks a submit even though the footer with
    // its button is already hidden.
    if (dropSplitConfig && !readOnly) await save.mutateAsync({ filters, config: dropSplitConfig, over })
  }

  // Shared by both percentage fields, so that they keep the same step, icon and locked state.
  const percentField = { placeholder: '0', step: 1, startIcon: <IconPercent />, disabled: readOnly }
  // The children are a function so that they can read the current values: turning on `allEqually`
  // hides the two lower sections right away, before saving. `MemberTypeFields` has the member type
  // as its key, so React mounts it anew on a tab change and no local state of one tab carries over
  // to the other.
  return (
    <FormSideModal
      open={open}
      onClose={onClose}
      size="m"
      title={t('drop_split_config.header')}
      submitLabel={t('common.actions.save')}
      initialValues={configToValues(dropSplitConfig)}
      hideFooter={readOnly}
      onSubmit={submit}
    >
      {({ values }) => (
        <>
          {readOnly && <Alert color="warning">{t('drop_split_config.read_only_message')}</Alert>}
          <Section title={t('drop_split_config.distribution_mode')} icon={<IconBalance />}>
            <BoundSwitch<ConfigValues>
              name="allEqually"
              label={t('drop_split_config.all_equally')}
              disabled={readOnly}
            />
            <Note>{t('drop_split_config.all_equally_hint')}</Note>
          </Section>
          <Section title={t('drop_split_config.leadership_bonus')} icon={<IconLeaderboard />}>
            <div className={styles.pair}>
              <BoundNumberField<ConfigValues>
                {...percentField}
                name="plPercentage"
                label={t('drop_split_config.pl_percentage')}
              />
              <BoundNumberField<ConfigValues>
                {...percentField}
                name="pslPercentage"
                label={t('drop_split_config.psl_percentage')}
              />
            </div>
            <Note>{t('drop_split_config.percentage_hint')}</Note>
          </Section>
          {!values.allEqually && (
            <>
              <BoostSection disabled={readOnly} />
              <Section title={t('drop_split_config.points_configuration')} icon={<IconSliders />}>
                <Tabs
                  fullWidth
                  aria-label={t('drop_split_config.points_configuration')}
                  items={[
                    { value: 'main', label: t('drop_split_config.main_members') },
                    { value: 'additional', label: t('drop_split_config.additional_members') },
                  ]}
                  value={memberType}
                  onChange={setMemberType}
                />
                <MemberTypeFields
                  key={memberType}
                  memberType={memberType}
                  partyEventTypes={partyEventTypes}
                  disabled={readOnly}
                />
              </Section>
            </>
          )}
        </>
      )}
    </FormSideModal>
  )
}
