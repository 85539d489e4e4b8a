/*
 * Checks prices, and the input that gives none.
 */
import { expect, test } from 'vitest'
import { formatPrice } from './formatPrice'

// `Number` turns "" and null into 0, so without their own check they would show as a price of
// zero.
test.each([
  ['8.50', 'AUD', 'en-GB', 'A$8.50'],
  [11, 'EUR', 'en-US', '€11.00'],
  ['0.00', 'EUR', 'cz-CZ', '0,00 €'],
  ['', 'EUR', 'en-GB', undefined],
  [null, 'EUR', 'en-GB', undefined],
  ['6,50', 'EUR', 'en-GB', undefined],
  ['8.50', 'EURO', 'en-GB', undefined],
  ['8.50', 'XYZ', 'en-GB', undefined],
  ['8.50', undefined, 'en-GB', undefined],
  ['8.50', 'EUR', 'no language', '€8.50'],
])('%j in %s and %s is %j', (amount, isoCode, languageCode, text) => {
  expect(formatPrice(amount, isoCode, languageCode)?.replace(/\s/, ' ')).toBe(text)
})
