import { isAborted } from '@/api/isAborted'
import { isSessionEnd } from '@/api/isSessionEnd'
import { toast } from '@/telemetry/toast'
import type { useKeptInput } from './useKeptInput'
import { hasUnsentInput } from './useUnsentInput'

export type SentInput = Pick<ReturnType<typeof useKeptInput>, 'hold' | 'release' | 'restart' | 'isOnPages'>

interface Outcome<Data> {
  /** Opens the success or failure page. */
  show: (isSent: boolean, data?: Data) => void
  /** The toast for a failure when the user has left the form; without it `show` is called there, too. */
  failureText?: string
  /** Opens the failure page also for a user who has left the form, unless they are filling in another one. */
  callsBack?: boolean
}

/** Submits the input of `useKeptInput` and shows the outcome; after a failure the input is still there for a retry. */
export const useKeptSending =
  <Data>(input: SentInput, { show, failureText, callsBack = false }: Outcome<Data>) =>
  async (send: () => PromiseLike<{ data?: Data; error?: object }>) => {
    input.hold()
    const { data, error } = await send()
    if (isAborted(error)) return
    if (isSessionEnd(error)) {
      input.release()
      return
    }
    const isCalledBack = callsBack && error !== undefined && !hasUnsentInput()
    if (!failureText || input.isOnPages() || isCalledBack) show(!error, data)
    else if (error) toast.error(failureText)
    if (!error) input.restart()
  }
