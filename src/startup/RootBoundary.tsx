import { Component, type ReactNode } from 'react'
import { appInsights, SeverityLevel } from '@/appInsights'
import { useLabel } from '@/helpers/hooks/useLabel'
import { bridge } from '@/native'
import { forgetStoredState } from './storedState'
import styles from './RootBoundary.module.css'

/** Uses nothing that may be what is broken: neither the store nor the router. */
function StartAnew() {
  const label = useLabel()
  async function startAnew() {
    await forgetStoredState()
    window.location.assign('/')
  }
  return (
    <main className={styles.page}>
      <h1 className="headlineS">{label('Something went wrong')}</h1>
      <button type="button" className={styles.button} onClick={startAnew}>
        {label('Ref: Reload')}
      </button>
    </main>
  )
}

/** The last resort, around everything that the client draws. */
export class RootBoundary extends Component<{ children: ReactNode }> {
  override state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  /** Whatever shows first, also after a crash, takes away what the phone has shown until now. */
  override componentDidMount() {
    void bridge.hideSplashScreen()
  }

  override componentDidCatch(exception: Error) {
    appInsights.trackException({ exception, severityLevel: SeverityLevel.Critical })
  }

  override render() {
    return this.state.hasFailed ? <StartAnew /> : this.props.children
  }
}
