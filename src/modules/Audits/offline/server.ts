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

/** Asks the server itself; its failures never cover what the user is typing with an error page. */
export async function ask(send: Send, request: ApiBaseQueryArgs) {
  const opts = { useErrorBoundary: 'reportOnly', ...request.opts } as const
  const { data, error } = await send({ ...request, opts, mockData: findMockAnswer(request.url) })
  if (error) throw new CallFailed(error.status, error.data)
  return data
}

/** All invites with their answers. */
export async function askForInvites(send: Send) {
  const params = { includeResponses: true }
  return toInvites(await ask(send, { url: endpoints.getAuditInvites, method: 'GET', params }))
}

/** Has the device keep the write until there is a connection; `id` is the key under which it waits. */
export const queueWrite = (send: Send, request: ApiBaseQueryArgs) =>
  ask(send, { ...request, opts: { offlineMode: true } }) as Promise<{ id: string }>
