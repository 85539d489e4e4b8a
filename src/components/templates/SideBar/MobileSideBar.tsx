import { useEffect, useEffectEvent, useState } from 'react'
import { afterFirstScreen } from '@/telemetry/lateClient'
import type { SideBarOverlay, SideBarOverlayProps } from './SideBarOverlay'

interface OverlayFile {
  SideBarOverlay?: typeof SideBarOverlay
}

const load = (setFile: (file: OverlayFile) => void) => void import('./SideBarOverlay').then(setFile, () => {})

/** The overlay, whose code comes after the page; when it did not load, an opening asks for it again. */
export function MobileSideBar(props: SideBarOverlayProps) {
  const [file, setFile] = useState<OverlayFile>({})
  const { closed } = props

  // A phone that is turned upright brings the open column with it, which must not cover the page.
  const closeAtFirst = useEffectEvent(props.closeSidebar)
  useEffect(() => closeAtFirst(), [])

  useEffect(() => void afterFirstScreen().then(() => load(setFile)), [])
  useEffect(() => {
    if (!closed) load(setFile)
  }, [closed])

  return file.SideBarOverlay && <file.SideBarOverlay {...props} />
}
