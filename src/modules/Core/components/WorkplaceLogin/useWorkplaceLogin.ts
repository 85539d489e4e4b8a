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
import { setGeography } from '../../state/actions'
import { proveLink } from './proveLink'
import { readWorkplaceLink, type WorkplaceLink } from './workplaceLink'

/** Resolves with the page to open, or with undefined if the gateway gave no decision. */
const enter =
  (link: WorkplaceLink): AppThunk<Promise<string | undefined>> =>
  async dispatch => {
    const isProven = await proveLink(link)
    if (!isProven) return isProven === false ? pagePaths.Login : undefined

    const { regionCode, geoCode, token, user, target } = link
    const username = user.userName ?? ''
    dispatch(resetEndpointCaches())
    dispatch(setGeography({ geoCode }))
    localStorage.setItem(LOCAL_STORAGE_KEYS.CURRENT_REGION_CODE, regionCode)
    storeEmail(username)

    const tokens = { access_token: token, token_type: 'bearer', expires_in: 0 }
    const session = await dispatch(
      signIn(tokens, { username, currentGeoCode: geoCode, isSSOUser: Boolean(user.isSSO) }),
    )
    await session?.userContext
    return target
  }

/** Logs a user in with the link from their workplace portal. */
export function useWorkplaceLogin() {
  const query = getWorkplaceQuery()
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  const [attempt, setAttempt] = useState(1)
  const [failedAttempt, setFailedAttempt] = useState(0)

  useEffect(() => {
    let isCurrent = true
    const link = readWorkplaceLink(new URLSearchParams(query))
    void Promise.resolve(link ? dispatch(enter(link)) : pagePaths.Login).then(target => {
      if (!isCurrent) return
      if (target) navigate(target, { replace: true })
      else setFailedAttempt(attempt)
    })
    return () => {
      isCurrent = false
    }
  }, [query, attempt, dispatch, navigate])

  return { hasFailed: failedAttempt === attempt, retry: () => setAttempt(attempt + 1) }
}
