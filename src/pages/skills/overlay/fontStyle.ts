/*
 * Turns the stored font settings into CSS variables. Sizes gain a unit, so 14 becomes "14px",
 * while the weight is passed on bare because CSS font weights have none.
 */
import type { GeneralSkillsWindowConfig } from '@/store/overlaySettings'
import type { StyleWithVariables } from '@/utils/cssLength'

export type OverlayFonts = Pick<GeneralSkillsWindowConfig, 'headerFontSize' | 'bodyFontSize' | 'headerFontWeight'>

export function fontStyle(fonts: OverlayFonts): StyleWithVariables {
  return {
    '--table-header-font-size': `${fonts.headerFontSize}px`,
    '--table-body-font-size': `${fonts.bodyFontSize}px`,
    '--table-header-font-weight': fonts.headerFontWeight,
  }
}
