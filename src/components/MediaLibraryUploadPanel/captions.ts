export function sanitizeCaption(text: string): string {
  return text.replace(/[^A-Za-z0-9 _.-]/g, '')
}

export function captionFromFileName(file: Pick<File, 'name'>): string {
  return sanitizeCaption(file.name.replace(/\.[^.]+$/, '')).trim() || 'image'
}

/** Equal for a file that was picked twice. */
export function fileDedupeKey({ name, size, lastModified }: File): string {
  return `${name}::${size}::${lastModified}`
}
