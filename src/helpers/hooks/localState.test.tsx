/*
 * Checks small hooks that need no store, rendering each with `renderHook` alone. Calls that change
 * state run inside `act`, so `result.current` already holds the new render's values when it is
 * read.
 */
import { expect, test, vi } from 'vitest'
import { renderHook } from 'vitest-browser-react'
import { useIsOnline } from './useIsOnline'
import { useSyncedState } from './useSyncedState'
import { useToggle } from './useToggle'
import { useTutorialPager } from './useTutorialPager'
import { useWindowSize } from './useWindowSize'

test('a changed choice stays until the given value has other content', async () => {
  const { result, rerender, act } = await renderHook(useSyncedState<unknown>, {
    initialProps: [{ id: 1, tags: ['a'], icon: <b>x</b> }],
  })
  await act(() => result.current[1]('chosen'))
  // The array, its tags and the icon element are all new objects, yet the choice stays, because
  // values are compared by content. Only the tag "b" in the next render replaces it.
  await rerender([{ id: 1, tags: ['a'], icon: <b>x</b> }])
  expect(result.current[0]).toBe('chosen')
  await rerender([{ id: 1, tags: ['b'], icon: <b>x</b> }])
  expect(result.current[0]).toMatchObject([{ tags: ['b'] }])
})

test('a toggle starts over when its initial value changes', async () => {
  const { result, rerender, act } = await renderHook(useToggle, { initialProps: true })
  // Both calls use the function of the first render. One that had captured that render's `true`
  // would set `false` twice, while flipping the latest state leads back to `true`.
  const { toggle } = result.current
  await act(() => toggle())
  await act(() => toggle())
  expect(result.current).toMatchObject({ state: true, toggle })
  await rerender(false)
  expect(result.current.state).toBe(false)
})

test('a tutorial leads page by page to its goal', async () => {
  const tutorial = {
    content: ['one', 'two'],
    viewTutorials: vi.fn<() => void>(),
    redirectTo: '/service_request/create',
    history: { replace: vi.fn<(path: unknown) => void>() },
    label: (key: string) => key,
  }
  const { result, act } = await renderHook(() => useTutorialPager(tutorial))
  for (const text of ['next', 'Ref: ok']) {
    // The button is read anew in each round, since its label and action change with the page.
    const [button] = result.current.actions
    expect(button!.label).toBe(text)
    expect(tutorial.history.replace).not.toHaveBeenCalled()
    await act(() => button!.action())
  }
  expect(tutorial.viewTutorials).toHaveBeenCalledTimes(2)
  expect(tutorial.history.replace).toHaveBeenCalledExactlyOnceWith('/service_request/create')
})

test('the network and the window are followed while the component is there', async () => {
  const { result, unmount, act } = await renderHook(() => ({
    isOnline: useIsOnline(),
    size: useWindowSize(),
  }))
  expect(result.current).toEqual({
    isOnline: true,
    size: { width: window.innerWidth, height: window.innerHeight },
  })
  // The event alone is enough: the browser's real connection is not touched.
  await act(() => window.dispatchEvent(new Event('offline')))
  expect(result.current.isOnline).toBe(false)
  await unmount()
})
