/*
 * Checks which surveys count as open at a fixed moment, and their order.
 */
import { expect, test } from 'vitest'
import { getOpenSurveys } from './getOpenSurveys'

const survey = (id: string, publishedDate?: string, expiryDate?: string) => ({
  id,
  name: id,
  description: '',
  type: '',
  questions: [],
  publishedDate,
  expiryDate,
})

test('only what is open shows, the newest first, of one moment in the server’s order', () => {
  const surveys = [
    survey('old', '2026-01-01'),
    survey('first twin', '2026-02-01'),
    survey('expired', '2026-02-02', '2026-02-27'),
    survey('second twin', '2026-02-01', '2026-03-01'),
    survey('to come', '2026-03-02'),
    survey('without a date'),
  ]
  // The expiry date is inclusive: "second twin" ends at exactly this moment and still shows. The
  // twins' equal dates compare as 0, and the stable sort keeps their order.
  const shown = getOpenSurveys(surveys, '2026-03-01')
  expect(shown.map(({ id }) => id)).toEqual(['first twin', 'second twin', 'old'])
})
