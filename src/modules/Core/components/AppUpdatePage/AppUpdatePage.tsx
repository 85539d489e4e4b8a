import { useEffect, useEffectEvent, useRef } from 'react'
import { ServicesMenuIllustration } from '@/assets/illustrations/ServicesMenuIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { history } from '@/helpers/history'
import { openStore } from '@/helpers/misc/urls'
import { useAppSelector } from '@/store/hooks'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { AppUpdateFlags } from './AppUpdatePage.types'

/** Holds every move until the returned function goes home. */
function useHeldNavigation() {
  const release = useRef(() => {})
  useEffect(() => {
    release.current = history.block(() => true)
    return () => release.current()
  }, [])
  return () => {
    release.current()
    history.push(pagePaths.Home)
  }
}

/** Holds the user until they leave for the store or, when the update can wait, go on. */
export default function AppUpdatePage() {
  const label = useCoreTranslation('AppUpdatePage')
  const update = useAppSelector(state => state.Core.appVersionInfo)
  const leave = useHeldNavigation()
  const hasUpdate = Boolean(update?.type)

  const leaveWithoutUpdate = useEffectEvent((isNeeded: boolean) => {
    if (!isNeeded) leave()
  })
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
