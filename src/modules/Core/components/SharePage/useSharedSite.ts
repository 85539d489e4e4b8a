import { useEffect, useState } from 'react'
import { useNavigate } from 'react-router'
import { isLoggedIn } from '@/api/isLoggedIn'
import type { ApiError } from '@/api/types'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { useLazyGetSiteByCodeQuery, useSelectSiteMutation } from '@/modules/Sites/frontDoor'
import { pagePaths } from '../../config'
import { ActionType } from './SharePage.types'

const actionsByStatus: Partial<Record<number, ActionType>> = {
  401: ActionType.GO_TO_LOGIN,
  404: ActionType.NOT_FOUND,
}

const getFailure = (error: unknown) =>
  actionsByStatus[(error as ApiError | undefined)?.status ?? 0] ?? ActionType.REQUEST_ERROR

/** Switches a signed-in user to the shared site. For others, its code is stored until after the login. */
export function useSharedSite(code: string) {
  const navigate = useNavigate()
  const [findSite] = useLazyGetSiteByCodeQuery()
  const [selectSite] = useSelectSiteMutation()
  const [action, setAction] = useState<ActionType>(ActionType.LOADING)

  useEffect(() => {
    let isCurrent = true

    async function follow() {
      const { data, error } = await findSite({ code })
      if (!isCurrent) return
      if (!data?.site) {
        setAction(getFailure(error))
      } else if (isLoggedIn()) {
        // This link may be the return URL of a login, and must not be opened again from the home page.
        localStorage.removeItem(LOCAL_STORAGE_KEYS.RETURN_URL)
        const { id, name } = data.site
        const { error: failure } = await selectSite({ site: { id, name, locationtype: 'Site' } })
        if (!isCurrent) return
        if (failure) setAction(ActionType.REQUEST_ERROR)
        else navigate(pagePaths.Home, { replace: true })
      } else {
        localStorage.setItem(LOCAL_STORAGE_KEYS.SHARED_SITE_CODE, code)
        setAction(ActionType.GO_TO_LOGIN)
      }
    }
    void follow()
    return () => {
      isCurrent = false
    }
  }, [code, findSite, selectSite, navigate])

  return action
}
