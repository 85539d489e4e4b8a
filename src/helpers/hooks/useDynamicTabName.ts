import { useEffect } from 'react'
import { getAppDisplayName } from '../misc/brand'

/** Names the browser's tab after the page on screen. */
export function useDynamicTabName(name?: string | null, withoutAppName = false) {
  useEffect(() => {
    const appName = getAppDisplayName()
    if (withoutAppName) document.title = name ?? ''
    else document.title = name ? `${name} - ${appName}` : appName
  }, [name, withoutAppName])
}
