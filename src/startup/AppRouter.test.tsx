/*
 * Checks that a push to the shared history has reached the page before the code after the push's
 * first `await` goes on.
 */
import { useLocation } from 'react-router'
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-react'
import { history } from '@/helpers/history'
import { AppRouter } from './AppRouter'

test('who leaves a page is gone from it before anything else happens', async () => {
  const pages: string[] = []
  function Leave() {
    const { pathname } = useLocation()
    async function leave() {
      history.push('/next')
      await Promise.resolve()
      // This runs one microtask after the push, so a render that was scheduled for later would
      // still show the old path here.
      pages.push(document.querySelector('output')!.textContent)
    }
    return (
      <button onClick={leave}>
        leave <output>{pathname}</output>
      </button>
    )
  }
  const screen = await render(
    <AppRouter>
      <Leave />
    </AppRouter>,
  )
  await screen.getByRole('button').click()
  await expect.poll(() => pages).toEqual(['/next'])
})
