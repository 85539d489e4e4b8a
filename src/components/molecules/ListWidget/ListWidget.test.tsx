/*
 * Drives the list widget in a browser through a small host component, which keeps the selected day
 * in its state and hands the query for that day to the widget. A test renders the host, looks at
 * the waiting state where that matters, and then calls `answerMeals` to settle the request with
 * data or an error. Each later request, from a refresh or a retry, needs another call of
 * `answerMeals` after the click that starts it.
 */
import { useState } from 'react'
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { answerMeals, useGetMealsQuery } from '@/components/testing/mealsQuery'
import { renderInApp } from '@/components/testing/renderInApp'
import { ListWidget } from './ListWidget'

function MealsWidget() {
  const [day, setDay] = useState('Monday')
  const query = useGetMealsQuery(day)
  return (
    <ListWidget
      id="meals"
      illustration={null}
      title="Meals"
      seeAllPath="/meals"
      controls={<button onClick={() => setDay('Tuesday')}>Tuesday</button>}
      query={query}
      items={query.data ?? []}
      itemRenderer={({ id }) => id}
      noResults={{ title: 'Nothing cooked' }}
      footer={<button onClick={() => void query.refetch()}>Refresh</button>}
    />
  )
}

const button = (name: string) => page.getByRole('button', { name })
const failure = page.getByText('Something went wrong, data not loaded')
const noResults = page.getByText('Nothing cooked')
const tiles = page.getByRole('listitem')
const placeholders = page.getByTestId('tile-placeholders')
/**
 * Four items, one more than the widget shows, so that a length of 3 proves that the list is cut.
 */
const meals = ['Soup', 'Salad', 'Steak', 'Stew'].map(id => ({ id }))

test('a widget shows the first three, also after a failed refresh', async () => {
  await renderInApp(<MealsWidget />)
  await expect.element(placeholders).toBeVisible()
  // While the query waits, `items` is already `[]`. That must not be taken for an empty answer.
  await expect.element(noResults).not.toBeInTheDocument()
  await answerMeals({ data: meals })
  await expect.element(tiles.first()).toHaveTextContent('Soup')
  expect(tiles.elements()).toHaveLength(3)

  await button('Refresh').click()
  await answerMeals({ error: {} })
  // The failed refresh leaves the data of the first answer in place, which counts more than the
  // error.
  await expect.element(tiles.first()).toHaveTextContent('Soup')
  await expect.element(failure).not.toBeInTheDocument()
})

test('a widget that got nothing says so and asks again', async () => {
  await renderInApp(<MealsWidget />)
  await answerMeals({ error: {} })
  await expect.element(failure).toBeVisible()
  await button('retry').click()
  await answerMeals({ data: [] })
  await expect.element(noResults).toBeVisible()
})

test('another day never shows the items of the last', async () => {
  await renderInApp(<MealsWidget />)
  await answerMeals({ data: meals })
  await expect.element(page.getByText('Soup')).toBeVisible()
  await button('Tuesday').click()
  await expect.element(placeholders).toBeVisible()
  // Monday's items must be gone while Tuesday is still awaited, or they would pass for Tuesday's.
  await expect.element(page.getByText('Soup')).not.toBeInTheDocument()
  await expect.element(noResults).not.toBeInTheDocument()
})
