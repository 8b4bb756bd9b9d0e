/*
 * Builds the settings landing page as a grid of cards, each showing a short summary of an area and
 * either leading to that area's page or, for the clan data, opening an editor in place. Roles are
 * read when the grid mounts and decide whether the settings list is fetched; the cards for clan
 * data and schedule appear once their entry is found in that list. Other cards depend on roles and
 * enabled features, and their summaries are separate components. The clan data modal sits outside
 * the grid and shares its open state with the card's edit button.
 */
import { useQuery } from '@tanstack/react-query'
import { CLAN_LEADERSHIP_ROLES, Feature, LEADERSHIP_ROLES, SettingType } from '@tarnwick/common'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Navigate, useLocation, useNavigate } from 'react-router'
import { settingsQuery } from '@/api/queries/settings'
import { findSetting } from '@/api/records/setting'
import { IconCalendar } from '@/components/icons/IconCalendar'
import { IconChevron } from '@/components/icons/IconChevron'
import { IconHeadphones } from '@/components/icons/IconHeadphones'
import { IconImage } from '@/components/icons/IconImage'
import { IconKeyboard } from '@/components/icons/IconKeyboard'
import { IconPeopleTeam } from '@/components/icons/IconPeopleTeam'
import { IconSparklesOutline } from '@/components/icons/IconSparklesOutline'
import { IconTelegram } from '@/components/icons/IconTelegram'
import { IconWizardHat } from '@/components/icons/IconWizardHat'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { Page } from '@/components/Page/Page'
import { Permissions } from '@/components/Permissions/Permissions'
import { Typography } from '@/components/Typography/Typography'
import { useFeatureEnabled } from '@/hooks/useFeatureEnabled'
import { MumbleBotSummary } from '@/pages/bots/mumble/MumbleBotSummary'
import { isClanLeadership, isPartyLeadership } from '@/store/roles'
import { ROUTES } from '@/utils/routes'
import { ClanDataModal } from '../clan-data/ClanDataModal'
import { AiExtractAccessValue, MediaLibraryAccessValue } from '../summaries/AccessValues'
import { ClanDataValue } from '../summaries/ClanDataValue'
import { EventTypesValue } from '../summaries/EventTypesValue'
import { GeneralSkillsValue, ShortcutsValue, SkillsValue } from '../summaries/SkillValues'
import { type BotScope, TelegramBotNotificationsPreview } from '../summaries/TelegramBotNotificationsPreview'
import styles from './Settings.module.css'
import { SettingsSection } from './SettingsSection'

/** Where each card leads, by the name of its texts. */
const AREA_ROUTES = {
  telegram_bot_unified: ROUTES.TELEGRAM_BOT_SETTINGS,
  mumble: ROUTES.MUMBLE_SETTINGS,
  ai_extract_access: ROUTES.AI_EXTRACT_ACCESS,
  schedule: ROUTES.EVENTS_SETTINGS,
  skills: ROUTES.SKILLS,
  shortcuts: ROUTES.SHORTCUTS,
  media_library_access: ROUTES.MEDIA_LIBRARY_ACCESS,
}

/**
 * Sends addresses ending in #mumble on to the Mumble settings page. The redirect replaces the
 * history entry, because otherwise the back button would return to the hash and be redirected
 * again. The check lives outside SettingsGrid, so a redirected visit runs none of the grid's hooks
 * or queries.
 */
export function Settings() {
  return useLocation().hash === '#mumble' ? <Navigate replace to={ROUTES.MUMBLE_SETTINGS} /> : <SettingsGrid />
}

/**
 * Waits for the settings list only when the viewer leads the clan. For others the query is
 * disabled, which leaves isLoading false, so they go straight to the cards that need no entry from
 * the list.
 */
