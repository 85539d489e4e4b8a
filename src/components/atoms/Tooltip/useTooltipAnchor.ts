import { useCallback, useEffect, useState } from 'react'

/** Gives the pointer time to move from the anchor to the bubble. */
const LEAVE_DELAY = 150

const isInteractive = (element: Element) => element.matches('a, button')

/**
 * Finds the hovered or focused element whose `data-tooltip-id` is the given id. It is kept while the bubble fades out.
 */
export function useTooltipAnchor(bubbleId: string, showDelay: number) {
  const [anchor, setAnchor] = useState<Element | null>(null)
  const [isOpen, setIsOpen] = useState(false)
  const hide = useCallback(() => setIsOpen(false), [])

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined

    const show = (found: Element) => {
      setAnchor(found)
      setIsOpen(true)
    }
    const follow = ({ target, type }: Event) => {
      if (!(target instanceof Element)) return
      clearTimeout(timer)
      if (target.closest(`[id="${bubbleId}"]`)) return
      const inside = type === 'focusin' && isInteractive(target) && target.querySelector('[data-tooltip-id]')
      const found = target.closest('[data-tooltip-id]') ?? (inside || null)
      timer =
        found?.getAttribute('data-tooltip-id') === bubbleId
          ? setTimeout(() => show(found), showDelay)
          : setTimeout(hide, LEAVE_DELAY)
    }
    const hideOnEscape = ({ key }: KeyboardEvent) => {
      if (key === 'Escape') hide()
    }

    document.addEventListener('pointerover', follow)
    document.addEventListener('focusin', follow)
    document.addEventListener('keydown', hideOnEscape)
    return () => {
      clearTimeout(timer)
      document.removeEventListener('pointerover', follow)
      document.removeEventListener('focusin', follow)
      document.removeEventListener('keydown', hideOnEscape)
    }
  }, [bubbleId, showDelay, hide])

  // No event tells that the anchor was removed under the pointer, by a press for example.
  useEffect(() => {
    if (!isOpen) return undefined
    const observer = new MutationObserver(() => {
      if (!anchor?.isConnected) hide()
    })
    observer.observe(document.body, { childList: true, subtree: true })
    return () => observer.disconnect()
  }, [anchor, isOpen, hide])

  return { anchor, isOpen, hide }
}
