/** "45s", "1m", "1m 30s". */
export function formatCooldown(seconds: number): string {
  if (seconds < 60) return `${seconds}s`
  const minutes = Math.floor(seconds / 60)
  // 125 seconds leave 5 after 2 minutes, giving "2m 5s"; 120 leave nothing and give "2m".
  const rest = seconds % 60
  return rest === 0 ? `${minutes}m` : `${minutes}m ${rest}s`
}
