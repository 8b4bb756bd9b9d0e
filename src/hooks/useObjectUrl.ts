import { useEffect, useState } from 'react'

/** A temporary address of the file, revoked when the file changes or the component goes. */
export function useObjectUrl(file: Blob | null | undefined): string | undefined {
  const [made, setMade] = useState<{ file: Blob; url: string }>()

  useEffect(() => {
    if (!file) return undefined
    const url = URL.createObjectURL(file)
    // The address is made and revoked by the effect, so it cannot be derived while rendering.
    // oxlint-disable-next-line react/set-state-in-effect
    setMade({ file, url })
    return () => {
      URL.revokeObjectURL(url)
      setMade(undefined)
    }
  }, [file])

  return made?.file === file ? made?.url : undefined
}
