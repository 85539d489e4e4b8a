/*
 * Takes the page the user came from out of the router's location state. That path is kept in
 * localStorage under `RETURN_URL` and also returned for direct navigation, with the home page as
 * the default in both cases.
 */
import { useEffect } from 'react'
import { useLocation } from 'react-router'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import type { AppLocation } from '@/helpers/history'
import { pagePaths } from '../../config'
import type { LoginFailure } from '../../hooks/useLoginViaLyntra'

type From = string | Pick<AppLocation, 'pathname' | 'search' | 'state'>

interface LoginState {
  from?: From
  notification?: object
  signOnFailure?: LoginFailure
}

/**
 * The hash is dropped, and the state is returned apart as `targetState`: `{ pathname: '/order',
 * search: '?a=1' }` gives '/order?a=1'.
 */
const toPath = (from: From) => (typeof from === 'string' ? from : from.pathname + from.search)

/** The page to open after the login. A return URL that is already stored is not replaced. */
export function useReturnAfterLogin() {
  const state = (useLocation().state ?? {}) as LoginState
  const target = state.from ? toPath(state.from) : undefined

  useEffect(() => {
    if (localStorage.getItem(LOCAL_STORAGE_KEYS.RETURN_URL)) return
    localStorage.setItem(LOCAL_STORAGE_KEYS.RETURN_URL, target ?? '/home')
  }, [target])

  return {
    notification: state.notification,
    signOnFailure: state.signOnFailure,
    target: target ?? pagePaths.Home,
    targetState: typeof state.from === 'object' ? state.from.state : undefined,
  }
}
