/*
 * Renders the hook with three menu entries of one name, of which only the first has an icon, and
 * checks that the two without one don't displace it from the result.
 */
import { expect, test, vi } from 'vitest'
import { renderHook } from 'vitest-browser-react'
import { useServiceIcons } from './useServiceIcons'

vi.mock('@/helpers/images/images.helper', () => ({
  getImagesSrcFromIds: async () => [{ id: 'known', content: 'the icon' }],
}))

test('menu entries of the same name share the icon that was found', async () => {
  const services = ['known', 'unknown', undefined].map((imageId, orderIndex) => ({
    name: 'Event',
    navigation: { name: 'Events', isEnabled: true, orderIndex, imageId },
  }))
  const { result } = await renderHook(() => useServiceIcons(services))
  await expect.poll(() => result.current.isLoading).toBe(false)
  expect(result.current.customIcons.get('Events')).toBe('the icon')
})
