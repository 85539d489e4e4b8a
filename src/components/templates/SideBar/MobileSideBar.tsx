import { useEffect, useEffectEvent, useState } from 'react'
import { afterFirstScreen } from '@/telemetry/lateClient'
import type { SideBarOverlay, SideBarOverlayProps } from './SideBarOverlay'

interface OverlayFile {
  SideBarOverlay?: typeof SideBarOverlay
}

/**
 * Without `.then`: Vite would make that part of its preload wrapper, and a handled failure would not fire the
 * `vite:preloadError` that detects removed files.
 */
const loadOverlay = () => import('./SideBarOverlay')

/** Loads the overlay after the first page. If that fails, the menu stays closed, and the next opening retries. */
export function MobileSideBar(props: SideBarOverlayProps) {
  const [file, setFile] = useState<OverlayFile>({})
  const { closed } = props

  // When a phone is rotated to portrait format, the open column of the wide window must not become an open overlay.
  const closeAtFirst = useEffectEvent(props.closeSidebar)
  useEffect(() => closeAtFirst(), [])

  const load = useEffectEvent(() => void loadOverlay().then(setFile, props.closeSidebar))
  useEffect(() => void afterFirstScreen().then(() => load()), [])
  useEffect(() => {
    if (!closed) load()
  }, [closed])

  return file.SideBarOverlay && <file.SideBarOverlay {...props} />
}
