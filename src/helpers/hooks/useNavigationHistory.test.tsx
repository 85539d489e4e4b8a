import { expect, test } from 'vitest'
import { renderHook } from 'vitest-browser-react'
import { history } from '../history'
import { NavigationHistoryProvider, useNavigationHistory } from './useNavigationHistory'

test('remembers where the user came from', async () => {
  history.replace('/home')
  const { result, act } = await renderHook(useNavigationHistory, { wrapper: NavigationHistoryProvider })
  const steps = [
    [() => history.push('/sites?search=a'), ['/home', '/sites'], '/home'],
    [() => history.push('/sites'), ['/home', '/sites'], '/home'],
    [() => history.replace('/events'), ['/home', '/events'], '/home'],
    [() => history.push('/events/1'), ['/home', '/events', '/events/1'], '/events'],
    [() => history.replace('/events'), ['/home', '/events'], '/home'],
    [() => history.push('/home', { fromBackButton: true }), ['/home'], ''],
  ] as const
  for (const [move, navigationHistory, lastPath] of steps) {
    await act(move)
    expect(result.current).toEqual({ navigationHistory, lastPath })
  }
})
