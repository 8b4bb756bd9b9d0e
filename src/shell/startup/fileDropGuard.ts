function refuseFiles(event: DragEvent) {
  if (event.defaultPrevented || !event.dataTransfer?.types.includes('Files')) return
  event.preventDefault()
  event.dataTransfer.dropEffect = 'none'
}

/** A file dropped beside its field would open in place of the page, and what has been typed there would be lost. */
export function installFileDropGuard() {
  window.addEventListener('dragover', refuseFiles)
  window.addEventListener('drop', refuseFiles)
}
