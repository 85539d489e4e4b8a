import { useEffect, useState, type ComponentType } from 'react'
import { afterFirstScreen } from './lateClient'
import { loadToastLibrary, toastLibrary } from './toast'

/** Where notices appear. They load after the first screen, so that one can still tell of a lost connection. */
export function ToastOutlet() {
  const [Toasts, setToasts] = useState<ComponentType>()
  useEffect(() => {
    void toastLibrary.then(library => setToasts(() => library.Toasts))
    void afterFirstScreen().then(loadToastLibrary)
  }, [])
  return Toasts && <Toasts />
}
