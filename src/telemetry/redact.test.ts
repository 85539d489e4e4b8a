import { expect, test } from 'vitest'
import { redact } from './redact'

const JWT = 'eyJhbGciOiJIUzI1NiJ9.eyJzdWIiOiJhQGIuZXhhbXBsZSJ9.c2lnbmF0dXJl'

test.each([
  [
    'https://g.example/a?id=7&subscription-key=0123abcd#x',
    'https://g.example/a?id=7&subscription-key=[hidden]#x',
  ],
  [
    '/workplace/auth?regionCode=EU&token=abc&geoCode=CZ',
    '/workplace/auth?regionCode=EU&token=[hidden]&geoCode=CZ',
  ],
  ['/access/password_reset/5f3c?code=a%2Bb', '/access/password_reset/[hidden]?code=[hidden]'],
  ['/access/password_reset/success', '/access/password_reset/success'],
  ['/access/idp?username=ann.b@site.example', '/access/idp?username=[hidden]'],
  ['/a?who=ann.b%40site.example', '/a?who=[hidden]'],
  ['/a?who=o%27ann%2Bb%40site.example', '/a?who=[hidden]'],
  ['/a?emailId=ann%2Bb%40site.example&id=7', '/a?emailId=[hidden]&id=7'],
  ['/login?returnUrl=%2Fa%3Ftoken%3Dabc%26page%3D2', '/login?returnUrl=%2Fa%3Ftoken%3D[hidden]%26page%3D2'],
  [`failed with Bearer ${JWT}`, 'failed with Bearer [hidden]'],
  [`the token ${JWT}.`, 'the token [hidden].'],
  [
    '{"email":"x","page":"2","securityCode":"9"}',
    '{"email":"[hidden]","page":"2","securityCode":"[hidden]"}',
  ],
  [
    'Request failed with status code: 500 GET /v1/sites',
    'Request failed with status code: 500 GET /v1/sites',
  ],
  ['at load@https://app.example/a.js:1:2', 'at load@https://app.example/a.js:1:2'],
])('%s', (text, expected) => expect(redact(text)).toBe(expected))

test('finds secrets at any depth, in errors too, and keeps the rest', () => {
  expect(
    redact({ events: [{ data: { access_token: 'abc', page: '/a?code=1', count: 2, none: null } }] }),
  ).toEqual({
    events: [{ data: { access_token: '[hidden]', page: '/a?code=[hidden]', count: 2, none: null } }],
  })
  expect(redact(new Error('GET /a?token=abc'))).toMatch(/^Error: GET \/a\?token=\[hidden\]\n/)
})

test('long texts take no time', () => {
  const start = performance.now()
  redact('a'.repeat(300_000))
  expect(performance.now() - start).toBeLessThan(2000)
})
