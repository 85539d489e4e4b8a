/*
 * Shows the progress through the two pages of a new request. Just the step whose position equals
 * stepIndex is current: with 1, the form gets false and the summary true.
 */
import { Stepper } from '@/components/molecules/Stepper/Stepper'
import { pagePaths } from '../../config'
import { useServiceRequestLightTranslation } from '../../hooks/useServiceRequestLightTranslation'

/** Step 0 is the form, step 1 the summary. */
export function StepperCreate({ stepIndex }: { stepIndex: 0 | 1 }) {
  const label = useServiceRequestLightTranslation('StepperCreate')
  const steps = [
    { title: label('Ref: ServiceRequestLightTitle'), path: pagePaths.Create },
    { title: label('Ref: Summary'), path: pagePaths.Summary },
  ]
  return <Stepper steps={steps.map((step, index) => ({ ...step, current: index === stepIndex }))} />
}
