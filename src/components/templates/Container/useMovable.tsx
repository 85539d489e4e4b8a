import { useState, type ReactNode } from 'react'
import { createPortal } from 'react-dom'
import styles from './Container.module.css'

function createHost() {
  const host = document.createElement('div')
  host.className = styles.movable ?? ''
  return host
}

/**
 * Moves an element between two columns without mounting it again, so that it keeps typed text and open dialogs.
 * `element` is always rendered, and appears wherever `place` is.
 */
export function useMovable(children: ReactNode) {
  const [host] = useState(createHost)
  const showHere = (place: HTMLElement | null) => {
    if (place && host.parentElement !== place) place.append(host)
  }
  return {
    element: createPortal(children, host),
    place: <div key="movable" ref={showHere} className={styles.movable} />,
  }
}
