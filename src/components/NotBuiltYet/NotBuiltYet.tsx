/**
 * Shows a one-line placeholder that names the page it stands for.
 */
export function NotBuiltYet({ name }: { name: string }) {
  return <p>The page “{name}” is not built yet.</p>
}
