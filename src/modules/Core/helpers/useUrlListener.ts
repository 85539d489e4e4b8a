import { useEffect } from 'react'
import { history } from '@/helpers/history'
import { bridge } from '@/native'
import { getDeepLinkPath } from './deepLinks'

/** On a phone, opens the pages that links from outside name, and follows the back button. */
export function useUrlListener() {
  useEffect(() => {
    const endings = [
      bridge.app.onUrlOpen(url => {
        const path = url && getDeepLinkPath(url)
        if (path) history.push(path)
      }),
      bridge.app.onBackButton(() => history.goBack()),
    ]
    return () => {
      for (const end of endings) end()
    }
  }, [])
}
