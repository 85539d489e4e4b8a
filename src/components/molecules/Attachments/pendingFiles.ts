import { useEffect, useRef, useSyncExternalStore } from 'react'
import { sleep } from '@/helpers/misc/wait'

/** Selected files that are still being read or compressed. Each promise resolves with whether the file was attached. */
const pendingFiles = new Set<Promise<boolean>>()
const listeners = new Set<() => void>()

const tellListeners = () => {
  for (const listener of listeners) listener()
}

function watch(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

export async function addPendingFile(work: () => Promise<boolean>) {
  const running = work()
  pendingFiles.add(running)
  tellListeners()
  try {
    await running
  } finally {
    pendingFiles.delete(running)
    tellListeners()
  }
}

const areFilesPending = () => pendingFiles.size > 0

/** Calls `run` once the files at work are done. Without any, it is not called at all. */
export function afterPendingFiles(run: () => void) {
  if (areFilesPending()) void Promise.allSettled(pendingFiles).then(run)
}

/**
 * For a form's button to submit or continue: waits until the selected files are attached, and then calls `run`. If one
 * of them fails, or the user has left the form, `run` is not called.
 */
export function useWithFiles<Values extends unknown[]>(run: (...values: Values) => unknown) {
  const isWaiting = useSyncExternalStore(watch, areFilesPending)
  const latestRun = useRef<typeof run>(undefined)
  useEffect(() => {
    latestRun.current = run
    return () => {
      latestRun.current = undefined
    }
  })

  async function runWithFiles(...values: Values) {
    while (areFilesPending()) {
      const outcomes = await Promise.all(pendingFiles)
      if (outcomes.includes(false)) return
      // Lets the form render with the new files first.
      await sleep(0)
    }
    await latestRun.current?.(...values)
  }
  return { isWaiting, runWithFiles }
}
