import { API_HOST, SUBSCRIPTION_KEY, TOLV_API_HOST, TOLV_SUBSCRIPTION_KEY } from '@/config/settings'

/** The second platform lies below the main host, so it is tried first. */
const GATEWAYS = [
  { address: TOLV_API_HOST, key: TOLV_SUBSCRIPTION_KEY },
  { address: API_HOST, key: SUBSCRIPTION_KEY },
]

/** An address that only begins like the gateway's ("https://host.other.example") is another host. */
const isBelow = (url: string, address: string) =>
  url.startsWith(address) && ['', '/', '?', '#'].includes(url.charAt(address.length))

export function subscriptionKeyOf(url: string) {
  const gateway =
    API_HOST && GATEWAYS.find(({ address }) => isBelow(url.toLowerCase(), address.toLowerCase()))
  if (!gateway) throw new Error(`Url: ${url}, not supported`)
  return gateway.key
}
