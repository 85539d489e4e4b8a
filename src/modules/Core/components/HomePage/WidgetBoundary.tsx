/*
 * Contains an error in the rendering of its children: it reports the error and shows a notice with
 * a retry instead of them.
 */
import { Component, type ErrorInfo, type ReactNode } from 'react'
import { appInsights, SeverityLevel } from '@/appInsights'
import { DataNotLoaded } from '@/components/molecules/DataNotLoaded/DataNotLoaded'

/** A widget that fails to render must not take the home page with it. */
export class WidgetBoundary extends Component<{ children: ReactNode }> {
  override state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  override componentDidCatch(exception: Error, { componentStack }: ErrorInfo) {
    appInsights.trackException({
      exception,
      severityLevel: SeverityLevel.Error,
      properties: { componentStack },
    })
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children
    // Resetting the flag mounts the children anew, with fresh state; if they throw again, this
    // notice comes back.
    return <DataNotLoaded onRetry={() => this.setState({ hasFailed: false })} />
  }
}
