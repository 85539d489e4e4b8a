/*
 * Pins the edge cases of small helpers that prepare addresses, file names, setup options and map
 * zooms for use, by tables of input and result.
 */
import { expect, test } from 'vitest'
import { getSetupOption } from '../getSetupOption'
import { getZoomLevelForMiles } from '../getZoomLevelForMiles'
import { getDisplayFileName, prepareAddress } from './format'

test.each([
  [undefined, []],
  [{ city: 'Brno', country: 'Czechia' }, ['Brno', 'Czechia']],
  [
    { line1: 'Gate 4', line2: '', line3: null, city: 'Brno', postalCode: '602 00', stateOrProvince: 'JM' },
    ['Gate 4', 'Brno, 602 00', 'JM'],
  ],
])('the address %j', (address, lines) => expect(prepareAddress(address)).toEqual(lines))

// The limit of 15 counts the part before the last dot: "archive.tar" has 11 characters and stays,
// and a name without a dot is never cut.
test.each([
  ['a-name-of-21-letters.pdf', 'a-name-of-21-le….pdf'],
  ['archive.tar.gz', 'archive.tar.gz'],
  ['a-long-name-without-extension', 'a-long-name-without-extension'],
])('the file name %s', (name, shown) => expect(getDisplayFileName(name)).toBe(shown))

// Only null and the exact text "false" switch an option off here, and the name is found although
// its first letter differs in case.
test.each([
  ['"false" is off', 'false', false],
  ['null is off', null, false],
  ['an empty value is on', '', true],
  ['any other text is on', 'True', true],
])('a setup option: %s', (_name, value, isActive) => {
  const option = { name: 'disableNotifications', value }
  expect(getSetupOption('DisableNotifications', [option])).toEqual({ isActive, value, option })
  expect(getSetupOption('another', [option])).toEqual({ isActive: false })
})

// On a Mercator map, everything at latitude 60 is drawn twice as large as at the equator, as cos
// 60° is 0.5. The same ten miles therefore need one zoom level less.
test.each([
  [0, 13],
  [60, 12],
])('ten miles at latitude %d', (lat, zoom) =>
  expect(getZoomLevelForMiles({ totalPxWidth: 1000, milesToShow: 10, lat })).toBe(zoom),
)
