import { useContext } from 'react'
import { Stepper } from './Stepper'
import { StepperContext } from './StepperContext'

/** The progress of the flow that the page is a step of. */
export function TunnelStepper({ horizontalOnly = false }: { horizontalOnly?: boolean }) {
  return <Stepper steps={useContext(StepperContext)} horizontalOnly={horizontalOnly} />
}
