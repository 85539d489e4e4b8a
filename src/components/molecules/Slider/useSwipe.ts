import { useRef, type DragEvent, type PointerEvent } from 'react'

const MIN_DISTANCE = 40

export type SwipeDirection = 'left' | 'right'

/** Recognises a horizontal swipe by finger, pen or mouse. */
export function useSwipe(onSwipe: (direction: SwipeDirection) => void) {
  const startX = useRef<number>(undefined)

  const finish = (event: PointerEvent) => {
    if (startX.current === undefined) return
    const distance = event.clientX - startX.current
    startX.current = undefined
    if (Math.abs(distance) >= MIN_DISTANCE) onSwipe(distance < 0 ? 'left' : 'right')
  }

  return {
    onPointerDown: (event: PointerEvent) => {
      startX.current = event.clientX
    },
    onPointerUp: finish,
    onPointerLeave: finish,
    onPointerCancel: () => {
      startX.current = undefined
    },
    // Otherwise the browser would drag images and links, which ends the gesture.
    onDragStart: (event: DragEvent) => event.preventDefault(),
  }
}
