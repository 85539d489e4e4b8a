import { Stepper } from '@/components/molecules/Stepper/Stepper'
import { pagePaths } from '../../config'
import { useServiceRequestLightTranslation } from '../../hooks/useServiceRequestLightTranslation'

/** How far a new request has come: 0 while it is described, 1 while it is looked over. */
export function StepperCreate({ stepIndex }: { stepIndex: 0 | 1 }) {
  const label = useServiceRequestLightTranslation('StepperCreate')
  const steps = [
    { title: label('Ref: ServiceRequestLightTitle'), path: pagePaths.Create },
    { title: label('Ref: Summary'), path: pagePaths.Summary },
  ]
  return <Stepper steps={steps.map((step, index) => ({ ...step, current: index === stepIndex }))} />
}
