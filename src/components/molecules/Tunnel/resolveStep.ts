import type { ComponentType } from 'react'

export interface TunnelStep {
  /** Unique in the flow. */
  id: string
  path: string
  /** The step's screen; it gets `goToNext` and the `customProps`. */
  component: ComponentType<never>
  /** A step that answers false is passed over. */
  getApplicability?: () => boolean
  /** The step after this one, or a false value where the flow ends. Without arguments it answers for the progress. */
  getNextStepId: (...outcome: never[]) => string | false | null | undefined
  customProps?: object
  title?: string
}

/** The step that a path shows: its own, else the start step, or the next of these that applies. */
export function resolveStep(steps: TunnelStep[], pathname: string, startStepId: string) {
  const find = (id: unknown) => steps.find(step => step.id === id)
  let step = steps.find(({ path }) => path === pathname) ?? find(startStepId)
  for (const _ of steps) {
    if (!step || !step.getApplicability || step.getApplicability()) return step
    step = find(step.getNextStepId())
  }
  return undefined
}
