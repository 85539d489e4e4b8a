/*
 * Checks what an endpoint gets from `apiBaseQuery` for answers, refusals, lost connections, slow
 * answers and offline writes, and how `gatewayPath` fills in values. `ask` sends a call to a
 * simulated gateway. A test changes the outcome with `addFault`, or replaces just the next call of
 * the `network` mock.
 */
import { device } from './testing/device'
import { addFault, API_HOST, callsOf, network, resetGateway } from './testing/gateway'
import { beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest'
import { SECOND } from '@/config/constants'
import { sleep } from '@/helpers/misc/wait'
import { OfflineQueueService } from '@/services/OfflineQueueService'
import { apiBaseQuery } from './apiBaseQuery'
import { gatewayPath } from './gatewayPath'

const query = apiBaseQuery({ baseUrl: `${API_HOST}/tolv-api` })
/**
 * Without a `queryCacheKey` the query takes each call for a first load and never asks for
 * `getState`, so a signal is enough.
 */
const endpoint = { signal: new AbortController().signal }
const ask = (url = '/v1/things', details = {}) =>
  query({ url, method: 'GET', ...details }, endpoint as never, {})

beforeEach(() => {
  device.onLine = true
  resetGateway()
})

describe('what an endpoint gets', () => {
  test.each([
    ['a body', { status: 200, body: { id: 1 } }, { data: { id: 1 } }],
    ['an empty body', { status: 204 }, { data: null }],
    [
      'a refusal',
      { status: 404, body: { Message: 'No' } },
      { error: { status: 404, data: { Message: 'No' } } },
    ],
    ['a server error', { status: 500 }, { error: { status: 500, data: null } }],
  ])('of %s', async (_, answer, result) => {
    await addFault({ call: 'GET /v1/things', ...answer })
    expect(await ask()).toEqual(result)
  })

  const noAnswer = { error: { status: undefined, data: undefined } }

  test('when no answer came is a failure', async () => {
    network.mockRejectedValueOnce(new TypeError('Failed to fetch'))
    expect(await ask()).toEqual(noAnswer)
  })

  test('when the answer broke off is a failure', async () => {
    // The status has arrived by then, and only reading the body fails.
    const body = new ReadableStream({ start: stream => stream.error(new TypeError('terminated')) })
    network.mockResolvedValueOnce(new Response(body))
    expect(await ask()).toEqual(noAnswer)
  })

  // The limit of 50 ms counts until the answer begins. A start after 100 ms is too late, while a
  // body that needs 100 ms after a prompt start is read to its end.
  test.each([
    ['is a failure when it never begins', 100, noAnswer],
    ['is there when only its end takes longer', 0, { data: 'all of it' }],
  ])('with a time limit %s', async (_, begin, result) => {
    network.mockImplementationOnce(async (_address, { signal } = {}) => {
      await sleep(begin)
      // A real fetch rejects when its signal aborts, but a mock has to look at the signal itself.
      signal?.throwIfAborted()
      const start = async (stream: ReadableStreamDefaultController) => {
        await sleep(100)
        stream.enqueue(new TextEncoder().encode('all of it'))
        stream.close()
      }
      return new Response(new ReadableStream({ start }))
    })
    expect(await ask('/v1/things', { opts: { timeLimit: 50 } })).toEqual(result)
  })

  // Each try takes 11 seconds. The first fails and the next two succeed, so the limit grows after
  // a failure and does not shrink again after a success.
  test('that always takes longer than the limit comes with a later try, as that waits longer', async () => {
    vi.useFakeTimers()
    onTestFinished(() => void vi.useRealTimers())
    const results = []
    for (let count = 0; count < 3; count++) {
      // The same path answers at once when it is asked for less.
      await ask('/v1/slow')
      network.mockImplementationOnce(async (_address, { signal } = {}) => {
        await sleep(11 * SECOND)
        signal?.throwIfAborted()
        return Response.json('all of it')
      })
      // The date differs at each try, so the longer limit can't depend on the exact query.
      const asking = ask('/v1/slow', { params: { withAnswersUntil: new Date() } })
      // The clock must move before the answer is awaited, or the test would wait for a timer that
      // never fires.
      await vi.advanceTimersByTimeAsync(11 * SECOND)
      results.push(await asking)
    }
    expect(results).toEqual([noAnswer, { data: 'all of it' }, { data: 'all of it' }])
  })

  test('offline is the key under which its write waits', async () => {
    device.onLine = false
    const result = await ask('/v1/audits', { method: 'POST', data: {}, opts: { offlineMode: true } })
    const [entry] = await OfflineQueueService.getInstance().getAll()
    expect(result).toEqual({ data: { id: entry?.k } })
  })
})

describe('gatewayPath', () => {
  test('keeps every value in its place', async () => {
    // Unencoded, the slashes would add segments and the `?` would begin a query, so the call would
    // not match.
    await ask(gatewayPath`/v1/sites/${'../a?b=c#d'}/notes/${7}`)
    expect(await callsOf('GET /v1/sites/*/notes/7')).toHaveLength(1)
  })

  // An empty value or a dot segment would change which path is called, and undefined would be sent
  // as a word.
  test.each(['', '.', '..', undefined])('refuses "%s"', value => {
    expect(() => gatewayPath`/v1/sites/${value}`).toThrow('cannot stand')
  })
})
