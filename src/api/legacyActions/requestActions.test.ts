/*
 * Runs actions made by `createApiAction` against a test gateway and checks what is sent, which
 * handler runs and what is kept for later. Most tests set up an answer, run an action from
 * `createAction`, then compare its result, the handler calls collected in `handled` and the calls
 * the gateway has counted. `beforeEach` clears the shared cache, since an answer kept by one test
 * would spare the next one its request.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest'
import { CacheService } from '@/services/CacheService'
import type { AppDispatch, StoreState } from '@/store/types'
import { device } from '../testing/device'
import { addFault, API_HOST, callsOf, network, resetGateway } from '../testing/gateway'
import * as reportFailedCall from './reportFailedCall'
import { createApiAction } from './requestActions'

const MAIN = `${API_HOST}/api/mobile`
const dispatch = vi.fn<AppDispatch>()
const getState = vi.fn<() => StoreState>()
const report = vi.spyOn(reportFailedCall, 'reportFailedCall').mockReturnValue(undefined)

const answerWith = (call: string, body: unknown, status = 200) => addFault({ call, status, body })

interface Args {
  siteId: string
  text: string
  page: number
}

/** An action for one site, whose handlers record their calls. */
function createAction(method: string, path: string, handled: unknown[] = []) {
  // Without `page` the default for `text` is undefined as well, and the body then has no `title`.
  const action = createApiAction<Args>({
    argConfig: {
      siteId: { toRoute: true, toLockAction: true, toThen: true },
      text: { toBody: true, rename: 'title', defaultValue: ({ page }) => page && `page ${page}` },
      page: { toQueryString: true },
    },
    preRequest: { urlConstructor: () => MAIN + path, init: { method, headers: { 'x-from': 'test' } } },
    lockAction: { type: 'USER_CONTEXT_UPDATING' },
    handlers: {
      // `other` takes the data last, a handler with a status of its own takes it first; both are
      // recorded in one order.
      200: (data, _dispatch, args) => handled.push(['200', data, args]),
      other: (_dispatch, args, data) => handled.push(['other', data, args]),
    },
  })
  return (args: Partial<Args> = {}, opts = {}) => action(args, opts)(dispatch, getState)
}

beforeEach(async () => {
  device.onLine = true
  resetGateway()
  vi.clearAllMocks()
  await CacheService.getInstance().flush()
})

test('sends each argument where it belongs and hands the answer to the handler of its status', async () => {
  await answerWith('POST /v1/sites/*/notes', { id: 7 })
  const handled: unknown[] = []
  // `text` is missing, so its default is made from `page` and travels as `title`. The slash in
  // `a/b` must be encoded, or the route would gain a segment.
  const result = await createAction('POST', '/v1/sites/:siteId/notes', handled)({ siteId: 'a/b', page: 2 })

  expect(result).toEqual({ ok: true, cached: false, responseStatus: 200, responseData: { id: 7 } })
  expect(handled).toEqual([['200', { id: 7 }, { siteId: 'a/b' }]])
  expect(dispatch).toHaveBeenCalledWith({ type: 'USER_CONTEXT_UPDATING', siteId: 'a/b' })
  const [call] = await callsOf('POST /v1/sites/a%2Fb/notes')
  expect(call).toMatchObject({
    query: { page: ['2'] },
    body: '{"title":"page 2"}',
    headers: { 'x-from': 'test' },
  })
})

describe('the same request made twice at a time', () => {
  /** Long enough for the second request to be sent in the meantime. */
  const SLOW = 200

  // Requests are shared when their keys match, and the key covers method and body: the first row
  // is one request, the others differ in one of the two.
  test.each([
    ['GET', { text: 'x' }, 'GET', { text: 'x' }, 1],
    ['GET', {}, 'POST', {}, 2],
    ['POST', { text: 'a' }, 'POST', { text: 'b' }, 2],
  ])('%s %o and %s %o: %i sent', async (method, args, secondMethod, secondArgs, sent) => {
    await addFault({ call: '* /v1/sites/1/notes', status: 200, delay: SLOW })
    const handled: unknown[] = []
    const path = '/v1/sites/:siteId/notes'
    const first = createAction(method, path, handled)({ siteId: '1', ...args })
    // A request enters `inFlight` only after `readResult` has finished. Two made at the same
    // moment would both miss the entry and both be sent, so the second has to wait here.
    await expect.poll(() => network, { interval: 1 }).toHaveBeenCalledTimes(2)
    await Promise.all([first, createAction(secondMethod, path, handled)({ siteId: '1', ...secondArgs })])
    expect(await callsOf('* /v1/sites/1/notes')).toHaveLength(sent)
    expect(handled).toHaveLength(sent)
  })

  test.each([
    ['GET', 2],
    ['POST', 1],
  ])('a retry while a %s gets no answer: %i sent', async (method, sent) => {
    await addFault({ call: '* /v1/me', status: 200, body: { name: 'Emma' } })
    // The GET hangs for a minute, so the test ends in time only if the retry aborts it and asks
    // again. `resend` leaves a POST alone, so both callers get its answer after 200 ms.
    await addFault({ call: '* /v1/me', status: 200, delay: sent === 1 ? SLOW : 60_000, times: 1 })
    const handled: unknown[] = []
    const ask = createAction(method, '/v1/me', handled)
    const first = ask()
    await expect.poll(() => callsOf('* /v1/me'), { interval: 1 }).toHaveLength(1)
    expect(await ask({}, { isRetry: true })).toEqual(await first)
    // The retry returns the shared result before it reaches `handle`, which runs for the first
    // caller alone.
    expect(handled).toHaveLength(1)
    expect(await callsOf('* /v1/me')).toHaveLength(sent)
  })

  test('a handler may ask for it again without waiting for itself', async () => {
    await answerWith('GET /v1/me', {})
    const again = createAction('GET', '/v1/me')
    const action = createApiAction({
      argConfig: {},
      preRequest: {
        // Equal in URL, method and headers to what `again` sends, so both have one key. The entry
        // leaves `inFlight` before the handlers run; if it stayed until they were done, this
        // handler would wait for its own end.
        urlConstructor: () => `${MAIN}/v1/me`,
        init: { method: 'GET', headers: { 'x-from': 'test' } },
      },
      handlers: { 200: () => again() },
    })
    expect(await action()(dispatch, getState)).toMatchObject({ ok: true })
    expect(await callsOf('GET /v1/me')).toHaveLength(2)
  })
})

