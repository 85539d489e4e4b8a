import { API_HOST, SUBSCRIPTION_KEY, TOLV_API_HOST, TOLV_SUBSCRIPTION_KEY } from '@/config/settings'

/** The second platform's address is below the main one, so it has to be matched first. */
const GATEWAYS = [
  { address: TOLV_API_HOST, key: TOLV_SUBSCRIPTION_KEY },
  { address: API_HOST, key: SUBSCRIPTION_KEY },
]

/** A plain prefix check would also match "https://host.other.example". */
const isBelow = (url: string, address: string) =>
  url.startsWith(address) && ['', '/', '?', '#'].includes(url.charAt(address.length))

export function subscriptionKeyOf(url: string) {
  if (!API_HOST) throw new Error('This client is not configured: it was built without API_HOST')
  const gateway = GATEWAYS.find(({ address }) => isBelow(url.toLowerCase(), address.toLowerCase()))
  if (!gateway) throw new Error(`Url: ${url}, not supported`)
  return gateway.key
}
