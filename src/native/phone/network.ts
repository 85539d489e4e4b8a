import type { Bridge } from '../bridge'
import { listen } from './listen'

const plugin = () => import('@capacitor/network')

/** Follows the device from the start, because requests ask for the state without waiting. */
export function createNetwork(): Bridge['network'] {
  let isConnected = navigator.onLine

  const status = async () => {
    const { Network } = await plugin()
    return (await Network.getStatus()).connected
  }
  const onChange = (listener: (connected: boolean) => void) =>
    listen('Network', async () => {
      const { Network } = await plugin()
      return Network.addListener('networkStatusChange', ({ connected }) => listener(connected))
    })

  const follow = (connected: boolean) => {
    isConnected = connected
  }
  onChange(follow)
  status().then(follow, () => undefined)
  return { isConnected: () => isConnected, status, onChange }
}