describe('kept answers', () => {
  // The lifetime is looked up by the path without its query. A `*` in a configured path covers one
  // segment, so the extra `x` finds no lifetime, and a POST has none at all.
  test.each([
    ['GET', '/v3/facilities/12/menu', 1],
    ['GET', '/v2/notification/inapplist?page=2', 1],
    ['GET', '/v3/facilities/12/x/menu', 2],
    ['POST', '/v3/facilities/12/menu', 2],
  ])('%s %s asked twice is sent %i times', async (method, path, sent) => {
    const call = `${method} ${path.split('?')[0]}`
    await answerWith(call, { dishes: [] })
    const handled: unknown[] = []
    const action = createAction(method, path, handled)
    await action()
    expect(await action()).toMatchObject({ cached: sent === 1, responseData: { dishes: [] } })
    expect(handled).toHaveLength(2)
    expect(await callsOf(call)).toHaveLength(sent)
  })

  test('go when something is written below their path', async () => {
    await answerWith('* /v3/facilities/12/menu', {})
    const read = createAction('GET', '/v3/facilities/12/menu')
    await read()
    // The POST has a key of its own; the GET's entry is found through the path in its
    // `requestUrl`.
    await createAction('POST', '/v3/facilities/12/menu')()
    expect(await read()).toMatchObject({ cached: false })
  })

  test('are all that a write looks through', async () => {
    await answerWith('POST /v1/me', {})
    const cache = CacheService.getInstance()
    // A URL as key marks a value that is not from these actions, and the search must skip it
    // without loading it.
    await cache.setValue(`${MAIN}/v1/audits`, ['long list'])
    const readEntry = vi.spyOn(cache, 'getValue')
    await createAction('POST', '/v1/me')()
    expect(readEntry).not.toHaveBeenCalled()
  })
})

describe('failures', () => {
  test('reach their handler and are reported', async () => {
    await answerWith('GET /v1/me', { Message: 'No' }, 404)
    const handled: unknown[] = []
    const result = await createAction('GET', '/v1/me', handled)()
    expect(result).toEqual({ ok: false, cached: false, responseStatus: 404, responseData: { Message: 'No' } })
    expect(handled).toEqual([['other', { Message: 'No' }, {}]])
    expect(report).toHaveBeenCalledTimes(1)
  })

  test('without an answer run the handler "other" and have the status 0', async () => {
    // `send` turns the rejection into status 0, which is below 400 and so goes unreported.
    network.mockRejectedValueOnce(new TypeError('Failed to fetch'))
    const handled: unknown[] = []
    expect(await createAction('GET', '/v1/me', handled)()).toMatchObject({ ok: false, responseStatus: 0 })
    expect(handled).toHaveLength(1)
    expect(report).not.toHaveBeenCalled()
  })

  test('of the cache do not hold up the handlers', async () => {
    await answerWith('POST /v1/me', {})
    vi.spyOn(console, 'error').mockReturnValue(undefined)
    // A POST lists the keys to find what it invalidates; `ignoreFailure` catches this error before
    // the handler is due.
    vi.spyOn(CacheService.getInstance(), 'keys').mockRejectedValueOnce(new Error('Disk full'))
    const handled: unknown[] = []
    expect(await createAction('POST', '/v1/me', handled)()).toMatchObject({ ok: true })
    expect(handled).toHaveLength(1)
  })

  test('are not taken for granted when the browser reports no connection', async () => {
    device.onLine = false
    await answerWith('GET /v1/me', {})
    expect(await createAction('GET', '/v1/me')()).toMatchObject({ ok: true })
  })
})
