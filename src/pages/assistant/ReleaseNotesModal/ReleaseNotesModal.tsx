// NotBuiltYet
export function ReleaseNotesModal() {
  return null
}
