/*
 * Runs the gateway in memory, without a server, and checks its paths, its refusals and the
 * separation of worlds. The tests share one gateway, but each enters worlds with names of its own,
 * so what one test leaves behind does not affect the next. enter() takes care of the cookie, the
 * subscription key and the token.
 */
import { describe, expect, test } from 'vitest'
import { createGateway } from './createGateway.ts'
import { PEOPLE } from './data/accounts.ts'
import { RIVERSIDE } from './data/sites.ts'
import { WORLD_COOKIE } from './shared/world.ts'

/**
 * The two subscription keys differ, so a path that expects the other key fails in these tests.
 */
const settings = { brand: 'Kestra', subscriptionKey: 'main', tolvSubscriptionKey: 'tolv', clientId: 'client' }
const gateway = createGateway(settings)

/**
 * Functions that call the gateway in one world. The subscription key is that of the API unless another one is given.
 */
function enter(world: string) {
  const call = async (method: string, path: string, { body, token, key }: Details = {}) => {
    const subscriptionKey = key ?? (path.startsWith('/tolv-api') ? 'tolv' : 'main')
    // Without a token there is no authorization header at all, as spreading undefined adds
    // nothing.
    const headers = {
      cookie: `${WORLD_COOKIE}=${world}`,
      'ocp-apim-subscription-key': subscriptionKey,
      ...(token && { authorization: `Bearer ${token}` }),
    }
    // The key goes into the query as well as the header. "/api/v2/image?id=x" already has a query
    // and gets "&", other paths get "?".
    const address = `${path}${path.includes('?') ? '&' : '?'}subscription-key=${subscriptionKey}`
    // Without a body this passes undefined, which a GET needs, as a request with that method may
    // not have one.
    return gateway.request(address, { method, headers, body: body && JSON.stringify(body) })
  }
  const signIn = async (email = PEOPLE.employee.email) => {
    const answer = await call('POST', '/gateway/sign-in', { body: { email } })
    return ((await answer.json()) as { access_token: string }).access_token
  }
  return { call, signIn }
}

interface Details {
  body?: object
  token?: string
  key?: string
}

describe('every brand finds its paths', () => {
  test.each([
    '/tolv-api/v1/user/context',
    '/tolv-api/v1/user/theme',
    '/tolv-api/v1/geolocation',
    '/tolv-api/v1/images?id=x',
    `/tolv-api/v1/sites/${RIVERSIDE.id}/available-services`,
    '/api/v2/user/context',
    '/api/v2/user/theme',
    '/api/v2/geolocations',
    '/api/v2/image?id=x',
    `/api/v2/site/availableservices?siteId=${RIVERSIDE.id}`,
    '/api/mobile/v2/identity/context?username=x',
  ])('%s', async path => {
    const { call, signIn } = enter('brands')
    expect((await call('GET', path, { token: await signIn() })).status).toBe(200)
    // identity/context needs no sign-in, so there the 401 can come only from the wrong key.
    expect((await call('GET', path, { key: 'wrong' })).status).toBe(401)
  })
})

test('a user without a valid token, or a body without its fields, is refused', async () => {
  const { call } = enter('refusals')
  expect((await call('GET', '/tolv-api/v1/user/context', { token: 'a.b.c' })).status).toBe(401)
  // The body has just the e-mail, so the message has to name the other three fields, in the order
  // in which the route lists them.
  const registration = await call('POST', '/api/mobile/v4/registrations/users', { body: { email: 'a@b.c' } })
  expect(registration.status).toBe(400)
  expect(await registration.json()).toEqual({ Message: 'Missing in the body: firstName, lastName, password' })
})

test('what one world posts or breaks, another never sees', async () => {
  const [one, other] = [enter('one'), enter('other')]
  await one.call('POST', '/tolv-api/v1/user/context', { token: await one.signIn(), body: { mobile: '123' } })
  // The fault names the path without "/tolv-api", although the call below includes it.
  await other.call('POST', '/gateway/faults', { body: { call: 'GET /v1/user/context', status: 503 } })

  const context = await one.call('GET', '/tolv-api/v1/user/context', { token: await one.signIn() })
  expect(await context.json()).toMatchObject({ mobile: '123' })
  // Sent without a token, yet the answer is 503 and not 401, so the fault takes effect before the
  // sign-in is checked.
  expect((await other.call('GET', '/tolv-api/v1/user/context')).status).toBe(503)
  // The fault has to go first, or the read below would get 503 instead of the unchanged mobile
  // number.
  await other.call('DELETE', '/gateway/faults')
  const otherContext = await other.call('GET', '/tolv-api/v1/user/context', { token: await other.signIn() })
  expect(await otherContext.json()).toMatchObject({ mobile: PEOPLE.employee.mobile })
})