function SettingsGrid() {
  const { t } = useTranslation()
  const navigate = useNavigate()
  // The initialiser runs once per mount, so both flags stay fixed while the page is open and a
  // role change shows after a remount. Without the setter, nothing here can change them.
  const [leads] = useState(() => ({ clan: isClanLeadership(), party: isPartyLeadership() }))
  // Kept here and not in the card, since the card's edit button sets it and the modal, rendered
  // after the grid, reads and clears it.
  const [isEditingClanData, setEditingClanData] = useState(false)
  const hasRecruiting = useFeatureEnabled(Feature.RECRUITING)
  const hasSkills = useFeatureEnabled(Feature.SKILLS)
  const hasActivities = useFeatureEnabled(Feature.ACTIVITIES)
  const hasMumble = useFeatureEnabled(Feature.MUMBLE)
  // Spreading settingsQuery keeps its key, so this shares the cache entry with other users of the
  // same query; only the enabled flag is added.
  const { data, isLoading, isFetched } = useQuery({ ...settingsQuery, enabled: leads.clan })

  // A summary asks for the same list when it mounts; after a failure that must not unmount it again.
  if (isLoading && !isFetched) return <LoadingState page title={t('common.states.loading')} />

  // A disabled query still returns whatever the cache holds under its key. Dropping the data for
  // viewers who don't lead the clan keeps the clan data and schedule cards hidden even when the
  // list was cached earlier.
  const settings = leads.clan ? data?.data : undefined
  // When the list is absent or lacks this entry, neither the card nor the modal is rendered, so
  // both can rely on a defined setting.
  const clanData = findSetting(settings, SettingType.CLAN_DATA)
  const schedule = findSetting(settings, SettingType.EVENTS_CREATE_SCHEDULE)

  // Produces the props shared by the cards that lead elsewhere, to be spread into SettingsSection.
  // The one area name picks both the texts and the route, so a key in AREA_ROUTES must match its
  // group of translations: 'skills' reads settings.skills.title and opens ROUTES.SKILLS. Adding an
  // area needs the route, the three texts and a card in the grid.
  const leadingTo = (area: keyof typeof AREA_ROUTES) => ({
    title: t(`settings.${area}.title`),
    description: t(`settings.${area}.description`),
    actionIcon: <IconChevron direction="right" />,
    actionAriaLabel: t(`settings.${area}.navigate_aria_label`),
    // navigate may return a promise; void drops it so that the handler returns nothing.
    onClick: () => void navigate(AREA_ROUTES[area]),
  })

  return (
    <Page>
      <h1 className="visually-hidden">{t('settings.title')}</h1>
      <div className={styles.grid}>
        {clanData && (
          <SettingsSection
            icon={<IconPeopleTeam />}
            title={t('settings.clan_data.title')}
            description={t('settings.clan_data.description')}
            editAriaLabel={t('settings.clan_data.edit_aria_label')}
            onEdit={() => setEditingClanData(true)}
          >
            <ClanDataValue setting={clanData} />
          </SettingsSection>
        )}
        <Permissions allowedRoles={LEADERSHIP_ROLES}>
          <SettingsSection icon={<IconTelegram />} variant="telegram" {...leadingTo('telegram_bot_unified')}>
            <Permissions allowedRoles={CLAN_LEADERSHIP_ROLES}>
              <ScopeGroup scope="clan" />
            </Permissions>
            {leads.party && <ScopeGroup scope="party" />}
            <Permissions allowedRoles={CLAN_LEADERSHIP_ROLES}>
              {hasRecruiting && <ScopeGroup scope="recruiting" />}
            </Permissions>
          </SettingsSection>
        </Permissions>
        {hasMumble && leads.clan && (
          <SettingsSection icon={<IconHeadphones />} {...leadingTo('mumble')}>
            <MumbleBotSummary />
          </SettingsSection>
        )}
        <Permissions allowedRoles={hasActivities ? CLAN_LEADERSHIP_ROLES : []}>
          <SettingsSection icon={<IconSparklesOutline />} {...leadingTo('ai_extract_access')}>
            <AiExtractAccessValue />
          </SettingsSection>
        </Permissions>
        {schedule && (
          <SettingsSection icon={<IconCalendar />} {...leadingTo('schedule')}>
            <EventTypesValue setting={schedule} />
          </SettingsSection>
        )}
        <Permissions allowedRoles={CLAN_LEADERSHIP_ROLES}>
          <SettingsSection icon={<IconWizardHat />} {...leadingTo('skills')}>
            <div className={styles.group}>
              <GroupLabel text={t('skills.clan_skills.title')} />
              <SkillsValue />
            </div>
            {hasSkills && (
              <div className={styles.group}>
                <GroupLabel text={t('skills.general_skills.title')} />
                <GeneralSkillsValue />
              </div>
            )}
          </SettingsSection>
        </Permissions>
        {hasSkills && (
          <SettingsSection icon={<IconKeyboard />} {...leadingTo('shortcuts')}>
            <ShortcutsValue />
          </SettingsSection>
        )}
        <Permissions allowedRoles={CLAN_LEADERSHIP_ROLES}>
          <SettingsSection icon={<IconImage />} {...leadingTo('media_library_access')}>
            <MediaLibraryAccessValue />
          </SettingsSection>
        </Permissions>
      </div>
      {clanData && (
        <ClanDataModal open={isEditingClanData} onClose={() => setEditingClanData(false)} setting={clanData} />
      )}
    </Page>
  )
}

function GroupLabel({ text }: { text: string }) {
  return (
    <Typography uppercase type="xs-strong" color="tertiary">
      {text}
    </Typography>
  )
}

/**
 * Labels one preview of bot notifications. The scope is used twice, as the preview's prop and
 * inside the text key, so 'party' reads settings.telegram_bot_unified.party_scope; a new BotScope
 * value needs a text of that form.
 */
function ScopeGroup({ scope }: { scope: BotScope }) {
  const { t } = useTranslation()
  return (
    <div className={styles.scope}>
      <GroupLabel text={t(`settings.telegram_bot_unified.${scope}_scope`)} />
      <TelegramBotNotificationsPreview scope={scope} />
    </div>
  )
}
