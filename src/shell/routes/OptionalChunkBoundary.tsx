import { Component, type ReactNode } from 'react'

interface OptionalChunkBoundaryProps {
  name: string
  children: ReactNode
}

/** Holds a part that the program can do without: if the part fails, it just goes away. */
export class OptionalChunkBoundary extends Component<OptionalChunkBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false }

  static getDerivedStateFromError() {
    return { hasFailed: true }
  }

  override componentDidCatch(error: unknown) {
    console.error(`${this.props.name} failed to load`, error)
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children
  }
}
