import { useEffect, useState, type ComponentType } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { StepperProvider } from '../Stepper/StepperContext'
import { resolveStep, type TunnelStep } from './resolveStep'

export type { TunnelStep } from './resolveStep'

interface TunnelProps {
  steps: TunnelStep[]
  /** Shown when the path names no step. */
  startStepId: string
  /** Where the flow goes when a step has no next one. */
  exitToPath: string
  /** The steps of the progress, in place of all those that lead on. */
  visibleSteps?: TunnelStep[]
  hideStepper?: boolean
}

/** Shows the step that the path names, passes over steps that don't apply, and moves on when a step is done. */
export function Tunnel({ steps, startStepId, exitToPath, visibleSteps, hideStepper = false }: TunnelProps) {
  const { pathname } = useLocation()
  const navigate = useNavigate()

  // Decided once for each path: a step stays on screen even if what made it apply changes meanwhile.
  const resolve = () => ({ pathname, stepId: resolveStep(steps, pathname, startStepId)?.id })
  const [resolved, setResolved] = useState(resolve)
  if (resolved.pathname !== pathname) setResolved(resolve())

  const step = steps.find(({ id }) => id === resolved.stepId)
  const stepPath = step?.path ?? exitToPath
  useEffect(() => {
    if (stepPath !== pathname) navigate(stepPath, { replace: true })
  }, [stepPath, pathname, navigate])

  if (!step) return <LoadingPage />

  const goToNext = (...outcome: never[]) => {
    const nextId = step.getNextStepId(...outcome)
    navigate(steps.find(({ id }) => id === nextId)?.path ?? exitToPath)
  }
  const shownSteps = visibleSteps?.length
    ? visibleSteps
    : steps.filter(each => each.getNextStepId() !== false)
  const progress = shownSteps.map(({ path, title }) => ({ current: path === stepPath, path, title }))
  const Step = step.component as ComponentType<object>

  return (
    <StepperProvider value={hideStepper ? [] : progress}>
      <Step key={step.id} {...{ goToNext }} {...step.customProps} />
    </StepperProvider>
  )
}
