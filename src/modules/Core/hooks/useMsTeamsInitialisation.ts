import { useEffect } from 'react'
import { waitSeconds } from '@/helpers/misc/wait'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { setMsTeamsContext } from '../state/actions'

const RETRY_DELAYS_IN_SECONDS = [1, 5, 25]
const NO_HOST = 'No Parent window found.'

/** On a phone, Teams has no window around the client, but adds an interface to the client's own. */
const isInsideHost = () => window.parent !== window || window.opener !== null || 'nativeInterface' in window

async function readHostContext() {
  if (!isInsideHost()) throw new Error(NO_HOST)
  const { app } = await import('@microsoft/teams-js')
  await app.initialize()
  return app.getContext()
}

/** Loads the Teams context if the client runs inside Teams, with a few retries. */
export function useMsTeamsInitialisation() {
  const dispatch = useAppDispatch()
  const record = useAppSelector(state => state.Core.msTeamsContext)
  const isSettled = Boolean(record && (record.TeamsContext || !record.shouldRetryInit))

  useEffect(() => {
    if (isSettled) return undefined
    let isActive = true

    async function connect() {
      for (const delay of [0, ...RETRY_DELAYS_IN_SECONDS]) {
        await waitSeconds(delay)
        if (!isActive) return
        try {
          const TeamsContext = await readHostContext()
          dispatch(setMsTeamsContext({ TeamsContext, shouldRetryInit: false }))
          return
        } catch (error) {
          if (String(error).includes(NO_HOST)) break
        }
      }
      if (isActive) dispatch(setMsTeamsContext({ TeamsContext: null, shouldRetryInit: false }))
    }
    void connect()
    return () => {
      isActive = false
    }
  }, [isSettled, dispatch])
}
