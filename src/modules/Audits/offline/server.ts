import type { ApiBaseQueryArgs, ApiError } from '@/api/types'
import { endpoints } from '../api/endpoints'
import { toInvites } from '../api/toInvites'
import { findMockAnswer } from '../mocks/mockResponse'

interface Result {
  data?: unknown
  error?: ApiError
}

/** How an endpoint asks the gateway. */
export type Send = (request: ApiBaseQueryArgs) => Result | PromiseLike<Result>

/** The server refused a call, or, without a status, nobody knows whether it has arrived. */
export class CallFailed extends Error implements ApiError {
  constructor(
    readonly status?: number,
    readonly data?: unknown,
  ) {
    super(`A call of the audits failed: ${status ?? 'no answer'}`)
  }

  /** A server in trouble may have done the work before it failed. */
  get isRefusal() {
    return this.status !== undefined && this.status < 500
  }
}

const READING_LIMIT = 10_000
const WRITING_LIMIT = 20_000
/** Bytes in a millisecond on the slowest network that photos shall still get through. */
const SLOWEST_RATE = 20

/** About how long the value is as JSON; its photos may be too large to write them only to see. */
function measure(value: unknown): number {
  if (typeof value === 'string') return value.length
  if (typeof value !== 'object' || value === null) return 0
  return Object.values(value).reduce((length: number, part) => length + measure(part), 0)
}

const getTimeLimit = ({ method, data }: ApiBaseQueryArgs) =>
  method === 'GET' ? READING_LIMIT : WRITING_LIMIT + Math.round(measure(data) / SLOWEST_RATE)

/** Asks the server itself; its failures never cover what the user is typing with an error page. */
export async function ask(send: Send, request: ApiBaseQueryArgs) {
  const defaults = { useErrorBoundary: 'reportOnly', timeLimit: getTimeLimit(request) } as const
  const opts = { ...defaults, ...request.opts }
  const { data, error } = await send({ ...request, opts, mockData: findMockAnswer(request.url) })
  if (error) throw new CallFailed(error.status, error.data)
  return data
}

/** Whether anything gets through, as a small question tells; a phone can count as connected where nothing does. */
export async function isInReach(send: Send) {
  try {
    await ask(send, { url: endpoints.getStreams, method: 'GET' })
    return true
  } catch (error) {
    return error instanceof CallFailed && error.status !== undefined
  }
}

/** All invites with their answers. */
export async function askForInvites(send: Send) {
  const params = { includeResponses: true }
  return toInvites(await ask(send, { url: endpoints.getAuditInvites, method: 'GET', params }))
}

/** Has the device keep the write until there is a connection; `id` is the key under which it waits. */
export const queueWrite = (send: Send, request: ApiBaseQueryArgs) =>
  ask(send, { ...request, opts: { offlineMode: true } }) as Promise<{ id: string }>
