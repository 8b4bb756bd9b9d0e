import type { FeedbackRequest } from '@/api/records/feedback'
import { slice } from '../core/slice'
import type { World } from '../core/world'

/** The requests of all clans: the console reads them together. */
export const feedbackOf = slice((_world: World): FeedbackRequest[] => [])
