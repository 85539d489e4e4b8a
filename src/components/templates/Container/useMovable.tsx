import { useState, type ReactNode } from 'react'
import { createPortal } from 'react-dom'
import styles from './Container.module.css'

function createHost() {
  const host = document.createElement('div')
  host.className = styles.movable ?? ''
  return host
}

/**
 * Lets an element stand now in one column, now in another. Drawn anew in the other one it would forget what the user
 * typed into it and close the dialogs that it has opened. So `element` is drawn all the time, and shows at `place`.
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
