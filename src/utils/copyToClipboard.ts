/** Rejects when the clipboard refuses, or is missing as it is on a page served without TLS. */
export async function copyToClipboard(text: string): Promise<void> {
  await navigator.clipboard.writeText(text)
}
