import { settingsQuery } from './queries/settings'
import { readNow } from './readLatest'
import { findSetting, type KnownMeta, type SettingMeta } from './records/setting'
import { settingsApi } from './settings'

/**
 * Stores the fields that `change` makes of the ones stored by now. The request replaces all that the setting holds, which
 * others change too, so without that read nothing is sent. Naming every field is required: a misspelt one would be stored.
 */
export async function saveSetting<Type extends keyof KnownMeta>(
  type: Type,
  change: (stored: SettingMeta<Type>) => Required<KnownMeta[Type]>,
): Promise<void> {
  const { data } = await readNow(settingsQuery)
  const setting = findSetting(data, type)
  if (!setting) throw new Error(`The clan has no setting ${type}`)
  await settingsApi.update({ params: { id: setting.id }, body: { meta: { ...setting.meta, ...change(setting.meta) } } })
}
