import { useState } from 'react'

function createSingleRun() {
  let isRunning = false
  return {
    isRunning: () => isRunning,
    run: (handle: () => unknown) => {
      if (isRunning) return
      const answer = handle()
      if (!(answer instanceof Promise)) return
      isRunning = true
      answer.finally(() => {
        isRunning = false
      })
    },
  }
}

/** Runs a handler, and no other one until the promise that it returned settles. */
export function useSingleRun() {
  const [singleRun] = useState(createSingleRun)
  return singleRun
}
