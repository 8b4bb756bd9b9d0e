/*
 * Swaps its children for the error page once one of them throws while rendering, and reports the
 * error. Nothing here sets the flag back, so the page stays until a reload or a new mount.
 */
import { Component, type ErrorInfo, type ReactNode } from 'react'
import { reportCrash } from './crashReport'
import { ErrorPage } from './ErrorPage'

/** The last resort: replaces the whole window by the error page. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false }

  static getDerivedStateFromError() {
    return { hasFailed: true }
  }

  override componentDidCatch(error: unknown, info: ErrorInfo) {
    reportCrash(error, info)
  }

  override render() {
    return this.state.hasFailed ? <ErrorPage /> : this.props.children
  }
}
