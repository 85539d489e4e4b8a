import { useEffect } from 'react'
import { getAppDisplayName } from '../misc/brand'

/** Sets the title of the browser tab for the current page. */
export function useDynamicTabName(name?: string | null, withoutAppName = false) {
  useEffect(() => {
    const appName = getAppDisplayName()
    if (withoutAppName) document.title = name ?? ''
    else document.title = name ? `${name} - ${appName}` : appName
  }, [name, withoutAppName])
}
