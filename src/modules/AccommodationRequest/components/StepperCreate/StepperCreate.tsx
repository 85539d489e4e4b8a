/*
 * Shows the two steps of creating a request, each with the path of its page, and marks the current
 * one.
 */
import { Stepper } from '@/components/molecules/Stepper/Stepper'
import { pagePaths } from '../../config'
import { useAccommodationRequestTranslation } from '../../hooks/useAccommodationRequestTranslation'

/** Step 0 is the form, step 1 the summary. */
export function StepperCreate({ stepIndex }: { stepIndex: 0 | 1 }) {
  const label = useAccommodationRequestTranslation('StepperCreate')
  // The order matters, as `stepIndex` is a position in this list: with 1, only the summary gets
  // `current: true`.
  const steps = [
    { title: label('Ref: Your request'), path: pagePaths.CreateForm },
    { title: label('Ref: Summary'), path: pagePaths.CreateSummary },
  ]
  return <Stepper steps={steps.map((step, index) => ({ ...step, current: index === stepIndex }))} />
}
