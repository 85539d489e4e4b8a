/*
 * Shows the update notice from the store's version info and holds the user on it by blocking the
 * history. Both "Continue" and an effect that finds no update call the same function, which lifts
 * the block and goes home.
 */
import { useEffect, useEffectEvent, useRef } from 'react'
import { ServicesMenuIllustration } from '@/assets/illustrations/ServicesMenuIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { history } from '@/helpers/history'
import { openStore } from '@/helpers/misc/urls'
import { useAppSelector } from '@/store/hooks'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { AppUpdateFlags } from './AppUpdatePage.types'

/** Blocks all navigation. The returned function ends that and opens the home page. */
function useBlockedNavigation() {
  // Does nothing until the effect has stored the real function, so an early call is harmless.
  const release = useRef(() => {})
  useEffect(() => {
    release.current = history.block(() => true)
    // Also ends the block when the page unmounts by some other way than `leave`.
    return () => release.current()
  }, [])
  return () => {
    // The block must end first, or it would also stop the push to the home page.
    release.current()
    history.push(pagePaths.Home)
  }
}

/** Keeps the user here until they open the store or, if the update is optional, continue. */
export default function AppUpdatePage() {
  const label = useCoreTranslation('AppUpdatePage')
  const update = useAppSelector(state => state.Core.appVersionInfo)
  const leave = useBlockedNavigation()
  const hasUpdate = Boolean(update?.type)

  // `leave` is a new function on each render. As an effect event it is read fresh, without running
  // the effect below again.
  const leaveWithoutUpdate = useEffectEvent((isNeeded: boolean) => {
    if (!isNeeded) leave()
  })
  // Also runs on mount, so opening this page without an update leads straight home. The effect
  // that sets the block is declared earlier and has run by then.
  useEffect(() => leaveWithoutUpdate(hasUpdate), [hasUpdate])

  const openInStore = { label: label('Ref: GoToStore'), action: () => openStore(update?.storeUrl ?? '') }
  const goOn = { label: label('Continue'), action: leave }
  return (
    <NoticePage
      withTitleBar={false}
      withNavBar={false}
      title={update?.title}
      content={update?.message}
      img={<ServicesMenuIllustration />}
      actions={update?.type === AppUpdateFlags.FORCE ? [openInStore] : [goOn, openInStore]}
    />
  )
}
