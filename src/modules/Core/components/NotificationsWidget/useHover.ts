import { useRef, useState } from 'react'

const LEAVE_DELAY = 250

/** Whether the mouse is over an element or the panel that it opens. A delay bridges the gap between them. */
export function useHover() {
  const [isHovered, setIsHovered] = useState(false)
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined)
  const endHover = () => setIsHovered(false)

  function onMouseEnter() {
    clearTimeout(leaving.current)
    setIsHovered(true)
  }
  function onMouseLeave() {
    leaving.current = setTimeout(endHover, LEAVE_DELAY)
  }
  return { isHovered, endHover, hoverProps: { onMouseEnter, onMouseLeave } }
}
