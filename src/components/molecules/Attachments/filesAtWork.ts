import { useSyncExternalStore } from 'react'

/** The chosen files that are still being read or made smaller. */
const filesAtWork = new Set<Promise<void>>()
const listeners = new Set<() => void>()

const tellListeners = () => {
  for (const listener of listeners) listener()
}

function watch(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

export async function workOnFile(work: () => Promise<void>) {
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

/** Whether a form must wait, or a file that its user has chosen would be missing. */
export const useIsFileAtWork = () => useSyncExternalStore(watch, isFileAtWork)

/** Runs once the files are ready, and not at all when there are none to wait for. */
export function afterFiles(run: () => void) {
  if (isFileAtWork()) void Promise.allSettled(filesAtWork).then(run)
}
