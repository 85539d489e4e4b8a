import { useState } from 'react'

/** Whether a panel was ever open: what is to be loaded and drawn for it can wait until then. */
export function useWasOpened(isOpen: boolean) {
  const [wasOpened, setWasOpened] = useState(isOpen)
  if (isOpen && !wasOpened) setWasOpened(true)
  return wasOpened
}
