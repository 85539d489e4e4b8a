import { useEffect } from 'react'
import { bridge } from '@/native'

/** Web users can zoom; the phone app has a fixed scale. */
export function useMetaViewport() {
  useEffect(() => {
    const largestScale = bridge.isNative() ? '1' : '2.0'
    const viewport = document.createElement('meta')
    viewport.name = 'viewport'
    viewport.content = `viewport-fit=cover, width=device-width, initial-scale=1.0, minimum-scale=1.0, maximum-scale=${largestScale}`
    document.querySelector('meta[name="viewport"]')?.remove()
    document.head.append(viewport)
  }, [])
}
