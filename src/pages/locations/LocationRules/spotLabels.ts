/*
 * Joins the non-empty parts of a spot's name for display and supplies the comparison for sorting
 * names.
 */
import type { MapSpot } from '@/api/records/spot'

export const joinLabel = (...parts: (string | null | undefined)[]) => parts.filter(Boolean).join(' · ')

export const spotLabel = ({ name, mirror }: MapSpot) => joinLabel(name, mirror)

/** "Spot 2" comes before "Spot 10". */
export const compareNaturally = new Intl.Collator(undefined, { numeric: true }).compare
