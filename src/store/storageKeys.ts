export const STORAGE_PREFIX = 'vokra::'

export const STORAGE_KEYS = {
  TOKEN: 'vokra::token',
  USER: 'vokra::user',
  TENANT: 'vokra::tenant',
  APP_SCALE: 'vokra::app-scale',
  KM_WINDOW_CONFIG: 'vokra::km-window-config',
  GENERAL_SKILLS_WINDOW: 'vokra::general-skills-window-config',
  PARTY_SKILLS_ROUTE: 'vokra::party-skills-route-config',
  LANGUAGE: 'i18nextLng',
  REMEMBERED_CREDENTIALS: 'vokra::remembered-credentials',
  OVERLAY_EDIT_SHORTCUTS: 'vokra::overlay-edit-shortcuts',
  OVERLAY_WINDOW_SIZES: 'vokra::overlay-window-sizes',
  LAST_SEEN_APP_VERSION: 'vokra::last-seen-app-version',
  GUIDE_ICON_PICKER: 'vokra::guide-icon-picker',
  VIEW_AS_ADMIN: 'vokra::view-as-admin',

  // Each of these holds one record from user id to that user's value.
  SKILL_SHORTCUTS: 'vokra::party-skill-shortcuts',
  PERSONAL_SKILL_SHORTCUTS: 'vokra::personal-skill-shortcuts',
  CLAN_SKILL_SHORTCUTS: 'vokra::clan-skill-shortcuts',
  PARTY_SKILLS_WINDOW_SETTINGS: 'vokra::party-skills-window-settings',
  SHOW_ALL_PARTY_SKILLS: 'vokra::show-all-party-skills',

  // Stems, completed with "::" and the owner's id.
  GUIDE_DRAFT: 'vokra::guide-draft',
  AI_ASSISTANT_CHATS: 'vokra::ai-assistant-chats',
} as const

/** Every write to it tells the origin's other windows that a skill was used or reset. */
export const SKILL_USAGE_STORAGE_KEY = 'vokra::skill-usage'
