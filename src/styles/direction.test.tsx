import { expect, test } from 'vitest'
import { render } from 'vitest-browser-react'

/** The horizontal position of a character. */
function findLeft(text: Text, character: string) {
  const range = document.createRange()
  const start = text.data.indexOf(character)
  range.setStart(text, start)
  range.setEnd(text, start + 1)
  return range.getBoundingClientRect().left
}

test('a Hebrew sentence ends at its left, on a page that begins at the left', async () => {
  const { container } = await render(<p lang="he">משהו השתבש!</p>)
  const text = container.querySelector('p')!.firstChild as Text
  expect(findLeft(text, '!')).toBeLessThan(findLeft(text, 'מ'))
  expect(findLeft(text, '!')).toBeLessThan(50)
})
