/*
 * Checks the digest and base64 helpers against Node's own implementations, with text beyond ASCII.
 */
import { createHash } from 'node:crypto'
import { expect, test } from 'vitest'
import { decodeBase64, encodeBase64, getPayload } from './base64'
import { md5 } from './md5'

// MD5 pads to blocks of 64 bytes with at least 9 of its own: 55 bytes still fit one block, 56 need
// a second.
test.each(['', 'Core|42', 'Žluťoučký kůň 🐎', 'x'.repeat(55), 'x'.repeat(56), 'long '.repeat(1000)])(
  'the digest of "%.20s" is the standard one',
  text => expect(md5(text)).toBe(createHash('md5').update(text).digest('hex')),
)

test('base64 keeps every character, and blanks in it do no harm', () => {
  const text = 'Žluťoučký kůň 🐎'
  expect(encodeBase64(text)).toBe(Buffer.from(text).toString('base64'))
  expect(decodeBase64(` ${encodeBase64(text)}\n`)).toBe(text)
})

test.each([
  ['data:image/png;base64,QUJD', 'QUJD'],
  ['data:image/png;base64, QUJD\n', 'QUJD'],
  ['data:', ''],
  ['QUJD', 'QUJD'],
])('the file in "%s" is "%s"', (source, base64) => expect(getPayload(source)).toBe(base64))
