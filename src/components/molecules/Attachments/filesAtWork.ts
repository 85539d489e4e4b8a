import { useEffect, useRef, useSyncExternalStore } from 'react'
import { sleep } from '@/helpers/misc/wait'

/** The chosen files that are still being read or made smaller; each tells whether its form has it in the end. */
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

/** Runs once the files are ready, and not at all when there are none to wait for. */
export function afterFiles(run: () => void) {
  if (isFileAtWork()) void Promise.allSettled(filesAtWork).then(run)
}

/**
 * Sends a form, or leads on from it, with every file that its user has chosen: a press that comes too early takes
 * effect once they are ready. Where one of them can't be had, or the form has been left, it is up to the user again.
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
      // The form is drawn with them first.
      await sleep(0)
    }
    await latestRun.current?.(...values)
  }
  return { isWaiting, runWithFiles }
}
