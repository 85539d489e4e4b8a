import { useEffect, useState } from 'react'
import { useNavigate } from 'react-router'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { useAppDispatch } from '@/store/hooks'
import type { AppThunk } from '@/store/types'
import { resetEndpointCaches } from '../../actions/deviceData'
import { signIn } from '../../actions/signIn'
import { pagePaths } from '../../config'
import { getWorkplaceQuery } from '../../helpers/hiddenWorkplaceLink'
import { storeEmail } from '../../helpers/login.helper'
import { agreeToLogout, isSomebodyElseHere } from '../../helpers/logoutConsent'
import { getTokenOwner } from '../../helpers/tokensHelpers'
import { setGeography } from '../../state/actions'
import { proveLink } from './proveLink'
import { readWorkplaceLink, type WorkplaceLink } from './workplaceLink'

/** What an attempt ends with. Neither of both: the gateway gave no decision. */
interface Outcome {
  /** The page to open. */
  page?: string
  /** Somebody else is signed in, and has to agree that this user takes their place. */
  newUser?: string
}

const enter =
  (link: WorkplaceLink, isAgreed: boolean): AppThunk<Promise<Outcome>> =>
  async dispatch => {
    const isProven = await proveLink(link)
    if (!isProven) return isProven === false ? { page: pagePaths.Login } : {}

    const { regionCode, geoCode, token, user, target } = link
    const username = user.userName ?? ''
    if (!isAgreed && isSomebodyElseHere(getTokenOwner(token))) return { newUser: username }
    dispatch(resetEndpointCaches())
    dispatch(setGeography({ geoCode }))
    localStorage.setItem(LOCAL_STORAGE_KEYS.CURRENT_REGION_CODE, regionCode)
    storeEmail(username)

    const tokens = { access_token: token, token_type: 'bearer', expires_in: 0 }
    const newUser = { username, currentGeoCode: geoCode, isSSOUser: Boolean(user.isSSO) }
    // The gateway has just accepted the token, however long it is.
    const session = await dispatch(signIn(tokens, newUser, { maxTokenLength: Infinity }))
    await session?.userContext
    // Otherwise the page at which the last session ended would open in place of the module.
    if (target !== '/home') localStorage.removeItem(LOCAL_STORAGE_KEYS.RETURN_URL)
    return { page: target }
  }

/** Logs a user in with the link from their workplace portal. */
export function useWorkplaceLogin() {
  const query = getWorkplaceQuery()
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  // On a phone, another link may arrive while this page is open. What holds for one must not count for the next.
  const [attempt, setAttempt] = useState<{ agreedQuery?: string }>({})
  const [stop, setStop] = useState<Outcome & { attempt: object; query: string }>()
  const isAgreed = attempt.agreedQuery === query

  useEffect(() => {
    let isCurrent = true
    const link = readWorkplaceLink(new URLSearchParams(query))
    const outcome = link ? dispatch(enter(link, isAgreed)) : { page: pagePaths.Login }
    void Promise.resolve(outcome).then(({ page, newUser }: Outcome) => {
      if (!isCurrent) return
      if (page) navigate(page, { replace: true })
      else setStop({ attempt, query, newUser })
    })
    return () => {
      isCurrent = false
    }
  }, [query, attempt, isAgreed, dispatch, navigate])

  const isStopped = stop?.attempt === attempt && stop.query === query
  return {
    newUser: isStopped ? stop.newUser : undefined,
    hasFailed: isStopped && !stop.newUser,
    retry: () => setAttempt({ ...attempt }),
    agree: async () => {
      if (await agreeToLogout()) setAttempt({ agreedQuery: query })
    },
  }
}
