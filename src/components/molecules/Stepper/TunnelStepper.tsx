import { useContext } from 'react'
import { Stepper } from './Stepper'
import { StepperContext } from './StepperContext'

/** The stepper of the flow that the page belongs to. */
export function TunnelStepper({ horizontalOnly = false }: { horizontalOnly?: boolean }) {
  return <Stepper steps={useContext(StepperContext)} horizontalOnly={horizontalOnly} />
}
