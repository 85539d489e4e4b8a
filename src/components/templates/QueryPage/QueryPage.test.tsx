/*
 * Drives `QueryPage` through its states with a small page whose query depends on a day. A request
 * stays open until `answerMeals` settles it, so each test can look at the loading state before it
 * chooses data or an error. Together the tests pin down the order in which the page decides: not
 * found first, then current data, then loading or failure.
 */
import { useState } from 'react'
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { answerMeals, useGetMealsQuery } from '@/components/testing/mealsQuery'
import { renderInApp } from '@/components/testing/renderInApp'
import { QueryPage } from './QueryPage'

function MealPage() {
  // Another day gives the query another argument, for which there is no current data yet.
  const [day, setDay] = useState('Monday')
  const query = useGetMealsQuery(day)
  return (
    <QueryPage
      query={query}
      title="Meal of the day"
      notFound={query.currentData?.length === 0 && <h1>No meal that day</h1>}
    >
      {([meal]) => (
        <>
          <h1>{meal?.id}</h1>
          <button onClick={() => setDay('Tuesday')}>Tuesday</button>
          <button onClick={() => void query.refetch()}>Refresh</button>
        </>
      )}
    </QueryPage>
  )
}

const button = (name: string) => page.getByRole('button', { name })
const heading = (name: string) => page.getByRole('heading', { name })
const loading = page.getByText('Loading page content, please wait')

test('a page that did not come has a way back, and can be asked for again', async () => {
  await renderInApp(<MealPage />)
  await expect.element(loading).toBeInTheDocument()
  await answerMeals({ error: {} })
  await expect.element(heading('Meal of the day')).toBeVisible()
  await expect.element(button('Return to the previous page')).toBeVisible()

  // Retrying goes through the query's `refetch`, so the loading text has to return before the
  // second answer.
  await button('retry').click()
  await expect.element(loading).toBeInTheDocument()
  await answerMeals({ data: [{ id: 'Soup' }] })
  await expect.element(heading('Soup')).toBeVisible()
})

test('what does not exist is no failure', async () => {
  await renderInApp(<MealPage />)
  // An empty array is a successful answer. It counts as not found only because `MealPage` passes
  // `notFound` when the length is 0.
  await answerMeals({ data: [] })
  await expect.element(heading('No meal that day')).toBeVisible()
})

test('a page stays when its refresh fails, and goes when another is asked for', async () => {
  await renderInApp(<MealPage />)
  await answerMeals({ data: [{ id: 'Soup' }] })
  await button('Refresh').click()
  await answerMeals({ error: {} })
  // The failed refresh leaves the current data in place, and `QueryPage` looks at that before any
  // error.
  await expect.element(heading('Soup')).toBeVisible()

  await button('Tuesday').click()
  await expect.element(loading).toBeInTheDocument()
  await expect.element(heading('Soup')).not.toBeInTheDocument()
})
