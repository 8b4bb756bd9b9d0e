/*
 * Lets an admin switch the features of a clan on or off, leaving out those that are run as
 * services. What is stored is the list of disabled features, so turning one on removes it from the
 * list and turning one off adds it. A switch starts the save, which reads the stored list, sends
 * the changed one and passes the answer to applyTenantDetail.
 */
import { Feature, isFeatureEnabled, SERVICE_FEATURES } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { adminApi } from '@/api/admin'
import { readNow } from '@/api/readLatest'
import type { Tenant } from '@/api/records/tenant'
import { IconTile } from '@/components/IconTile/IconTile'
import { toneClass } from '@/components/styles/tone'
import { Switch } from '@/components/Switch/Switch'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { tenantQuery, tenantWrites, useApplyTenantDetail } from '../queries'
import styles from './ClanFeatures.module.css'
import { FEATURE_ICONS } from './featureIcons'

/**
 * Worked out once when the module loads, in the order in which the enum declares its features.
 */
const SECTIONS = Object.values(Feature).filter((feature) => !SERVICE_FEATURES.includes(feature))

export function ClanFeatures({ tenant }: { tenant: Tenant }) {
  const { t } = useTranslation()
  const { slug } = tenant
  const applyTenantDetail = useApplyTenantDetail(slug)

  const save = useMutationWithToast({
    scope: tenantWrites(slug),
    // The list goes back whole, with the services that this tab doesn't show, so it starts from what is stored now.
    mutationFn: async ({ feature, isOn }: { feature: Feature; isOn: boolean }) => {
      const { disabledFeatures } = await readNow(tenantQuery(slug))
      // The feature is removed first in both cases, so switching off one that is already disabled
      // cannot list it twice. With A and B stored, turning B on sends only A, and turning C off
      // sends A, B and C.
      const others = (disabledFeatures ?? []).filter((disabled) => disabled !== feature)
      const body = { disabledFeatures: isOn ? others : [...others, feature] }
      return adminApi.updateTenantFeatures({ params: { slug }, body })
    },
    onDone: applyTenantDetail,
    success: 'clan_features.admin.saved',
    failure: 'clan_features.admin.error',
  })

  return (
    <>
      <Typography tag="p" type="s-body" color="secondary">
        {t('clan_features.admin.description')}
      </Typography>
      <ul className={styles.list}>
        {SECTIONS.map((feature) => {
          // Read from the tenant prop and not from the click, so a switch moves only once the
          // tenant has changed, and a failed save leaves it as it was.
          const isOn = isFeatureEnabled(tenant.disabledFeatures, feature)
          const name = t(`clan_features.names.${feature}`)
          return (
            <li key={feature} className={cx(styles.row, !isOn && styles.off, toneClass(isOn ? 'accent' : 'default'))}>
              <IconTile icon={FEATURE_ICONS[feature]} />
              <div className={styles.text}>
                <Typography type="s-strong" color={isOn ? 'primary' : 'tertiary'}>
                  {name}
                </Typography>
                <Typography type="xs-body" color="tertiary">
                  {t(`clan_features.descriptions.${feature}`)}
                </Typography>
              </div>
              <Switch
                hideLabel
                label={name}
                checked={isOn}
                disabled={save.isPending}
                onChange={(next) => save.mutate({ feature, isOn: next })}
              />
            </li>
          )
        })}
      </ul>
    </>
  )
}
