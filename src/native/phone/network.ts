import type { Bridge } from '../bridge'
import { listen } from './listen'

const plugin = () => import('@capacitor/network')

/** Follows the device from the start, because requests ask for the state without waiting. */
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
  // A change reported meanwhile is newer than this answer.
  status().then(
    connected => (lastKnown ??= connected),
    () => undefined,
  )
  return { isConnected: () => lastKnown ?? navigator.onLine, status, onChange }
}
