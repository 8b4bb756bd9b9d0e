/*
 * Carries an answer's icons past its block elements to whatever reads the context beneath them.
 */
import { createContext } from 'react'
import type { AnswerIcons } from '@/api/records/assistant'

export const AnswerIconsContext = createContext<AnswerIcons | undefined>(undefined)
