import { Component, type ErrorInfo, type ReactNode } from 'react'
import { addResponseListener } from '@/api/apiClient'
import type { ApiResponse } from '@/api/types'
import { type appInsights, SeverityLevel } from '@/appInsights'
import { noPageWidgets, PageWidgetsContext } from '@/components/templates/TitleBar/PageWidgetsContext'
import type { AppHistory } from '@/helpers/history'
import { DefaultErrorPage } from '../GenericErrorPage/DefaultErrorPage'
import styles from './ErrorBoundary.module.css'

interface Props {
  appInsights: typeof appInsights
  history: AppHistory
  children: ReactNode
}

interface State {
  /** The id of a render error; the screen has unmounted. */
  errorId?: string
  /** The id of a server error; the screen stays mounted behind the error page. */
  serverErrorId?: string
}

/**
 * Shows the error page, until the next navigation: over the screen for a server error, instead of it for a render
 * error.
 */
export class ErrorBoundary extends Component<Props, State> {
  override state: State = {}

  static getDerivedStateFromError(): State {
    return { errorId: crypto.randomUUID() }
  }

  private readonly endings: (() => void)[] = []

  override componentDidMount() {
    this.endings.push(
      addResponseListener(this.checkResponse),
      this.props.history.listen(this.resetServerErrorState),
    )
  }

  override componentWillUnmount() {
    for (const end of this.endings.splice(0)) end()
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    this.props.appInsights.trackException({
      exception: error,
      severityLevel: SeverityLevel.Error,
      properties: { componentStack, error_id: this.state.errorId },
    })
  }

  private readonly checkResponse = (response: ApiResponse) => {
    if (response.status >= 500 && response.request.opts?.useErrorBoundary !== false) {
      this.serverErrorHandler(response)
    }
  }

  serverErrorHandler({ status, request }: ApiResponse) {
    const serverErrorId = crypto.randomUUID()
    if (request.opts?.useErrorBoundary !== 'reportOnly') this.setState({ serverErrorId })
    this.props.appInsights.trackException(
      {
        id: serverErrorId,
        exception: new Error('Server error'),
        severityLevel: SeverityLevel.Error,
        properties: { message: 'Server error' },
      },
      { requestMethod: request.method.toUpperCase(), responseUrl: request.url, responseStatus: status },
    )
  }

  /** Also clears an error that has not been rendered yet. */
  readonly resetServerErrorState = () =>
    this.setState(({ errorId, serverErrorId }) =>
      (errorId ?? serverErrorId) ? { errorId: undefined, serverErrorId: undefined } : null,
    )

  override render() {
    const { errorId, serverErrorId } = this.state
    const isCovered = serverErrorId !== undefined
    return (
      <>
        {isCovered && <DefaultErrorPage errorId={serverErrorId} />}
        {errorId && !isCovered && (
          // A widget of the title bar may have caused the error, so there are none here.
          <PageWidgetsContext value={noPageWidgets}>
            <DefaultErrorPage errorId={errorId} />
          </PageWidgetsContext>
        )}
        {!errorId && (
          <div className={styles.content} hidden={isCovered}>
            {this.props.children}
          </div>
        )}
      </>
    )
  }
}
