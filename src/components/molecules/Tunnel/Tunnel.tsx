import { useEffect, useState, type ComponentType } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import { StepperProvider } from '../Stepper/StepperContext'
import { resolveStep, type TunnelStep } from './resolveStep'

export type { TunnelStep } from './resolveStep'

interface TunnelProps {
  steps: TunnelStep[]
  /** Opens if the path is not that of a step. */
  startStepId: string
  /** Opens after a step that has no next one. */
  exitToPath: string
  /** The steps shown in the stepper. Default: all that have a next step. */
  visibleSteps?: TunnelStep[]
  hideStepper?: boolean
}

/**
 * A flow of several pages. Shows the step of the current path, skips those that don't apply, and opens the next one
 * when a step is done.
 */
export function Tunnel({ steps, startStepId, exitToPath, visibleSteps, hideStepper = false }: TunnelProps) {
  const { pathname } = useLocation()
  const navigate = useNavigate()

  // Resolved once per path, so that a step stays on screen even if it stops being applicable.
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
