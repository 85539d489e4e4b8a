import type { ApiBaseQueryArgs, ApiError } from '@/api/types'
import { inTime } from '@/helpers/misc/wait'
import { endpoints } from '../api/endpoints'
import { toInvites } from '../api/toInvites'
import { findMockAnswer } from '../mocks/mockResponse'

interface Result {
  data?: unknown
  error?: ApiError
}

/** The base query that an endpoint gets. */
export type Send = (request: ApiBaseQueryArgs) => Result | PromiseLike<Result>

/** The session has ended, the request took too long, there were too many of them. */
const PASSING = [401, 408, 429]

/** A failed call. Without a `status` there was no answer, and the call may have reached the server. */
export class CallFailed extends Error implements ApiError {
  constructor(
    readonly status?: number,
    readonly data?: unknown,
  ) {
    super(`A call of the audits failed: ${status ?? 'no answer'}`)
  }

  /** After a server error (5xx) the call may have been carried out nevertheless. */
  get isUndone() {
    return this.status !== undefined && this.status < 500
  }

  /** Whether the call would fail again: not if only the session has ended, or the server was too busy. */
  get isRefusal() {
    return this.isUndone && !PASSING.includes(this.status!)
  }
}

const REACH_TIMEOUT = 10_000
const WRITE_TIMEOUT = 20_000
/** In bytes per millisecond, on the slowest network on which photos should still arrive. */
const SLOWEST_RATE = 20

/** Estimates the length as JSON. Serialising large photos just to measure them would take too long. */
function measure(value: unknown): number {
  if (typeof value === 'string') return value.length
  if (typeof value !== 'object' || value === null) return 0
  return Object.values(value).reduce((length: number, part) => length + measure(part), 0)
}

const getWriteTimeout = ({ data }: ApiBaseQueryArgs) =>
  WRITE_TIMEOUT + Math.round(measure(data) / SLOWEST_RATE)

/** Calls the server. A failure must not replace the form that the user is filling in with the error page. */
export async function callServer(send: Send, request: ApiBaseQueryArgs) {
  const timeLimit = request.method === 'GET' ? undefined : getWriteTimeout(request)
  const opts = { useErrorBoundary: 'reportOnly', timeLimit, ...request.opts } as const
  const { data, error } = await send({ ...request, opts, mockData: findMockAnswer(request.url) })
  if (error) throw new CallFailed(error.status, error.data)
  return data
}

/**
 * Sends a small request to find out whether the gateway can be reached: a phone may count as connected
 * although nothing gets through.
 */
export async function isInReach(send: Send) {
  const probe = callServer(send, { url: endpoints.getStreams, method: 'GET' }).then(
    () => true,
    (error: unknown) => error instanceof CallFailed && error.status !== undefined,
  )
  return (await inTime(probe, REACH_TIMEOUT)) ?? false
}

/** All invites with their answers. */
export async function fetchInvites(send: Send) {
  const params = { includeResponses: true }
  return toInvites(await callServer(send, { url: endpoints.getAuditInvites, method: 'GET', params }))
}

/** Queues the write until there is a connection, with what shows it on the device. The `id` is its key in the queue. */
export const queueWrite = (send: Send, request: ApiBaseQueryArgs, queueContext?: object) =>
  callServer(send, { ...request, opts: { offlineMode: true, queueContext } }) as Promise<{ id: string }>
