/*
 * Checks that a word too long for its place is broken instead of widening the layout. One test
 * renders each component of `elements` in a frame on a small phone, and another fills all columns
 * of a table on a wider window. Both compare the width of the content with the visible width, so
 * they notice overflow but not how the word is broken.
 */
import type { ReactNode } from 'react'
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { Checkbox } from '../atoms/Checkbox/Checkbox'
import { CheckboxGroupFilter } from '../atoms/Filters/CheckboxGroupFilter'
import { Input } from '../atoms/Input/Input'
import { RatingStar } from '../atoms/RatingStar/RatingStar'
import { Textarea } from '../atoms/Textarea/Textarea'
import { ActionCard } from '../molecules/ActionCard/ActionCard'
import { Chat } from '../molecules/Chat/Chat'
import { List } from '../molecules/List/List'
import { Notification } from '../molecules/Notification/Notification'
import { Table } from '../molecules/Table/Table'
import { Tile } from '../molecules/Tile/Tile'
import { Timeline } from '../molecules/Timeline/Timeline'
import { renderInApp } from './renderInApp'

/**
 * 42 letters without a space or hyphen, so a line can only break inside the word if the styles
 * allow it.
 */
const word = 'Donaudampfschifffahrtsgesellschaftskapitän'
const picture = <img alt="" src="data:image/gif;base64,R0lGODlhAQABAAAAACw=" />

/**
 * The keys become part of the test names. Where a component has several places for text, the word
 * goes into more than one, as each can overflow by itself.
 */
const elements: Record<string, ReactNode> = {
  input: <Input inputLabel={word} statusMessage={word} />,
  textarea: <Textarea label={word} comment={word} maxlength={150} />,
  checkbox: <Checkbox inputLabel={word} />,
  'group of checkboxes': (
    <CheckboxGroupFilter
      filter={{ id: 'kind', apply: () => [] }}
      options={[{ value: 'a', label: word, group: word }]}
      selectedValues={[]}
      label={key => key}
      languageCode="de-DE"
      onChange={() => {}}
      testId={undefined}
    />
  ),
  rating: <RatingStar question={word} />,
  tile: <Tile title={word} description={word} image={picture} chips={[{ name: word }]} />,
  card: (
    <ActionCard text={word} subText={word} image={picture} buttonText={word} onActionButtonClick={() => {}} />
  ),
  list: <List items={[{ id: 'a', label: word, value: word, path: '/a' }]} />,
  notice: <Notification title={word} dismissable actions={[{ children: word }]} />,
  chat: <Chat messages={[{ author: word, message: word, date: 'now' }]} />,
  timeline: <Timeline items={[{ name: word, isComplete: true }]} />,
  table: <Table data={[{ name: word, kind: word }]} columns={[{ header: word, accessorKey: 'name' }]} />,
}

test.each(Object.entries(elements))(
  'a long word stays inside its %s on a small phone',
  async (_, element) => {
    await page.viewport(320, 568)
    // The frame scrolls, so anything too wide is counted in its own `scrollWidth`. Its padding
    // leaves the component at most 320 − 2 × 16 = 288 pixels.
    await renderInApp(
      <div data-testid="frame" style={{ overflow: 'auto', padding: 16 }}>
        {element}
      </div>,
    )
    // `scrollWidth` is never smaller than `clientWidth`, so equal values mean that nothing sticks
    // out at the side.
    const { scrollWidth, clientWidth } = page.getByTestId('frame').element()
    expect(scrollWidth).toBe(clientWidth)
  },
)

test('a long word pushes no column out of a table', async () => {
  await page.viewport(800, 600)
  // All four columns read the same field, so the long word stands in each of them. Side by side in
  // 800 pixels, they have at most 200 each on average.
  const columns = [1, 2, 3, 4].map(number => ({ header: `Column ${number}`, accessorKey: 'word' as const }))
  await renderInApp(<Table data={[{ word }]} columns={columns} />)
  // Without a frame around the table, overflow shows up as sideways scrolling of the whole
  // document.
  const { scrollWidth, clientWidth } = document.documentElement
  expect(scrollWidth).toBe(clientWidth)
})
