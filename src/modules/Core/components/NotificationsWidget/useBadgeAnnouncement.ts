import { useEffect, useRef } from 'react'
import { announce } from '@/helpers/announce'

/**
 * Announces a text when the badge appears or disappears. The badge announces its other changes itself. `isShown` is
 * undefined while the notifications are loading.
 */
export function useBadgeAnnouncement(isShown: boolean | undefined, text: string) {
  const wasShown = useRef(isShown)
  useEffect(() => {
    if (isShown !== undefined && wasShown.current === !isShown) announce(text)
    wasShown.current = isShown
  }, [isShown, text])
}
