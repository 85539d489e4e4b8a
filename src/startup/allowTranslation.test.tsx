/*
 * Imitates three ways in which browsers rewrite a page's texts, and checks that React can still
 * update a sentence after each. Every case translates the sentence, changes its state by a click,
 * lets a late translation arrive and compares the whole text, twice in a row.
 */
import { useState } from 'react'
import { afterEach, beforeAll, expect, test } from 'vitest'
import { render } from 'vitest-browser-react'
import { allowTranslation } from './allowTranslation'

function findTexts(page: Element) {
  const texts: Text[] = []
  const walker = document.createTreeWalker(page, NodeFilter.SHOW_TEXT)
  // Collects the nodes first, as replacing them during the walk would disturb the walker.
  while (walker.nextNode()) texts.push(walker.currentNode as Text)
  return texts
}

function createFont(...content: (Node | string)[]) {
  const font = document.createElement('font')
  font.append(...content)
  return font
}

/** Begins to translate the sentence. Returns what the browser does when the translation has come. */
const browsers = {
  'moves the sentence into an element': (sentence: Element) => {
    sentence.append(createFont(...sentence.childNodes))
    return () => undefined
  },
  'replaces its texts': (sentence: Element) => {
    for (const text of findTexts(sentence)) text.replaceWith(createFont(text.data))
    return () => undefined
  },
  'replaces its texts after they have changed': (sentence: Element) => {
    // This class makes the patched `nodeValue` setter put a new text node in place of the old one.
    document.documentElement.classList.add('translated-ltr')
    // The translations are made from the texts before the click. A late one then finds its changed
    // text detached, where `replaceWith` does nothing.
    const answers = findTexts(sentence).map(text => [text, createFont(text.data)] as const)
    return () => {
      for (const [text, font] of answers) text.replaceWith(font)
    }
  },
}

beforeAll(allowTranslation)
afterEach(() => document.documentElement.classList.remove('translated-ltr'))

test.each(Object.entries(browsers))(
  'a sentence still changes in a browser that %s',
  async (_how, translate) => {
    function Inbox() {
      const [count, setCount] = useState(1)
      return (
        <button onClick={() => setCount(count + 1)}>
          {count > 1 && <b>New: </b>}
          <span>{`${count} letters`}</span>
          {count < 3 && <i>, more follow</i>}
        </button>
      )
    }
    const { getByRole } = await render(<Inbox />)
    const sentence = getByRole('button')
    // The first click inserts `<b>` before the moved or rewritten content; the second, from 2 to
    // 3, removes `<i>`. So both `insertBefore` and `removeChild` are needed.
    for (const changed of ['New: 2 letters, more follow', 'New: 3 letters']) {
      const finish = translate(sentence.element())
      await sentence.click()
      finish()
      expect(sentence.element().textContent).toBe(changed)
    }
  },
)
