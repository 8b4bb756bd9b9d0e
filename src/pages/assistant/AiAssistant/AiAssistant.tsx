// NotBuiltYet
export function AiAssistant() {
  return null
}
