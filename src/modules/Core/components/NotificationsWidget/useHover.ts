import { useRef, useState } from 'react'

const WAY_TO_PANEL = 250

/** Whether the mouse is over an element or what it opened; the way from one to the other counts as over. */
export function useHover() {
  const [isHovered, setIsHovered] = useState(false)
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined)
  const endHover = () => setIsHovered(false)

  function onMouseEnter() {
    clearTimeout(leaving.current)
    setIsHovered(true)
  }
  function onMouseLeave() {
    leaving.current = setTimeout(endHover, WAY_TO_PANEL)
  }
  return { isHovered, endHover, hoverProps: { onMouseEnter, onMouseLeave } }
}
