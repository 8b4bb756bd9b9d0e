/** Where `value` lies between `min` and `max`, from 0 to 100. An empty range gives 0. */
export function shareOfRange(value: number, min: number, max: number): number {
  const share = max > min ? ((value - min) / (max - min)) * 100 : 0
  return Number.isNaN(share) ? 0 : Math.min(100, Math.max(0, share))
}
