import { useState } from 'react'
import { beforeAll, expect, test } from 'vitest'
import { render } from 'vitest-browser-react'
import { allowTranslation } from './allowTranslation'

function findTexts(page: Element) {
  const texts: Text[] = []
  const walker = document.createTreeWalker(page, NodeFilter.SHOW_TEXT)
  while (walker.nextNode()) texts.push(walker.currentNode as Text)
  return texts
}

function createFont({ data }: Text) {
  const font = document.createElement('font')
  font.textContent = data
  return font
}

const translations = {
  'by elements': (page: Element) => {
    for (const text of findTexts(page)) text.replaceWith(createFont(text))
  },
  'by elements, all of which come first': (page: Element) => {
    const texts = findTexts(page)
    for (const text of texts) text.before(createFont(text))
    for (const text of texts) text.remove()
  },
  'by other texts': (page: Element) => {
    for (const text of findTexts(page)) text.replaceWith(new Text(text.data))
  },
}

beforeAll(allowTranslation)

test.each(Object.entries(translations))(
  'texts that a browser has replaced %s still change and go',
  async (_how, translate) => {
    function Letter() {
      const [day, setDay] = useState(1)
      return (
        <button onClick={() => setDay(day + 1)}>
          {day > 1 && <b>New: </b>}
          Day {day}
          {day < 3 && ', more follows'}
        </button>
      )
    }
    const { container, getByRole } = await render(<Letter />)
    const next = getByRole('button')
    translate(container)
    await next.click()
    expect(container.textContent).toBe('New: Day 2, more follows')
    translate(container)
    // To another language.
    await Promise.resolve()
    translate(container)
    await next.click()
    expect(container.textContent).toBe('New: Day 3')
  },
)
