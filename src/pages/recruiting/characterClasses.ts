/*
 * Turns character classes into translated text, as one joined line or as sorted options for a
 * select field.
 */
import { CharacterClass } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import { useMemo } from 'react'
import { useTranslation } from 'react-i18next'
import { classLabel, enumToOption } from '@/utils/options'

export const classLabels = (names: CharacterClass[], t: TFunction) =>
  names.map((name) => classLabel(name, t)).join(', ')

/** Every class, in the alphabet of the current language. */
export function useClassOptions() {
  const { t, i18n } = useTranslation()
  // Translated labels set the order, so a language change must rebuild the list; otherwise the
  // same array is reused between renders.
  return useMemo(
    () =>
      Object.values(CharacterClass)
        .map((value) => ({ ...enumToOption(value, t), value }))
        .toSorted((a, b) => a.label.localeCompare(b.label, i18n.language)),
    [t, i18n.language],
  )
}
