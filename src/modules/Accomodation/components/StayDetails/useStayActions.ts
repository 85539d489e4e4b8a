import { useState } from 'react'
import { useNavigate } from 'react-router'
import { isAborted } from '@/api/isAborted'
import { isSessionEnd } from '@/api/isSessionEnd'
import { tolvApi } from '@/api/tables'
import { IN_APP_BROWSER_OPTIONS } from '@/config/constants'
import { isExternalUrl } from '@/helpers/misc/urls'
import { tellFailure } from '@/helpers/tellFailure'
import { watchCaller } from '@/helpers/watchCaller'
import { pagePaths as corePaths } from '@/modules/Core/config'
import { bridge } from '@/native'
import { useAppDispatch } from '@/store/hooks'
import { usePostCustomActionMutation } from '../../api/accomodationApi'
import { pagePaths } from '../../config'
import type { StayAction } from '../../types/stay'

/** After a visit of this length to an action's web page, the actions may be out of date and are locked. */
const LOCK_AFTER = 60_000

/** Runs a stay's actions, one at a time: either calls the action's URL, or opens it as a web page. */
export function useStayActions(stayId: string) {
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  const [areLocked, setAreLocked] = useState(false)
  // The fixed key keeps the state of a running call when the user leaves the stay and comes back.
  const [post, { isLoading: isPosting, originalArgs }] = usePostCustomActionMutation({
    fixedCacheKey: stayId,
  })

  const getUrl = ({ url }: StayAction) => url.replace('{stayId}', () => stayId)

  async function openPage(url: string) {
    if (!isExternalUrl({ to: url })) {
      navigate(corePaths.GenericErrorPage)
      return
    }
    const openedAt = Date.now()
    const refresh = () => dispatch(tolvApi.util.invalidateTags(['accomodation']))
    const page = await bridge
      .openInApp(url, IN_APP_BROWSER_OPTIONS, '_blank')
      .catch(tellFailure('The action’s page did not open'))
    if (!page) return
    page.onExit(refresh)
    page.onMessage(message => {
      const { action } = (message ?? {}) as { action?: string }
      if (action === 'cancel' || action === 'complete') page.close()
      if (Date.now() - openedAt >= LOCK_AFTER) setAreLocked(true)
      refresh()
    })
  }

  async function runAction(action: StayAction) {
    if (isPosting) return
    if (action.isUserRedirected) {
      await openPage(action.url)
      return
    }
    const caller = watchCaller()
    const { error } = await post({ url: getUrl(action) })
    // Also opened if the user has left the stay, as they have to learn that a check-out has failed.
    if (error && !isAborted(error) && !isSessionEnd(error)) await caller.show(corePaths.GenericErrorPage)
    if (!error) await caller.show(pagePaths.Success, { action: action.type })
  }

  return {
    runAction,
    areLocked,
    isPosting,
    isRunning: (action: StayAction) => isPosting && originalArgs?.url === getUrl(action),
  }
}
