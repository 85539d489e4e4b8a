/*
 * Checks which rows count as selected after a change, once for each way a checkbox, radio or
 * quantity can change. The second row is the changed one in every case.
 */
import { expect, test } from 'vitest'
import { getSelection } from './selection'
import type { ControlDetail, ListItem } from './types'

const checkboxes: ListItem[] = [true, false, true].map((checked, index) => ({
  id: String(index),
  control: { type: 'checkbox', props: { checked } },
}))
const radios: ListItem[] = ['0', '1'].map(id => ({ id, control: { type: 'radio', props: {} } }))
/**
 * Only the first row has a quantity. Setting the second to 1 gives 2, 1 and 0, and the last is
 * left out.
 */
const quantities: ListItem[] = [2, 0, 0].map((quantity, index) => ({
  id: String(index),
  quantity,
  control: { type: 'quantity', props: { min: 0 } },
}))

test.each<[string, ListItem[], ControlDetail, [string, number?][]]>([
  ['a ticked row joins the others, in list order', checkboxes, { checked: true }, [['0'], ['1'], ['2']]],
  ['a row that is no longer ticked leaves them', checkboxes, { checked: false }, [['0'], ['2']]],
  ['a chosen row stands alone', radios, { checked: true }, [['1']]],
  [
    'rows with a quantity carry it',
    quantities,
    { quantity: 1 },
    [
      ['0', 2],
      ['1', 1],
    ],
  ],
])('%s', (_, items, detail, selection) => {
  // Reduces rows to their id, plus the quantity if there is one, to keep the expected values
  // short.
  expect(
    getSelection(items, items[1]!, detail).map(({ id, quantity }) => (quantity ? [id, quantity] : [id])),
  ).toEqual(selection)
})
