import type { CharacterClass } from '@tarnwick/common'
import adena from '@/assets/adena.png'
import admin from '@/assets/admin.png'
import en from '@/assets/flags/en.svg'
import ru from '@/assets/flags/ru.svg'
import uk from '@/assets/flags/uk.svg'
import gold from '@/assets/gold.png'
import logo from '@/assets/logo.svg'
import adventurer from '@/assets/portraits/adventurer.jpg'
import arba from '@/assets/portraits/arba.jpg'
import arcanaLord from '@/assets/portraits/arcana_lord.jpg'
import archer from '@/assets/portraits/archer.jpg'
import archmage from '@/assets/portraits/archmage.jpg'
import cancel from '@/assets/portraits/cancel.jpg'
import cardinal from '@/assets/portraits/cardinal.jpg'
import dominator from '@/assets/portraits/dominator.jpg'
import doomCryer from '@/assets/portraits/doom_cryer.jpg'
import doombringer from '@/assets/portraits/doombringer.jpg'
import duelist from '@/assets/portraits/duelist.jpg'
import elementalMaster from '@/assets/portraits/elemental_master.jpg'
import evaSaint from '@/assets/portraits/eva_saint.jpg'
import evaTemplar from '@/assets/portraits/eva_templar.jpg'
import fortuneSeeker from '@/assets/portraits/fortune_seeker.jpg'
import ghostHunter from '@/assets/portraits/ghost_hunter.jpg'
import ghostSentinel from '@/assets/portraits/ghost_sentinel.jpg'
import grandKhavatari from '@/assets/portraits/grand_khavatari.jpg'
import hierophant from '@/assets/portraits/hierophant.jpg'
import judicator from '@/assets/portraits/judicator.jpg'
import maestro from '@/assets/portraits/maestro.jpg'
import moonlightSentinel from '@/assets/portraits/moonlight_sentinel.jpg'
import mysticMuse from '@/assets/portraits/mystic_muse.jpg'
import phoenixKnight from '@/assets/portraits/phoenix_knight.jpg'
import sh from '@/assets/portraits/sh.jpg'
import shillienSaint from '@/assets/portraits/shillien_saint.jpg'
import shillienTemplar from '@/assets/portraits/shillien_templar.jpg'
import soulhound from '@/assets/portraits/soulhound.jpg'
import soultaker from '@/assets/portraits/soultaker.jpg'
import spectralDancer from '@/assets/portraits/spectral_dancer.jpg'
import spectralMaster from '@/assets/portraits/spectral_master.jpg'
import stopDa from '@/assets/portraits/stop_da.jpg'
import stopWl from '@/assets/portraits/stop_wl.jpg'
import swordMuse from '@/assets/portraits/sword_muse.jpg'
import titan from '@/assets/portraits/titan.jpg'
import windRider from '@/assets/portraits/wind_rider.jpg'

/** The program's own mark: square, on a transparent ground. */
export const LOGO_URL = logo

/** Shown for gold until a clan sets an icon of its own. */
export const GOLD_CURRENCY_ICON = gold

/** The fixed party types, labelled by `common.party_type.<key in lower case>`; a clan may add types of its own. */
export const PARTY_TYPE_KEYS = [
  'STOP_DA',
  'STOP_WL',
  'STOP_OVER',
  'STOP_BERSERKER',
  'SH',
  'DUELIST',
  'CANCEL',
  'ARCHER',
  'ARBA',
  'DESTROYER',
] as const
export type PartyTypeKey = (typeof PARTY_TYPE_KEYS)[number]

/** The pictures that ship with the pages; `scripts/artwork` draws the bitmaps among them. */
export const assetUrls = {
  admin,
  characterClass: {
    HELL_KNIGHT: stopDa,
    PHOENIX_KNIGHT: phoenixKnight,
    DREADNOUGHT: stopWl,
    DUELIST: duelist,
    ADVENTURER: adventurer,
    SAGITTARIUS: archer,
    ARCHMAGE: archmage,
    SOULTAKER: soultaker,
    ARCANA_LORD: arcanaLord,
    CARDINAL: cardinal,
    HIEROPHANT: hierophant,
    EVAS_TEMPLAR: evaTemplar,
    SWORD_MUSE: swordMuse,
    WIND_RIDER: windRider,
    MOONLIGHT_SENTINEL: moonlightSentinel,
    ELEMENTAL_MASTER: elementalMaster,
    MYSTIC_MUSE: mysticMuse,
    EVAS_SAINT: evaSaint,
    SHILLIEN_TEMPLAR: shillienTemplar,
    SHILLIEN_SAINT: shillienSaint,
    SPECTRAL_DANCER: spectralDancer,
    GHOST_HUNTER: ghostHunter,
    GHOST_SENTINEL: ghostSentinel,
    SPECTRAL_MASTER: spectralMaster,
    STORM_SCREAMER: sh,
    TITAN: titan,
    GRAND_KHAVATARI: grandKhavatari,
    DOMINATOR: dominator,
    DOOMCRYER: doomCryer,
    FORTUNE_SEEKER: fortuneSeeker,
    MAESTRO: maestro,
    DOOMBRINGER: doombringer,
    TRICKSTER: arba,
    JUDICATOR: judicator,
    SOULHOUND: soulhound,
  } satisfies Record<CharacterClass, string>,
  flag: { en, uk, ru },
  partyType: {
    STOP_DA: stopDa,
    STOP_WL: stopWl,
    STOP_OVER: dominator,
    STOP_BERSERKER: doombringer,
    SH: sh,
    DUELIST: duelist,
    CANCEL: cancel,
    ARCHER: archer,
    ARBA: arba,
    DESTROYER: titan,
  } satisfies Record<PartyTypeKey, string>,
  currency: { gold: GOLD_CURRENCY_ICON, adena },
} as const

type AssetGroup = keyof typeof assetUrls

/** Looks a picture up by a key that may be missing or unknown, as one from the server can be. */
export function getAssetUrl(group: AssetGroup, key?: string | null): string | undefined {
  if (group === 'admin') return assetUrls.admin
  if (!key || !Object.hasOwn(assetUrls, group)) return undefined
  const pictures: Record<string, string> = assetUrls[group]
  return Object.hasOwn(pictures, key) ? pictures[key] : undefined
}
