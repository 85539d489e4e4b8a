/*
 * Checks `apiClient` together with the token renewal, the cache and the offline queue, against a
 * simulated gateway behind the `network` mock. Most tests sign in with a chosen token lifetime,
 * set up a fault, make a call, and then look at the answer, the calls that the gateway got and the
 * tokens in `localStorage`. The stores outlive a test, so they are emptied before each one.
 */
import { device } from './testing/device'
import { addFault, API_HOST, callsOf, network, resetGateway, setTokenLifetime } from './testing/gateway'
import { beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest'
import { saveTokens } from '@/modules/Core/helpers/tokensHelpers'
import { CacheService } from '@/services/CacheService'
import { OfflineQueueService } from '@/services/OfflineQueueService'
import { PASSWORD, PEOPLE } from '../../gateway/data/accounts.ts'
import { addResponseListener, apiClient } from './apiClient'
import type { TokenResponse } from './types'

const MAIN = `${API_HOST}/api/mobile`
const TOLV = `${API_HOST}/tolv-api`
const CONTEXT = `${TOLV}/v1/user/context`
const REFRESH = 'POST /v2/oauth/token'

/**
 * Signs in without storing anything, so that a test can decide when the tokens appear in
 * `localStorage`, as if another tab or another user had put them there.
 */
const requestTokens = async (email = PEOPLE.employee.email) => {
  const answer = await apiClient.post(
    `${MAIN}/v2/oauth/token`,
    { username: email, password: PASSWORD, client_id: 'this-client', grant_type: 'password' },
    {
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      opts: { withoutAccessToken: true },
    },
  )
  return answer.data as TokenResponse
}

/**
 * The lifetime in seconds must be set before the tokens are requested. With -10 the token has
 * already expired, with 3 it is due for renewal at the next call, and 8 is still enough for a
 * request.
 */
async function signIn(lifetime = 3600) {
  await setTokenLifetime(lifetime)
  const tokens = await requestTokens()
  saveTokens(tokens)
  return tokens
}

const stored = () => ({
  access_token: localStorage.getItem('accessToken'),
  refresh_token: localStorage.getItem('refreshToken'),
})

/**
 * Signing in uses the same address with another grant type, so counting the calls by address alone
 * would include it.
 */
const refreshCalls = async () =>
  (await callsOf(REFRESH)).filter(({ body }) => body.includes('grant_type=refresh_token'))

beforeEach(async () => {
  device.onLine = true
  localStorage.clear()
  resetGateway()
  await CacheService.getInstance().flush()
  await OfflineQueueService.getInstance().flush()
})

describe('what every request carries', () => {
  test('the key of its API twice, the language, the region and the token', async () => {
    const { access_token } = await signIn()
    localStorage.setItem('currentRegionCode', 'EU')
    // The expected query shows the rules: an undefined value is left out, and a list repeats its
    // name for each value.
    await apiClient.get(CONTEXT, { params: { from: 'a b&c', none: undefined, id: [1, 2] } })

    const [call] = await callsOf('GET /v1/user/context')
    expect(call?.query).toEqual({ 'subscription-key': ['tolv-key'], from: ['a b&c'], id: ['1', '2'] })
    expect(call?.headers).toMatchObject({
      'ocp-apim-subscription-key': 'tolv-key',
      'accept-language': 'fr-FR',
      regioncode: 'EU',
      authorization: `Bearer ${access_token}`,
    })
  })

  // The host is compared without regard to case. `/tolv-api-other` only begins like the path of
  // the other API, so it gets the main key.
  test.each([
    [`${API_HOST.toUpperCase()}/api/mobile/v2/x`, 'main-key'],
    [`${TOLV}/v1/x`, 'tolv-key'],
    [`${API_HOST}/tolv-api-other/x`, 'main-key'],
  ])('%s goes with the %s', async (url, key) => {
    await apiClient.get(url)
    expect(new URL(network.mock.lastCall![0]).searchParams.get('subscription-key')).toBe(key)
  })

  // The first two begin with the text of the right host but lead elsewhere: one continues the host
  // name, and in the other all that stands before the `@` is user info. A plain comparison of
  // prefixes would send them the key and the token.
  test.each([
    `${API_HOST}.other.example/x`,
    `${API_HOST}@other.example/x`,
    '/v1/x',
    'https://other.example/x',
  ])('nothing goes to %s', async url => {
    await expect(apiClient.get(url)).rejects.toThrow(`Url: ${url}, not supported`)
    expect(network).not.toHaveBeenCalled()
  })
})

describe('the access token', () => {
  test('is renewed once for all who wait', async () => {
    await signIn(3)
    // The next token has to last longer, or it would be due for renewal as well.
    await setTokenLifetime(3600)
    const answers = await Promise.all([1, 2, 3].map(() => apiClient.get(CONTEXT)))
    expect(answers.map(({ status }) => status)).toEqual([200, 200, 200])
    expect(await refreshCalls()).toHaveLength(1)
  })

  test('goes as it is while it lasts longer than the request needs', async () => {
    await signIn(8)
    await apiClient.get(CONTEXT)
    expect(await refreshCalls()).toHaveLength(0)
  })

  // None of these answers is a decision about the refresh token, so it must stay. That holds for
  // the 407 too, although it is in the 400s, because it comes from a proxy.
  test.each([
    ['the server is in trouble', 'answered 503', () => addFault({ call: REFRESH, status: 503, times: 1 })],
    [
      'a proxy wants its own sign-in',
      'answered 407',
      () => addFault({ call: REFRESH, status: 407, times: 1 }),
    ],
    [
      'the answer gets lost',
      'Failed to fetch',
      async () => void network.mockRejectedValueOnce(new TypeError('Failed to fetch')),
    ],
  ])('stays, and the next request tries again, when %s', async (_, message, breakRefresh) => {
    const tokens = await signIn(3)
    await setTokenLifetime(3600)
    // This comes after signing in, because the lost answer is set up for the very next network
    // call, which has to be the renewal.
    await breakRefresh()
    await expect(apiClient.get(CONTEXT)).rejects.toThrow(message)
    expect(stored()).toMatchObject({ refresh_token: tokens.refresh_token })
    expect((await apiClient.get(CONTEXT)).status).toBe(200)
  })

  // A web page shows that something other than the gateway answered, so neither its 200 nor its
  // 403 may end the session.
  test.each([200, 403])('stays when a firewall answers the renewal with %i', async status => {
    const tokens = await signIn(3)
    await addFault({ call: REFRESH, status, body: '<html>Welcome to our WiFi</html>' })
    await expect(apiClient.get(CONTEXT)).rejects.toThrow(`answered ${status}`)
    expect(stored()).toMatchObject({ refresh_token: tokens.refresh_token })
  })

  test('is renewed once when the server refuses it before its time', async () => {
    await signIn()
    // The fault is used up by the first attempt, so the retry with the new token gets through with
    // 202.
    await addFault({ call: 'POST /v1/user/context', status: 401, times: 1 })
    expect((await apiClient.post(CONTEXT, { mobile: '1' })).status).toBe(202)
    expect(await refreshCalls()).toHaveLength(1)

    // This fault stays. The refused token was itself just issued, so the 401 goes to the caller
    // and the count of renewals remains one.
    await addFault({ call: 'GET /v1/user/context', status: 401 })
    expect((await apiClient.get(CONTEXT)).status).toBe(401)
    expect(await refreshCalls()).toHaveLength(1)
  })

  test('is removed when the new one cannot be read', async () => {
    await signIn(3)
    // Unlike a firewall's page this is a JSON answer with a token in it, but one without a
    // payload, so the session ends.
    await addFault({ call: REFRESH, status: 200, body: { access_token: 'no token' } })
    await expect(apiClient.get(CONTEXT)).rejects.toThrow('no payload')
    expect(stored()).toEqual({ access_token: null, refresh_token: null })
  })

  test('is renewed also when nobody can read the old one', async () => {
    await signIn(3)
    await setTokenLifetime(3600)
    // Such a token names no owner. The check for a change of user must let that pass, or the
    // renewed token would be withheld.
    localStorage.setItem('accessToken', 'left by a build with canned answers')
    expect((await apiClient.get(CONTEXT)).status).toBe(200)
  })

  test('is removed when the server refuses to renew it, and the request goes without', async () => {
    await signIn(3)
    // A 400 with this message is the server's decision, so both tokens go and the call gets its
    // 401 without one.
    await addFault({ call: REFRESH, status: 400, body: { Message: 'invalid_grant' } })
    expect((await apiClient.get(CONTEXT)).status).toBe(401)
    expect(stored()).toEqual({ access_token: null, refresh_token: null })
  })

  test('that arrives after signing out signs nobody in', async () => {
    await signIn(3)
    await addFault({ call: REFRESH, delay: 200 })
    const waiting = apiClient.get(CONTEXT)
    // The renewal must be on its way before the storage is cleared. Otherwise there would be no
    // refresh token to send, and no late answer to ignore.
    await expect.poll(refreshCalls).toHaveLength(1)
    localStorage.clear()
    expect((await waiting).status).toBe(401)
    expect(stored()).toEqual({ access_token: null, refresh_token: null })
  })

  test('of another tab survives a refusal that came too late', async () => {
    await signIn(3)
    await setTokenLifetime(3600)
    // The fault may work only once, because the sign-in of the other tab goes to the same address
    // while the renewal is still waiting.
    await addFault({ call: REFRESH, delay: 200, status: 400, times: 1 })
    const waiting = apiClient.get(CONTEXT)
    await expect.poll(refreshCalls).toHaveLength(1)
    const tokensOfOtherTab = await requestTokens()
    saveTokens(tokensOfOtherTab)
    expect((await waiting).status).toBe(200)
    expect(stored()).toMatchObject({ refresh_token: tokensOfOtherTab.refresh_token })
  })

  test('of the next user is not used for a request of the last', async () => {
    await signIn(3)
    await setTokenLifetime(3600)
    await addFault({ call: REFRESH, delay: 200, times: 1 })
    const waiting = apiClient.post(CONTEXT, { mobile: '1' })
    await expect.poll(refreshCalls).toHaveLength(1)
    saveTokens(await requestTokens(PEOPLE.helpdesk.email))
    // The owner of the stored token changed during the renewal, so the employee's write goes out
    // without a token instead of in the name of the helpdesk.
    expect((await waiting).status).toBe(401)
  })
})

describe('a renewal that gets no answer in time', () => {
  /** Lets a request fail that waits for the renewal. The returned function ends the silence, also with an error. */
  async function renewWithoutAnswer({ reachesServer }: { reachesServer: boolean }) {
    // The token has expired, so the call can't go out before it has tried the renewal.
    await signIn(-10)
    await setTokenLifetime(3600)
    // Only `setTimeout` is simulated. The date stays real, so the tokens don't age when the clock
    // is moved.
    vi.useFakeTimers({ toFake: ['setTimeout'] })
    onTestFinished(() => void vi.useRealTimers())
    let endSilence: (error?: Error) => void = () => undefined
    const send = network.getMockImplementation()!
    const begin = new Promise<void>(begun => {
      network.mockImplementationOnce(async (address, init) => {
        // If the renewal reaches the server, the refresh token is used up at once and just the
        // answer is held back. Otherwise the server hears of it only when the silence ends.
        const answer = reachesServer ? await send(address, init) : undefined
        await new Promise<void>((resolve, reject) => {
          endSilence = error => (error ? reject(error) : resolve())
          begun()
        })
        return answer ?? send(address, init)
      })
    })
    // The rejection is caught right here, since it comes while the timers advance and nobody
    // awaits it yet.
    const failure = apiClient.get(CONTEXT).catch(String)
    await begin
    await vi.advanceTimersByTimeAsync(8000)
    expect(await failure).toContain('silent')
    vi.useRealTimers()
    return endSilence
  }

  // The next call goes out with the expired token, is refused, and has it renewed. The first
  // renewal then arrives as the second one with the same refresh token, and its outcome must not
  // touch the new tokens.
  test('leaves the next request free to go, and to have the token renewed', async () => {
    const endSilence = await renewWithoutAnswer({ reachesServer: false })
    expect((await apiClient.get(CONTEXT)).status).toBe(200)
    const tokens = stored()
    endSilence()
    await expect.poll(refreshCalls).toHaveLength(2)
    expect(stored()).toEqual(tokens)
  })

  // The server has already exchanged the refresh token, so the second renewal can't succeed. The
  // session still has to wait, because the first answer holds the only usable tokens.
  test('counts if its answer still comes, as the server takes no refresh token twice', async () => {
    const endSilence = await renewWithoutAnswer({ reachesServer: true })
    const retry = apiClient.get(CONTEXT)
    await expect.poll(refreshCalls).toHaveLength(2)
    expect(stored().refresh_token).not.toBeNull()
    endSilence()
    expect((await retry).status).toBe(200)
  })

  test('ends the session once its answer is known to be lost', async () => {
    const endSilence = await renewWithoutAnswer({ reachesServer: true })
    const retry = apiClient.get(CONTEXT)
    await expect.poll(refreshCalls).toHaveLength(2)
    // With this error the new tokens are lost and the old refresh token is used up, so nothing is
    // left to renew with.
    endSilence(new TypeError('Failed to fetch'))
    expect((await retry).status).toBe(401)
    expect(stored()).toEqual({ access_token: null, refresh_token: null })
  })
})

describe('without a connection', () => {
  const offlineMode = { opts: { offlineMode: true } }
  const record = `${TOLV}/v1/audits/0C6F2A1E-64d5-4f0b-9a37-1f0c5b7e9d10`
  const queue = OfflineQueueService.getInstance()

  test('the token goes along unrenewed, and a refusal has it renewed after all', async () => {
    const { access_token } = await signIn(-10)
    await setTokenLifetime(3600)
    // The device only claims to be offline while the network still works, so the call can be
    // refused and then retried with a new token.
    device.onLine = false
    expect((await apiClient.get(CONTEXT)).status).toBe(200)
    const calls = await callsOf('GET /v1/user/context')
    const sent = calls.map(({ headers }) => headers.authorization)
    expect(sent).toEqual([`Bearer ${access_token}`, `Bearer ${stored().access_token}`])
    expect(await refreshCalls()).toHaveLength(1)
  })

  test('a GET is answered with its kept copy', async () => {
    await signIn()
    const online = await apiClient.get(CONTEXT, offlineMode)
    device.onLine = false
    expect((await apiClient.get(CONTEXT, offlineMode)).data).toEqual(online.data)
  })

  test('a GET without a kept copy fails and keeps nothing', async () => {
    device.onLine = false
    await expect(apiClient.get(CONTEXT, offlineMode)).rejects.toThrow('no copy')
    expect(await CacheService.getInstance().keys()).toEqual([])
  })

  test('an answer that arrives after the device was emptied for the next user is not kept', async () => {
    await signIn()
    await addFault({ call: 'GET /v1/user/context', delay: 100 })
    const waiting = apiClient.get(CONTEXT, offlineMode)
    // The flush happens while the answer is on its way. The caller still gets it, but writing it
    // to the cache would leave one user's data for the next.
    await CacheService.getInstance().flush()
    expect((await waiting).status).toBe(200)
    expect(await CacheService.getInstance().keys()).toEqual([])
  })

  test('a refused GET is not kept', async () => {
    // Nobody is signed in, so the gateway refuses the call even though the device is online.
    await apiClient.get(CONTEXT, offlineMode)
    expect(await CacheService.getInstance().keys()).toEqual([])
  })

  // The last segment of the address is the key in the queue, so the second write takes the place
  // of the first, with its own method. The data stays an object despite the form header, so that
  // it can be encoded when it is sent.
  test('writes to one record wait as one, as they were before encoding', async () => {
    device.onLine = false
    const form = { ...offlineMode, headers: { 'content-type': 'application/x-www-form-urlencoded' } }
    await apiClient.post(record, { answer: 'first' }, offlineMode)
    const { status, data } = await apiClient.patch(record, { answer: 'second' }, form)
    const id = record.split('/').at(-1)
    expect({ status, data }).toEqual({ status: 200, data: { id } })
    expect(await queue.getAll()).toEqual([
      { k: id, v: { url: record, method: 'patch', data: { answer: 'second' } } },
    ])
    expect(network).not.toHaveBeenCalled()
  })

  test('a write to a list waits under an id of its own', async () => {
    // This address ends with the name of the list and not with an id, so a new UUID becomes the
    // key, and the caller gets it as the record's id.
    device.onLine = false
    const { data } = await apiClient.post(`${TOLV}/v1/audits`, { name: 'x' }, offlineMode)
    const [entry] = await queue.getAll()
    expect(data).toEqual({ id: entry?.k })
    expect(entry?.k).toMatch(/^[\da-f-]{36}$/)
  })

  test.each(['put', 'delete'] as const)('a %s goes out and is not queued', async method => {
    device.onLine = false
    // The error of the network reaches the caller, which shows that the call was sent in spite of
    // `offlineMode`.
    network.mockRejectedValueOnce(new TypeError('Failed to fetch'))
    await expect(apiClient({ url: record, method, ...offlineMode })).rejects.toThrow('Failed to fetch')
    expect(await queue.getAll()).toEqual([])
  })
})

test('a web page that claims success is no answer, and offline it is no copy of one', async () => {
  await signIn()
  // The line break at the start makes sure that a page is recognised after white space too.
  const page = '\n<!DOCTYPE html><p>We are back soon</p>'
  await addFault({ call: 'GET /v1/user/context', status: 200, body: page })
  await addFault({ call: 'POST /v1/user/context', status: 202, body: page })
  await expect(apiClient.get(CONTEXT, { opts: { offlineMode: true } })).rejects.toThrow('web page')
  await expect(apiClient.post(CONTEXT, {})).rejects.toThrow('web page')
  expect(await CacheService.getInstance().keys()).toEqual([])

  // With an error status the page can't be mistaken for success, so the caller gets the 503
  // instead of an exception.
  await addFault({ call: 'DELETE /v1/user/context', status: 503, body: page })
  expect((await apiClient.delete(CONTEXT)).status).toBe(503)
})

test('a response step sees server errors until it is removed', async () => {
  await signIn()
  await addFault({ call: 'GET /v1/user/context', status: 503, body: { Message: 'Down' } })
  const seen: unknown[] = []
  const removeListener = addResponseListener(
    ({ status, request }) => void seen.push([status, request.method]),
  )
  const { status, data } = await apiClient.get(CONTEXT)
  removeListener()
  // This call gets a 503 as well, so a listener that was still there would add a second entry.
  await apiClient.get(CONTEXT)
  expect({ status, data }).toEqual({ status: 503, data: { Message: 'Down' } })
  expect(seen).toEqual([[503, 'get']])
})
