import { useEffect, useState } from 'react'

type Handler = (...values: never[]) => unknown

function createSingleRun() {
  let isRunning = false
  return {
    isRunning: () => isRunning,
    run: (handle: () => unknown) => {
      if (isRunning) return
      const answer = handle()
      if (!(answer instanceof Promise)) return
      isRunning = true
      void answer.finally(() => {
        isRunning = false
      })
    },
  }
}

type SingleRun = ReturnType<typeof createSingleRun>

const runsOfForms = new WeakMap<Handler, SingleRun>()

/** Ignores further presses until the promise that the handler returned has settled. */
export function useSingleRun() {
  const [singleRun] = useState(createSingleRun)
  return singleRun
}

/** The same for a form, shared with a button outside it that has the same handler. */
export function useFormRun(onSubmit: Handler | undefined) {
  const singleRun = useSingleRun()
  useEffect(() => {
    if (onSubmit) runsOfForms.set(onSubmit, singleRun)
  }, [onSubmit, singleRun])
  return singleRun
}

export const findFormRun = (onClick: Handler | undefined) => onClick && runsOfForms.get(onClick)
