const BACK_AND_FORWARD_BUTTONS = [3, 4]

function cancelSideButton(event: MouseEvent) {
  if (BACK_AND_FORWARD_BUTTONS.includes(event.button)) event.preventDefault()
}

/** Players bind the mouse's side buttons to the game and to voice chat; they must not leaf through the history. */
export function installSideButtonGuard() {
  window.addEventListener('mousedown', cancelSideButton, true)
  window.addEventListener('mouseup', cancelSideButton, true)
}
