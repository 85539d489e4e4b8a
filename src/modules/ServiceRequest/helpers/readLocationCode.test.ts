/*
 * Checks which scanned texts yield a site and a location: the host, upper case, further segments
 * and the query make no difference.
 */
import { expect, test } from 'vitest'
import { readLocationCode } from './readLocationCode'

// The last three are no absolute URLs and fail before any path is compared.
test.each([
  ['https://any.example/service_request/qr/S1/L2', { siteId: 'S1', locationId: 'L2' }],
  ['https://any.example/SERVICE_REQUEST/QR/S1/L2/more?surveyLink=x', { siteId: 'S1', locationId: 'L2' }],
  ['https://any.example/service_request/qr/S1', undefined],
  ['https://any.example/service_request/S1/details', undefined],
  ['/service_request/qr/S1/L2', undefined],
  ['L2', undefined],
  ['', undefined],
])('the code "%s"', (text, place) => expect(readLocationCode(text)).toEqual(place))
