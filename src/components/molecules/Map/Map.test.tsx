/*
 * Checks pieces around the map that work without the maps API: the message shown without a key,
 * the theme colour in a marker image, and the class names of flags.
 */
import { afterEach, expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { renderInApp } from '@/components/testing/renderInApp'
import { decodeBase64 } from '@/helpers/base64'
import { getFlagClassName } from '@/helpers/getFlagClassName'
import { Map } from './Map'
import { getActiveSiteMarkerIcon } from './markerIcons'

const root = document.documentElement
// The property is set on the page's root element, so it would outlast the test and colour later
// ones.
afterEach(() => void root.style.removeProperty('--color-primary'))

test('a build without a maps key says that there is no map', async () => {
  await renderInApp(<Map center={{ latitude: 1, longitude: 2 }} />)
  await expect.element(page.getByText('Something went wrong, data not loaded')).toBeVisible()
})

test('the marker of the chosen site follows the theme', () => {
  root.style.setProperty('--color-primary', '#abcdef')
  // Base64 contains no comma, so the split gives exactly the address and the encoded image.
  const [address = '', svg = ''] = getActiveSiteMarkerIcon().split(',')
  expect(address).toBe('data:image/svg+xml;charset=UTF-8;base64')
  expect(decodeBase64(svg)).toContain('#abcdef')
})

test.each([
  ['FR', 'fi fi-fr'],
  ['UK', 'fi fi-gb'],
  ['NA', 'fi fi-us'],
  ['', undefined],
])('the flag of %s', (code, className) => {
  expect(getFlagClassName(code)).toBe(className)
})
