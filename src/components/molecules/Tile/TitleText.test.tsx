/*
 * Checks in a real browser which words `TitleText` wraps in spans that keep them together.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { TitleText } from './TitleText'

test.each([
  ['SRL-265 - The screen shows no picture', ['The screen', 'no picture']],
  ['SRL-266 - A lamp by the window flickers', ['A lamp', 'by the window']],
  ['Zentralverwaltungsgebäude', []],
  ['In Zentralverwaltungsgebäuden', []],
])('the lines of "%s" end with no short word', async (title, together) => {
  await render(
    <h2>
      <TitleText>{title}</TitleText>
    </h2>,
  )
  const heading = page.getByRole('heading', { name: title, exact: true }).element()
  // `children` holds elements only, so the plain text between the spans is not compared. A word of
  // over 12 characters gets no span, even after "In".
  expect([...heading.children].map(part => part.textContent)).toEqual(together)
})
