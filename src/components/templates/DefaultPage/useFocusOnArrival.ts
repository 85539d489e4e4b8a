import { useEffect, useRef } from 'react'
import { useLocation } from 'react-router'

/** Until the user leaves it; it may come in several parts. */
let firstPath: string | undefined

function isFocusLost() {
  const focused = document.activeElement
  return !focused || focused === document.body || Boolean(focused.closest('nav'))
}

/**
 * After a change of page the keyboard and the screen reader go on at its main part instead of the document's start.
 * The first page leaves them there, unless it tells that something went wrong, and one that brings a focused field or
 * dialog keeps it.
 */
export function useFocusOnArrival(isNotice: boolean) {
  const main = useRef<HTMLElement>(null)
  const arrivedAt = useRef('')
  const { pathname } = useLocation()
  useEffect(() => {
    if (arrivedAt.current === pathname) return
    arrivedAt.current = pathname
    firstPath ??= pathname
    if (firstPath === pathname && !isNotice) return
    firstPath = ''
    // Once the page has been drawn: to move the focus, the browser needs the whole layout.
    requestAnimationFrame(() =>
      setTimeout(() => {
        if (isFocusLost()) main.current?.focus({ preventScroll: true })
      }),
    )
  }, [pathname, isNotice])
  return main
}
