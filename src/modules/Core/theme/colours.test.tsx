/*
 * Checks which texts count as colours and which shade they give: 96 becomes 96 * 4 / 5 = 76.8, cut
 * to 76, or 4c.
 */
import { expect, test } from 'vitest'
import { adjustToShade, isColour } from './colours'

test.each([
  ['#ABC', '#8895a3'],
  ['teal', '#006666'],
  ['rgb(96 96 96)', '#4c4c4c'],
  ['hsl(0 0% 100% / 50%)', '#cccccc'],
])('%s is a colour with the shade %s', (text, shade) => {
  expect(isColour(text)).toBe(true)
  expect(adjustToShade(text)).toBe(shade)
})

test.each(['brand blue', '#12', '', 'none'])('"%s" is no colour', text => expect(isColour(text)).toBe(false))
