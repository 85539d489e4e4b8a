import { Component, type ReactNode } from 'react'
import { appInsights, SeverityLevel } from '@/appInsights'
import { useLabel } from '@/helpers/hooks/useLabel'
import { bridge } from '@/native'
import { forgetStoredState } from './storedState'
import styles from './RootBoundary.module.css'

/** Uses neither the store nor the router, as they may be what has failed. */
function ReloadPage() {
  const label = useLabel()
  async function reload() {
    await forgetStoredState()
    window.location.assign('/')
  }
  return (
    <main className={styles.page}>
      <h1 className="headlineS">{label('Something went wrong')}</h1>
      <button type="button" className={styles.button} onClick={reload}>
        {label('Ref: Reload')}
      </button>
    </main>
  )
}

/** The outermost error boundary. */
export class RootBoundary extends Component<{ children: ReactNode }> {
  override state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  /** Also after a crash: the phone's splash screen would hide the error page. */
  override componentDidMount() {
    void bridge.hideSplashScreen()
  }

  override componentDidCatch(exception: Error) {
    appInsights.trackException({ exception, severityLevel: SeverityLevel.Critical })
  }

  override render() {
    return this.state.hasFailed ? <ReloadPage /> : this.props.children
  }
}
