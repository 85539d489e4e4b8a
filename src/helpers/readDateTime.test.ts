import { expect, test } from 'vitest'
import { readDateTime } from './readDateTime'

test.each([
  ['2024-08-05T14:54:00Z', new Date(Date.UTC(2024, 7, 5, 14, 54))],
  ['2024-08-05', new Date(2024, 7, 5)],
  ['8/5/2024 2:54:07 PM', new Date(2024, 7, 5, 14, 54, 7)],
  ['12/31/2024 12:05 AM', new Date(2024, 11, 31, 0, 5)],
  ['12/31/2024 12:05:00\u202FPM', new Date(2024, 11, 31, 12, 5)],
  ['8/5/2024', new Date(2024, 7, 5)],
  ['31/12/2024', undefined],
  ['0001-01-01T00:00:00', undefined],
  ['soon', undefined],
  ['', undefined],
  [null, undefined],
])('%s', (text, date) => {
  expect(readDateTime(text)).toEqual(date)
})
