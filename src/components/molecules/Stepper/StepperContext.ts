import { createContext } from 'react'

export interface StepperStep {
  current?: boolean
  path: string
  title?: string
}

/** The steps of the flow around a page; none outside any flow. */
export const StepperContext = createContext<StepperStep[]>([])

export const StepperProvider = StepperContext.Provider
