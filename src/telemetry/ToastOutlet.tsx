import { useEffect, useState, type ComponentType } from 'react'
import { afterFirstScreen } from './lateClient'
import { loadToastLibrary, toastLibrary } from './toast'

/** Renders the toasts. Their library loads after the first screen, so that it is there when the connection is lost. */
export function ToastOutlet() {
  const [Toasts, setToasts] = useState<ComponentType>()
  useEffect(() => {
    void toastLibrary.then(library => setToasts(() => library.Toasts))
    void afterFirstScreen().then(loadToastLibrary)
  }, [])
  return Toasts && <Toasts />
}
