import type { ReactNode } from 'react'

export type ShowcaseCategory = 'common' | 'forms' | 'layout' | 'modals' | 'icons' | 'app'

export interface ShowcaseProp {
  name: string
  type: string
  default?: string
  required?: boolean
  description: string
}

export interface ShowcaseDemo {
  /** Unique within its entry. */
  title: string
  description?: string
  fullWidth?: boolean
  /** Called as a plain function, so state belongs in a component that it returns. */
  render: () => ReactNode
}

export interface ShowcaseEntry {
  id: string
  name: string
  category: ShowcaseCategory
  description: string
  /** The main properties, for whoever reads the entry; the page does not show them. */
  props: ShowcaseProp[]
  demos: ShowcaseDemo[]
}
