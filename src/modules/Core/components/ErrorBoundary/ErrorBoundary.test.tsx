/*
 * Tests the error boundary in a real browser, with server errors that the local gateway is told to
 * produce. `show` prepares the gateway, signs in and renders a small component that asks for news
 * on a click. The tests then make one request fail and check both the page and the number of
 * reports. The spy on telemetry is shared by the tests, so `show` has to come first in each.
 */
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import type { ErrorPageOption } from '@/api/errorPageOption'
import { api } from '@/api/tables'
import type { TokenResponse } from '@/api/types'
import { appInsights } from '@/appInsights'
import { renderInApp } from '@/components/testing/renderInApp'
import { history } from '@/helpers/history'
import { saveTokens } from '../../helpers/tokensHelpers'
import { ErrorBoundary } from './ErrorBoundary'

/** The test server also runs the local gateway. */
vi.hoisted(() => vi.stubEnv('API_HOST', window.location.origin))

/**
 * Sends the gateway an instruction. A 204 has no body, and parsing it as JSON would throw.
 */
async function steer(path: string, body: object) {
  const answer = await fetch(`/gateway/${path}`, { method: 'POST', body: JSON.stringify(body) })
  return answer.status === 204 ? undefined : ((await answer.json()) as unknown)
}
const NEWS = '/v1/news'
/**
 * Only one request fails; later ones get the answer that `show` has set up.
 */
const failOnce = () => steer('faults', { call: `GET ${NEWS}`, status: 500, times: 1 })

/**
 * The query's argument becomes the request's `opts`, where the boundary looks for
 * `useErrorBoundary`.
 */
const { useLazyGetNewsQuery } = api.injectEndpoints({
  endpoints: build => ({
    getNews: build.query<string, ErrorPageOption>({ query: opts => ({ url: NEWS, method: 'GET', opts }) }),
  }),
})

function News({ option }: { option: ErrorPageOption }) {
  const [getNews, { data, isFetching }] = useLazyGetNewsQuery()
  return (
    <>
      <button onClick={() => void getNews(option)}>Ask</button>
      <p>{isFetching ? 'Waiting' : (data ?? 'Nothing')}</p>
    </>
  )
}

const ask = page.getByRole('button', { name: 'Ask' })
const errorId = page.getByText(/Error ID/)

/**
 * The boundary gets this same object as a prop, so the spy sees its reports.
 */
const trackException = vi.spyOn(appInsights, 'trackException')

async function show(option: ErrorPageOption) {
  trackException.mockClear()
  // Has to precede the calls below, as a cookie only goes with later requests.
  document.cookie = `gateway-world=${crypto.randomUUID()}`
  saveTokens((await steer('sign-in', { email: 'emma.laurent@example.com' })) as TokenResponse)
  await steer('faults', { call: `GET ${NEWS}`, status: 200, body: 'The lift works again' })
  await renderInApp(
    <ErrorBoundary {...{ appInsights, history }}>
      <News option={option} />
    </ErrorBoundary>,
  )
}

test('a server error takes the page of whoever has read nothing yet, and is always reported', async () => {
  await show({})
  await failOnce()
  await ask.click()
  await expect.element(errorId).toBeVisible()
  // No need to wait: the boundary reports in the same call that sets the error page's state.
  expect(trackException).toHaveBeenCalledTimes(1)

  // The navigation clears the error. The component had stayed mounted behind the error page, so
  // its button is back.
  history.replace('/home')
  await ask.click()
  await expect.element(page.getByText('The lift works again')).toBeVisible()
  await failOnce()
  await ask.click()
  // Waiting for the second report proves that the failure has arrived. Without it, the next check
  // could pass before the error page had a chance to appear.
  await expect.poll(() => trackException).toHaveBeenCalledTimes(2)
  await expect.element(errorId).not.toBeInTheDocument()
  await expect.element(ask).toBeVisible()
})

test.each([
  ['reported', 'reportOnly', 1],
  ['kept quiet', false, 0],
] as const)('one that is only %s leaves the page alone', async (_how, useErrorBoundary, reports) => {
  // "reportOnly" skips the error page but still reports, while `false` makes the boundary ignore
  // the response altogether.
  await show({ useErrorBoundary })
  await failOnce()
  await ask.click()
  await expect.element(page.getByText('Nothing')).toBeVisible()
  await expect.element(errorId).not.toBeInTheDocument()
  expect(trackException).toHaveBeenCalledTimes(reports)
})
