import { useEffect, useEffectEvent, useState } from 'react'
import { afterFirstScreen } from '@/telemetry/lateClient'
import type { SideBarOverlay, SideBarOverlayProps } from './SideBarOverlay'

interface OverlayFile {
  SideBarOverlay?: typeof SideBarOverlay
}

/** By itself, so that the page learns of a file that an update has removed. */
const loadOverlay = () => import('./SideBarOverlay')

/** The overlay, whose code comes after the page. When it did not load, the menu stays closed, and opening it asks again. */
export function MobileSideBar(props: SideBarOverlayProps) {
  const [file, setFile] = useState<OverlayFile>({})
  const { closed } = props

  // A phone that is turned upright brings the open column with it, which must not cover the page.
  const closeAtFirst = useEffectEvent(props.closeSidebar)
  useEffect(() => closeAtFirst(), [])

  const load = useEffectEvent(() => void loadOverlay().then(setFile, props.closeSidebar))
  useEffect(() => void afterFirstScreen().then(() => load()), [])
  useEffect(() => {
    if (!closed) load()
  }, [closed])

  return file.SideBarOverlay && <file.SideBarOverlay {...props} />
}
