import { useEffect, useRef, useSyncExternalStore } from 'react'
import { sleep } from '@/helpers/misc/wait'

/** Selected files that are still being read or compressed. Each promise resolves with whether the file was attached. */
const filesAtWork = new Set<Promise<boolean>>()
const listeners = new Set<() => void>()

const tellListeners = () => {
  for (const listener of listeners) listener()
}

function watch(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

export async function workOnFile(work: () => Promise<boolean>) {
  const running = work()
  filesAtWork.add(running)
  tellListeners()
  try {
    await running
  } finally {
    filesAtWork.delete(running)
    tellListeners()
  }
}

const isFileAtWork = () => filesAtWork.size > 0

/** Calls `run` once the files at work are done. Without any, it is not called at all. */
export function afterFiles(run: () => void) {
  if (isFileAtWork()) void Promise.allSettled(filesAtWork).then(run)
}

/**
 * For a form's button to submit or continue: waits until the selected files are attached, and then calls `run`. If one
 * of them fails, or the user has left the form, `run` is not called.
 */
export function useWithFiles<Values extends unknown[]>(run: (...values: Values) => unknown) {
  const isWaiting = useSyncExternalStore(watch, isFileAtWork)
  const latestRun = useRef<typeof run>(undefined)
  useEffect(() => {
    latestRun.current = run
    return () => {
      latestRun.current = undefined
    }
  })

  async function runWithFiles(...values: Values) {
    while (isFileAtWork()) {
      const outcomes = await Promise.all(filesAtWork)
      if (outcomes.includes(false)) return
      // Lets the form render with the new files first.
      await sleep(0)
    }
    await latestRun.current?.(...values)
  }
  return { isWaiting, runWithFiles }
}
