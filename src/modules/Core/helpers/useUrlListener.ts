import { useEffect } from 'react'
import { BY_BACK_BUTTON } from '@/helpers/backButton'
import { history } from '@/helpers/history'
import { interruptInputs } from '@/helpers/keptInput'
import { getPathAbove } from '@/modules/config/getPathAbove'
import { bridge } from '@/native'
import { pagePaths } from '../config'
import { getDeepLinkPath } from './deepLinks'

/** Pages from which Android's back button leaves the app when there is nothing to go back to. */
const ROOT_PAGES = ['/home', pagePaths.Login]

function stepBack() {
  const { pathname } = history.location
  if (history.cancelBack()) return
  if (!history.isAtStart) history.goBack()
  else if (ROOT_PAGES.includes(pathname)) void bridge.app.minimize()
  else history.replace(getPathAbove(pathname), BY_BACK_BUTTON)
}

/** On a phone, opens links from outside the app, and handles the back button. */
export function useUrlListener() {
  useEffect(() => {
    const endings = [
      bridge.app.onUrlOpen(url => {
        const path = url && getDeepLinkPath(url)
        if (!path) return
        void interruptInputs()
        history.push(path)
      }),
      bridge.app.onBackButton(stepBack),
    ]
    return () => {
      for (const end of endings) end()
    }
  }, [])
}
