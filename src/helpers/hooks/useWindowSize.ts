import { useSyncExternalStore } from 'react'

function listen(onResize: () => void) {
  window.addEventListener('resize', onResize)
  return () => window.removeEventListener('resize', onResize)
}

export function useWindowSize() {
  const width = useSyncExternalStore(listen, () => window.innerWidth)
  const height = useSyncExternalStore(listen, () => window.innerHeight)
  return { width, height }
}
