/*
 * Renders a child that always throws and expects the boundary's reload button in its place.
 */
import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import { bridge } from '@/native'
import { RootBoundary } from './RootBoundary'

test('a client that can’t be drawn at all offers to start anew, also behind a phone’s splash screen', async () => {
  const hideSplashScreen = vi.spyOn(bridge, 'hideSplashScreen')
  // React logs errors that a boundary catches, which would clutter the test's output.
  vi.spyOn(console, 'error').mockReturnValue(undefined)
  const Broken = () => {
    throw new Error('broken')
  }
  const screen = await render(
    <RootBoundary>
      <Broken />
    </RootBoundary>,
  )
  await expect.element(screen.getByRole('button', { name: 'Reload' })).toBeVisible()
  // The boundary itself still mounts when its child throws, so `componentDidMount` runs once.
  expect(hideSplashScreen).toHaveBeenCalledOnce()
})
