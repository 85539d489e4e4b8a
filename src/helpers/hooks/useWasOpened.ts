import { useState } from 'react'

/** Whether a panel has ever been open: its content need not load or render before. */
export function useWasOpened(isOpen: boolean) {
  const [wasOpened, setWasOpened] = useState(isOpen)
  if (isOpen && !wasOpened) setWasOpened(true)
  return wasOpened
}
