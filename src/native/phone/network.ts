import type { Bridge } from '../bridge'
import { listen } from './listen'

const plugin = () => import('@capacitor/network')

/** Tracks the state from the start, because requests need it synchronously. */
export function createNetwork(): Bridge['network'] {
  let lastKnown: boolean | undefined

  const status = async () => {
    const { Network } = await plugin()
    return (await Network.getStatus()).connected
  }
  const onChange = (listener: (connected: boolean) => void) =>
    listen('Network', async () => {
      const { Network } = await plugin()
      return Network.addListener('networkStatusChange', ({ connected }) => listener(connected))
    })

  onChange(connected => {
    lastKnown = connected
  })
  // If a change has been reported in the meantime, it is newer than this response.
  status().then(
    connected => (lastKnown ??= connected),
    () => undefined,
  )
  return { isConnected: () => lastKnown ?? navigator.onLine, status, onChange }
}
