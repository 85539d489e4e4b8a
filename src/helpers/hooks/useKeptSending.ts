import { isAborted } from '@/api/isAborted'
import { isSessionEnd } from '@/api/isSessionEnd'
import { toast } from '@/telemetry/toast'
import type { useKeptInput } from './useKeptInput'
import { hasUnsentInput } from './useUnsentInput'

export type SentInput = Pick<ReturnType<typeof useKeptInput>, 'hold' | 'release' | 'restart' | 'isOnPages'>

interface Outcome<Data> {
  /** Leads to what came of it. */
  show: (isSent: boolean, data?: Data) => void
  /** Tells of a failure who has left the form meanwhile; without it `show` reaches everybody. */
  failureText?: string
  /** Leads also who has left the form to a failure, but not away from another one. */
  callsBack?: boolean
}

/** Sends what a form has kept and shows what came of it; after a failure everything is there for another try. */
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
