/*
 * Checks what a list page shows while its query is loading, after it fails, after it comes back
 * empty and after a refresh. Each test mounts a small page whose day is the argument of the query,
 * then settles the request with `answerMeals`, giving either data or an error. The locators are
 * shared by the tests and stand for the possible outcomes: skeletons, failure message, empty state
 * and one meal.
 */
import { useState } from 'react'
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { answerMeals, useGetMealsQuery } from '@/components/testing/mealsQuery'
import { renderInApp } from '@/components/testing/renderInApp'
import { ListPage } from './ListPage'

function MealsPage() {
  const [day, setDay] = useState('Monday')
  const query = useGetMealsQuery(day)
  return (
    <ListPage
      title="Meals"
      query={query}
      // An easy mistake: after the change to Tuesday, `data` still has the meals of Monday.
      items={query.data ?? []}
      itemRenderer={({ id }) => id}
      noResults={{ title: 'Nothing cooked' }}
      listTopContent={
        <>
          <button onClick={() => setDay('Tuesday')}>Tuesday</button>
          <button onClick={() => void query.refetch()}>Refresh</button>
        </>
      }
    />
  )
}

const button = (name: string) => page.getByRole('button', { name })
const placeholders = page.getByTestId('tile-placeholders')
const failure = page.getByText('Something went wrong, data not loaded')
const noResults = page.getByText('Nothing cooked')
const soup = page.getByText('Soup')

test('a list that did not come is asked for again', async () => {
  await renderInApp(<MealsPage />)
  await expect.element(placeholders).toBeVisible()
  await answerMeals({ error: {} })
  await expect.element(failure).toBeVisible()
  await expect.element(placeholders).not.toBeInTheDocument()

  // The retry button belongs to the failure message and calls the query's `refetch`, so the page
  // goes back from the message to the skeletons.
  await button('retry').click()
  await expect.element(placeholders).toBeVisible()
  await expect.element(failure).not.toBeInTheDocument()
  await answerMeals({ data: [{ id: 'Soup' }] })
  await expect.element(soup).toBeVisible()
  await expect.element(placeholders).not.toBeInTheDocument()
})

test('only an empty answer reads as one', async () => {
  await renderInApp(<MealsPage />)
  await expect.element(placeholders).toBeVisible()
  // The items are already `[]` here because `data` is undefined, so the empty state has to depend
  // on the query and not on the length of the list.
  await expect.element(noResults).not.toBeInTheDocument()
  await answerMeals({ data: [] })
  await expect.element(noResults).toBeVisible()
})

test('a failed refresh leaves the list', async () => {
  await renderInApp(<MealsPage />)
  await answerMeals({ data: [{ id: 'Soup' }] })
  await button('Refresh').click()
  await answerMeals({ error: {} })
  // `ListBody` empties the list whenever `hasFailed` is true, so the soup only stays if a failed
  // refresh doesn't count as a failure while there is data.
  await expect.element(soup).toBeVisible()
  await expect.element(failure).not.toBeInTheDocument()
})

test('another day never shows the items of the last', async () => {
  await renderInApp(<MealsPage />)
  await answerMeals({ data: [{ id: 'Soup' }] })
  await expect.element(soup).toBeVisible()
  await button('Tuesday').click()
  await expect.element(placeholders).toBeVisible()
  await expect.element(soup).not.toBeInTheDocument()
  await answerMeals({ error: {} })
  await expect.element(failure).toBeVisible()
  // The items passed in may still be Monday's after the error, so the failure has to replace them.
  await expect.element(soup).not.toBeInTheDocument()
})
