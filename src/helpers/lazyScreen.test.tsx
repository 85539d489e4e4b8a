import { Component, type ReactNode } from 'react'
import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import { lazyPart, lazyScreen } from './lazyScreen'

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

const failOnce = () =>
  vi
    .fn<() => Promise<{ default: () => ReactNode }>>()
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({ default: () => <p>the screen</p> })

test('a screen whose file did not arrive shows the failure, and opens on the next visit', async () => {
  const load = failOnce()
  const Screen = lazyScreen(load)
  const screen = await render(
    <Boundary>
      <Screen />
    </Boundary>,
  )
  await screen.getByRole('button', { name: 'again' }).click()
  await expect.element(screen.getByText('the screen')).toBeVisible()
  expect(load).toHaveBeenCalledTimes(2)
})

test('a part that did not arrive leaves the screen alone and can be asked for again', async () => {
  const Part = lazyPart(failOnce(), { Failed: ({ onRetry }) => <button onClick={onRetry}>retry</button> })
  const screen = await render(<Part />)
  await screen.getByRole('button', { name: 'retry' }).click()
  await expect.element(screen.getByText('the screen')).toBeVisible()
})
