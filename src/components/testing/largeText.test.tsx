/*
 * Checks that words stay on one line when a user has doubled the browser's font size. Each entry
 * of `elements` places the word "Reception" beside something that competes for its width. The test
 * renders one entry at a time on a phone-sized window and counts the lines that the word takes up.
 */
import type { ReactNode } from 'react'
import { afterEach, beforeEach, expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { ThumbsUpIcon } from '@/assets/icons/legacy/ThumbsUpIcon'
import { ActionCard } from '../molecules/ActionCard/ActionCard'
import { List } from '../molecules/List/List'
import { MiniWidget } from '../molecules/MiniWidget/MiniWidget'
import { Tile } from '../molecules/Tile/Tile'
import { renderInApp } from './renderInApp'

const root = document.documentElement
beforeEach(async () => {
  await page.viewport(390, 844)
  // Doubles every size given in rem, while sizes in pixels stay as they are. That mix is what
  // squeezes the text.
  root.style.fontSize = '200%'
})
// The style sits on the document's root, which outlives the rendered element, so it would also
// enlarge later tests.
afterEach(() => void root.style.removeProperty('font-size'))

const picture = <img alt="" src="data:image/gif;base64,R0lGODlhAQABAAAAACw=" />
const like = { name: 'Reception', icon: <ThumbsUpIcon /> }

const elements: Record<string, ReactNode> = {
  'a tile beside its picture and its actions': <Tile title="Reception" image={picture} actions={[like]} />,
  'the buttons of a tile': <Tile title="Desk" image={picture} actions={[like]} actionsWithLabel />,
  'a row beside its control': (
    <List
      items={[{ id: 'desk', label: 'Reception', control: { type: 'quantity', props: { min: 0, value: 1 } } }]}
    />
  ),
  'a card beside its picture': (
    <ActionCard text="Reception" image={picture} buttonText="Go" onActionButtonClick={() => {}} />
  ),
  'a title beside its arrows': (
    <MiniWidget id="news" title="Reception">
      <p>one</p>
      <p>two</p>
    </MiniWidget>
  ),
}

/** The positions of an element's lines of text. */
function getLineEnds(element: Element) {
  // A range gives a rectangle for each line of the text, where the element itself would give one
  // box. A word broken in two has two different bottoms, so the set has size 2; rounding merges
  // fractions of a pixel.
  const text = document.createRange()
  text.selectNode([...element.childNodes].find(({ nodeType }) => nodeType === Node.TEXT_NODE)!)
  return new Set([...text.getClientRects()].map(({ bottom }) => Math.round(bottom)))
}

test.each(Object.entries(elements))(
  'with letters of twice the size, %s keeps its words whole',
  async (_, element) => {
    await renderInApp(<div style={{ padding: 32 }}>{element}</div>)
    // The first tile uses the word for both its title and its action, hence `first`. The second is
    // titled "Desk", so that its action's label is measured.
    expect(getLineEnds(page.getByText('Reception').first().element()).size).toBe(1)
  },
)
