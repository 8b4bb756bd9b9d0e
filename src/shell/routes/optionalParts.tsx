/*
 * Builds two ready-made elements, the release notes and the assistant, when the module is
 * evaluated. Each fetches its code on first render and shows nothing while that is under way.
 */
import { Suspense, type ComponentType } from 'react'
import { getLastSeenAppVersion } from '@/store/preferences'
import { APP_VERSION } from '@/utils/config'
import { lazyPart } from './lazyPage'
import { OptionalChunkBoundary } from './OptionalChunkBoundary'

const ReleaseNotesModal = lazyPart(
  () => import('@/pages/assistant/ReleaseNotesModal/ReleaseNotesModal'),
  'ReleaseNotesModal',
)
const AiAssistant = lazyPart(() => import('@/pages/assistant/AiAssistant/AiAssistant'), 'AiAssistant')

function optionalPart(name: string, Part: ComponentType) {
  // The boundary stands outside `Suspense`, which handles waiting but not errors: a rejected
  // import is thrown while `Part` renders and has to find the boundary above it.
  return (
    <OptionalChunkBoundary name={name}>
      <Suspense fallback={null}>
        <Part />
      </Suspense>
    </OptionalChunkBoundary>
  )
}

// Decided once, at start-up: the dialog marks the version as seen the moment it shows.
export const releaseNotes =
  getLastSeenAppVersion() === APP_VERSION ? undefined : optionalPart('Release notes', ReleaseNotesModal)

export const assistant = optionalPart('AI assistant', AiAssistant)
