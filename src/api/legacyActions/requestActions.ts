import { USE_MOCK_DATA } from '@/config/settings'
import type { AppDispatch, AppThunk, SliceAction } from '@/store/types'
import { logError } from '@/telemetry/logError'
import type { MockResponse, RequestOptions } from '../types'
import { reportFailedCall } from './reportFailedCall'
import {
  createRequestRecord,
  routeArguments,
  type ArgumentConfig,
  type PreRequest,
  type RequestRecord,
} from './requestRecord'
import { readResult, updateKeptResults } from './resultCache'
import { findInFlight, sendRecord } from './sendRecord'

export interface ApiActionResult<Answer = unknown> {
  ok: boolean
  cached?: boolean
  /** 0 when there was no response. */
  responseStatus?: number
  responseData?: Answer
}

/** Response handlers by status; `other` handles every status without one of its own. */
interface Handlers<Args, Answer> {
  [status: number]: (data: Answer, dispatch: AppDispatch, args: Partial<Args>) => unknown
  other?: (dispatch: AppDispatch, args: Partial<Args>, data: unknown) => unknown
}

interface ApiActionDescription<Args, Answer> {
  argConfig: ArgumentConfig<Args>
  preRequest: PreRequest
  lockAction?: SliceAction
  handlers: Handlers<Args, Answer>
  /** Answers in the mock mode. */
  mock?: MockResponse | ((args: Partial<Args>) => MockResponse)
  /** null leaves the choice to each dispatch. */
  withAccessToken?: boolean | null
}

interface DispatchOptions extends Pick<RequestOptions, 'useErrorBoundary'> {
  withAccessToken?: boolean
  /** For retries by the user: a GET that is still in flight is aborted and sent again. */
  isRetry?: boolean
}

async function answerFromMock({ ok, status, json }: MockResponse): Promise<ApiActionResult> {
  return { ok, cached: false, responseStatus: status, responseData: await json() }
}

/**
 * Creates a thunk for one request: it dispatches the lock action, takes the response from the cache or the gateway, and
 * calls the handler for its status. Six calls of Core still use this older way; new calls are endpoints of the tables.
 */
export function createApiAction<Args extends object = object, Answer = unknown>({
  argConfig,
  preRequest,
  lockAction,
  handlers,
  mock,
  withAccessToken = true,
}: ApiActionDescription<Args, Answer>) {
  async function handle(
    request: RequestRecord,
    result: ApiActionResult,
    dispatch: AppDispatch,
    args: object,
  ) {
    const { cached, responseStatus = 0, responseData } = result
    const handler = handlers[responseStatus]
    if (!cached) await updateKeptResults(request, result)
    if (handler) await handler(responseData as Answer, dispatch, args)
    else if (handlers.other) await handlers.other(dispatch, args, responseData)
    else console.warn('Unhandled fetch response code. Response: ', responseStatus)
    if (responseStatus >= 400 && (handler ?? handlers.other)) reportFailedCall(request, responseStatus)
  }

  async function perform(args: Partial<Args>, opts: DispatchOptions, dispatch: AppDispatch) {
    const routed = routeArguments(argConfig, args)
    const request = createRequestRecord(preRequest, routed)
    const lock = () => lockAction && dispatch({ ...lockAction, ...routed.toLockAction })
    const shared = findInFlight(request)
    if (shared && opts.isRetry) {
      lock()
      shared.resend()
    }
    if (shared) return shared.result

    lock()
    const withoutAccessToken = !(withAccessToken ?? opts.withAccessToken)
    const result =
      mock && USE_MOCK_DATA
        ? await answerFromMock(typeof mock === 'function' ? mock(args) : mock)
        : ((await readResult(request)) ??
          (await sendRecord(request, { useErrorBoundary: opts.useErrorBoundary, withoutAccessToken })))
    await handle(request, result, dispatch, routed.toThen)
    return result
  }

  return (args: Partial<Args> = {}, opts: DispatchOptions = {}): AppThunk<Promise<ApiActionResult<Answer>>> =>
    async dispatch => {
      try {
        return (await perform(args, opts, dispatch)) as ApiActionResult<Answer>
      } catch (error) {
        logError('Fetch error', error)
        return { ok: false, cached: false, responseStatus: 0, responseData: error as Answer }
      }
    }
}
