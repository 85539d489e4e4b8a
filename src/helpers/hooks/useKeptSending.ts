import { isAborted } from '@/api/isAborted'
import { isSessionEnd } from '@/api/isSessionEnd'
import { logError } from '@/telemetry/logError'
import { toast } from '@/telemetry/toast'
import type { useKeptInput } from './useKeptInput'
import { useLoginStatus } from './useLoginStatus'
import { hasUnsentInput } from './useUnsentInput'

export type SentInput = Pick<
  ReturnType<typeof useKeptInput>,
  'sending' | 'startSending' | 'endSending' | 'release' | 'restart' | 'isOnPages'
>

interface Outcome<Data> {
  /** Opens the success or failure page. */
  show: (isSent: boolean, data?: Data) => void
  /** The toast for a failure when the user has left the form; without it `show` is called there, too. */
  failureText?: string
  /** Opens the failure page also for a user who has left the form, unless they are filling in another one. */
  callsBack?: boolean
  /** For users who are signed out: no session can have ended, so a 401 is a failure like any other. */
  isPublic?: boolean
}

interface Answer<Data> {
  data?: Data
  error?: object
}

/** Without this, a form whose call breaks would be busy for ever. */
async function settle<Data>(send: () => PromiseLike<Answer<Data>>): Promise<Answer<Data>> {
  try {
    return await send()
  } catch (error) {
    logError('A form could not be submitted', error)
    return { error: Object(error) }
  }
}

/**
 * Submits the input of `useKeptInput`, once at a time, and shows the outcome; after a failure the input is still there
 * for a retry. Like the input, `isSending` and `hasFailed` are there again for a user who comes back to the form. What
 * they have entered since it was sent stays while they are there, and the form with it.
 */
export function useKeptSending<Data>(
  input: SentInput,
  { show, failureText, callsBack = false, isPublic = false }: Outcome<Data>,
) {
  const { isLoggedIn } = useLoginStatus()

  async function sendKept(send: () => PromiseLike<Answer<Data>>) {
    const isChanged = input.startSending()
    if (!isChanged) return
    const { data, error } = await settle(send)
    // The login page aborts calls, too: for who has not signed in, that is a failure like any other.
    const isGivenUp = (isSessionEnd(error) && !isPublic) || (isAborted(error) && isLoggedIn)
    input.endSending(error !== undefined && !isGivenUp)
    if (isGivenUp) {
      input.release()
      return
    }
    if (!error && isChanged() && input.isOnPages()) {
      input.release()
      return
    }
    const isCalledBack = callsBack && error !== undefined && !hasUnsentInput()
    if (!failureText || input.isOnPages() || isCalledBack) show(!error, data)
    else if (error) toast.error(failureText)
    if (!error) input.restart()
  }
  return {
    sendKept,
    isSending: input.sending === 'running',
    hasFailed: input.sending === 'failed',
    dismissFailure: () => input.endSending(),
  }
}
