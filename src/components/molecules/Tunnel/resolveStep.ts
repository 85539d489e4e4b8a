import type { ComponentType } from 'react'

export interface TunnelStep {
  /** Unique in the flow. */
  id: string
  path: string
  /** The step's page; it gets `goToNext` and the `customProps`. */
  component: ComponentType<never>
  /** The step is skipped if this returns false. */
  getApplicability?: () => boolean
  /**
   * Returns the id of the next step, or a falsy value at the end of the flow. Called without an outcome if this step is
   * skipped, and to find the steps of the stepper.
   */
  getNextStepId: (...outcome: never[]) => string | false | null | undefined
  customProps?: object
  title?: string
}

/**
 * The step to show for a path: the one with that path, or else the start step. If it doesn't apply, the next one that
 * does.
 */
export function resolveStep(steps: TunnelStep[], pathname: string, startStepId: string) {
  const find = (id: unknown) => steps.find(step => step.id === id)
  let step = steps.find(({ path }) => path === pathname) ?? find(startStepId)
  for (const _ of steps) {
    if (!step || !step.getApplicability || step.getApplicability()) return step
    step = find(step.getNextStepId())
  }
  return undefined
}
