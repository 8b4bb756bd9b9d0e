/** Chromium calls a picture that is dragged from a page a file too, though a text field takes its address. */
const isForTextField = ({ target, dataTransfer }: DragEvent) =>
  dataTransfer?.types.includes('text/html') && target instanceof Element && target.matches('input, textarea')

function refuseFiles(event: DragEvent) {
  if (event.defaultPrevented || !event.dataTransfer?.types.includes('Files') || isForTextField(event)) return
  event.preventDefault()
  event.dataTransfer.dropEffect = 'none'
}

/** A file dropped beside its field would open in place of the page, and what has been typed there would be lost. */
export function installFileDropGuard() {
  window.addEventListener('dragover', refuseFiles)
  window.addEventListener('drop', refuseFiles)
}
