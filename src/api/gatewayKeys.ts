import { API_HOST, SUBSCRIPTION_KEY, TOLV_API_HOST, TOLV_SUBSCRIPTION_KEY } from '@/config/settings'

/** The second platform lies below the main host, so it is tried first. */
const GATEWAYS = [
  { address: TOLV_API_HOST, key: TOLV_SUBSCRIPTION_KEY },
  { address: API_HOST, key: SUBSCRIPTION_KEY },
]

/** "https://host.other.example" only begins like the gateway; a build without hosts has no gateway at all. */
const isBelow = (url: string, address: string) =>
  address.startsWith('http') &&
  url.startsWith(address) &&
  ['', '/', '?', '#'].includes(url.charAt(address.length))

export function subscriptionKeyOf(url: string) {
  const gateway = GATEWAYS.find(({ address }) => isBelow(url.toLowerCase(), address.toLowerCase()))
  if (!gateway) throw new Error(`Url: ${url}, not supported`)
  return gateway.key
}
