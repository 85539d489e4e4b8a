import { Component, type ReactNode, Suspense } from 'react'
import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import { lazyScreen } from './lazyScreen'

class Boundary extends Component<{ children: ReactNode }> {
  override state = { hasFailed: false }
  static getDerivedStateFromError = () => ({ hasFailed: true })
  override render() {
    return this.state.hasFailed ? (
      <button onClick={() => this.setState({ hasFailed: false })}>again</button>
    ) : (
      this.props.children
    )
  }
}

test('a screen whose file did not arrive shows the failure, and opens on the next visit', async () => {
  const load = vi
    .fn<() => Promise<{ default: () => ReactNode }>>()
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({ default: () => <p>the screen</p> })
  const Screen = lazyScreen(load)
  const screen = await render(
    <Boundary>
      <Suspense fallback="loading">
        <Screen />
      </Suspense>
    </Boundary>,
  )
  await screen.getByRole('button', { name: 'again' }).click()
  await expect.element(screen.getByText('the screen')).toBeVisible()
  expect(load).toHaveBeenCalledTimes(2)
})
