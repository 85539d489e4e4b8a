import { useEffect, useState } from 'react'
import { bridge } from '@/native'

/** Whether the phone's keyboard covers part of the screen; never in a browser. */
export function useKeyboardOpen() {
  const [isOpen, setIsOpen] = useState(false)
  useEffect(() => {
    const stopShow = bridge.keyboard.onShow(() => setIsOpen(true))
    const stopHide = bridge.keyboard.onHide(() => setIsOpen(false))
    return () => {
      stopShow()
      stopHide()
    }
  }, [])
  return isOpen
}
