import { useNavigate } from 'react-router'
import { isBrokenOff } from '@/api/isBrokenOff'
import { toast } from '@/telemetry/toast'
import type { useKeptInput } from './useKeptInput'

export type SentInput = Pick<ReturnType<typeof useKeptInput>, 'hold' | 'restart' | 'isOnPages'>

interface Outcome {
  successPath: string
  failurePath: string
  /** Tells who has left the form meanwhile. */
  failureText: string
}

/** Sends what a form has kept and leads to what came of it; after a failure everything is there for another try. */
export function useKeptSending(input: SentInput, { successPath, failurePath, failureText }: Outcome) {
  const navigate = useNavigate()
  return async (send: () => PromiseLike<{ error?: object }>) => {
    input.hold()
    const { error } = await send()
    if (isBrokenOff(error)) return
    if (input.isOnPages()) navigate(error ? failurePath : successPath)
    else if (error) toast.error(failureText)
    if (!error) input.restart()
  }
}
