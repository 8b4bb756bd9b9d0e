/** Saves generated content as a file; `type` is the media type given to a text. */
export function downloadBlob(content: Blob | string, fileName: string, type?: string): void {
  const address = URL.createObjectURL(typeof content === 'string' ? new Blob([content], { type }) : content)
  const link = document.createElement('a')
  link.href = address
  link.download = fileName
  document.body.append(link)
  link.click()
  link.remove()
  URL.revokeObjectURL(address)
}
