import { useEffect, useRef } from 'react'
import { useLocation } from 'react-router'

/**
 * The first page of the visit, until the user leaves it. `DefaultPage` may be mounted several times for it, for example
 * by its loading state.
 */
let firstPath: string | undefined

function isFocusLost() {
  const focused = document.activeElement
  return !focused || focused === document.body || Boolean(focused.closest('nav'))
}

/**
 * After a navigation, focuses the `<main>` element, so that keyboards and screen readers don't start at the top of the
 * document. The first page leaves the focus there, unless it is a notice, for example of an error. A field or dialog
 * that already has the focus keeps it.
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
    // After the first paint, because focusing an element forces the layout of the whole page.
    requestAnimationFrame(() =>
      setTimeout(() => {
        if (isFocusLost()) main.current?.focus({ preventScroll: true })
      }),
    )
  }, [pathname, isNotice])
  return main
}
