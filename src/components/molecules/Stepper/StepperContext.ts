import { createContext } from 'react'

export interface StepperStep {
  current?: boolean
  path: string
  title?: string
}

/** The steps of the flow that the page belongs to, if any. */
export const StepperContext = createContext<StepperStep[]>([])

export const StepperProvider = StepperContext.Provider
