/*
 * Sends short sequences of steps through the hook and counts the events that reach the monitoring
 * client. Each case names the number that should remain once immediate repetitions are left out.
 * The last event is also checked for its name and default properties.
 */
import { expect, test, vi } from 'vitest'
import { renderHook } from 'vitest-browser-react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { appInsights } from '@/appInsights'
import { createAppStore } from '@/store/createAppStore'
import { UserSteps, useUserStepsInsightsLogging } from './useUserStepsInsightsLogging'

const { HomePage, MenuList, FiltersApplied } = UserSteps

test.each([
  ['a step is told once', [{ event: HomePage }, { event: HomePage }], 1],
  [
    'a step is told again after another one',
    [{ event: HomePage }, { event: MenuList }, { event: HomePage }],
    3,
  ],
  [
    'the same step at another place is another one',
    [{ event: MenuList }, { event: MenuList, facilityId: '7' }],
    2,
  ],
  ['every use of the filters counts', [{ event: FiltersApplied }, { event: FiltersApplied }], 2],
])('%s', async (_name, steps, times) => {
  // Spying on the same method again gives the same spy, so the calls of the previous case have to
  // be dropped.
  const trackEvent = vi.spyOn(appInsights, 'trackEvent').mockReset()
  const store = createAppStore()
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  const { result } = await renderHook(useUserStepsInsightsLogging, { wrapper })
  // One mounted hook handles all steps, since each instance remembers its own last step.
  for (const step of steps) result.current.logUserSteps(step)
  expect(trackEvent).toHaveBeenCalledTimes(times)
  expect(trackEvent.mock.lastCall![0]).toMatchObject({
    name: steps.at(-1)!.event,
    properties: { facilityName: '', isMobile: false },
  })
})
