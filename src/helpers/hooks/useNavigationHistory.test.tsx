/*
 * Moves through the shared `history` and compares the remembered paths after each move.
 */
import { expect, test } from 'vitest'
import { renderHook } from 'vitest-browser-react'
import { BY_BACK_BUTTON } from '../backButton'
import { history } from '../history'
import { NavigationHistoryProvider, useNavigationHistory } from './useNavigationHistory'

const goBackInBrowser = () =>
  new Promise<void>(resolve => {
    // The browser goes back asynchronously, so the promise resolves only at the move itself. The
    // listener is set first and removes itself.
    const end = history.listen(() => {
      end()
      resolve()
    })
    history.goBack()
  })

test('remembers where the user came from', async () => {
  history.replace('/home')
  const { result, act } = await renderHook(useNavigationHistory, { wrapper: NavigationHistoryProvider })
  // Each step builds on the one before and lists the move, the expected paths and the expected
  // `lastPath`. A new query on the same page replaces its entry, as "?search=ab" does with
  // "?search=a". The back button's push shortens the list: from "/sites/1" it leaves "/home" and
  // "/sites".
  const steps = [
    [() => history.push('/sites?search=a'), ['/home', '/sites?search=a'], '/home'],
    [() => history.push('/sites?search=ab'), ['/home', '/sites?search=ab'], '/home'],
    [() => history.push('/sites/1'), ['/home', '/sites?search=ab', '/sites/1'], '/sites?search=ab'],
    [() => history.push('/sites', BY_BACK_BUTTON), ['/home', '/sites'], '/home'],
    [() => history.replace('/events'), ['/home', '/events'], '/home'],
    [() => history.push('/events/1'), ['/home', '/events', '/events/1'], '/events'],
    [() => history.replace('/events'), ['/home', '/events'], '/home'],
    [() => history.push('/home', BY_BACK_BUTTON), ['/home'], ''],
    [() => history.push('/events/1'), ['/home', '/events/1'], '/home'],
    [() => history.push('/events', BY_BACK_BUTTON), ['/home', '/events'], '/home'],
    [goBackInBrowser, ['/home', '/events/1'], '/home'],
  ] as const
  for (const [move, navigationHistory, lastPath] of steps) {
    await act(move)
    expect(result.current).toEqual({ navigationHistory, lastPath })
  }
})
