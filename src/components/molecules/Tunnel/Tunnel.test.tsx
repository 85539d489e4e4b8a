/*
 * Tests `Tunnel` inside real routes, with steps that all render the same `Screen`. Its button
 * passes the step's outcome to `goToNext`, and `getNextStepId` turns that into the next step's id,
 * or false to leave the flow. The tests read the path from the shared `history` and count the
 * browser's entries, to tell a replaced entry from an added one.
 */
import { Route, Routes } from 'react-router'
import { beforeEach, expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { renderInApp } from '@/components/testing/renderInApp'
import { history } from '@/helpers/history'
import { TunnelStepper } from '../Stepper/TunnelStepper'
import { Tunnel, type TunnelStep } from './Tunnel'

interface ScreenProps {
  name: string
  outcome?: string
  goToNext: (outcome?: string) => void
}

const Screen = ({ name, outcome, goToNext }: ScreenProps) => (
  <>
    <h2>{name}</h2>
    <TunnelStepper />
    <button onClick={() => goToNext(outcome)}>next</button>
  </>
)

/**
 * `more` is spread last and replaces whole properties, so a step with its own `customProps` has to
 * repeat the name.
 */
const step = (
  id: string,
  getNextStepId: TunnelStep['getNextStepId'],
  more: Partial<TunnelStep> = {},
): TunnelStep => ({
  id,
  path: `/flow/${id}`,
  title: id,
  component: Screen,
  customProps: { name: `the ${id} step` },
  getNextStepId,
  ...more,
})

const locate = step('locate', () => 'describe')
const describeStep = step('describe', () => 'confirm')
/**
 * The outcome is itself the id of the next step. `Screen` passes "failed", so the flow goes there
 * and not to the default "success".
 */
const confirm = step('confirm', (outcome = 'success') => outcome, {
  customProps: { name: 'the confirm step', outcome: 'failed' },
})
const ends = [step('success', () => false), step('failed', () => false)]

/**
 * The second route catches the exit path, so leaving the flow unmounts the tunnel.
 */
const open = (steps: TunnelStep[], path: string) =>
  renderInApp(
    <Routes>
      <Route path="/flow/*" element={<Tunnel steps={steps} startStepId="locate" exitToPath="/left" />} />
      <Route path="*" element="outside the flow" />
    </Routes>,
    { path },
  )

const entries = () => window.history.length
let entriesBefore: number
// The count goes on growing from test to test in the same page, so each test compares with its own
// start.
beforeEach(() => {
  entriesBefore = entries()
})

// Each case gives the steps, the path opened and the path expected. In the third, two steps don't
// apply, so their `getNextStepId` is followed from locate through describe to confirm. In the
// last, locate names itself, and the flow has to be left instead of looping.
test.each<[string, TunnelStep[], string, string]>([
  ['the path’s own step', [locate, describeStep], '/flow/describe', '/flow/describe'],
  ['the start step for another path', [locate, describeStep], '/flow', '/flow/locate'],
  [
    'the next step that applies',
    [
      { ...locate, getApplicability: () => false },
      { ...describeStep, getApplicability: () => false },
      confirm,
    ],
    '/flow',
    '/flow/confirm',
  ],
  [
    'the way out when none applies',
    [{ ...locate, getApplicability: () => false, getNextStepId: () => false }],
    '/flow/locate',
    '/left',
  ],
  [
    'the way out of a circle of steps that don’t apply',
    [{ ...locate, getApplicability: () => false, getNextStepId: () => 'locate' }],
    '/flow/locate',
    '/left',
  ],
])('entering a flow shows %s, in the same history entry', async (_, steps, path, expected) => {
  await open(steps, path)
  // Polls because the redirect may come after the first render; the entries are counted only once
  // it is done.
  await expect.poll(() => history.location.pathname).toBe(expected)
  expect(entries()).toBe(entriesBefore)
})

test('each step that is done adds a history entry, and its outcome chooses the next', async () => {
  await open([locate, describeStep, confirm, ...ends], '/flow')
  // A locator searches anew on each click, so this one also finds the button of the later screens.
  const next = page.getByRole('button', { name: 'next' })
  for (const [index, id] of ['describe', 'confirm', 'failed'].entries()) {
    await next.click()
    await expect.element(page.getByText(`the ${id} step`)).toBeVisible()
    expect(entries()).toBe(entriesBefore + index + 1)
  }
  await next.click()
  await expect.poll(() => history.location.pathname).toBe('/left')
})

test('the progress leads back to finished steps and leaves the ends out', async () => {
  await open([locate, describeStep, confirm, ...ends], '/flow/describe')
  const steps = page.getByRole('listitem')
  await expect.element(steps.nth(1)).toHaveAttribute('aria-current', 'step')
  // Five steps give three items, without success and failed. Only locate has a link, though this
  // test entered at describe and never passed through it.
  expect(steps.elements().map(item => item.querySelector('a') !== null)).toEqual([true, false, false])
  await steps.first().getByRole('link').click()
  expect(history.location).toMatchObject({ pathname: '/flow/locate', state: { from: '/flow/describe' } })
})
