import { decodeBase64 } from '@/helpers/base64'
import { getSetupOption } from '@/helpers/getSetupOption'
import type { AvailableService } from '../../types/coreState'

/** Decodes the link's base64 parameter; undefined if it contains no web address. */
export function decodeAddress(encoded: string | null) {
  try {
    const address = decodeBase64(encoded ?? '')
    return ['http:', 'https:'].includes(new URL(address).protocol) ? address : undefined
  } catch {
    return undefined
  }
}

/** Whether the site's services embed this address for this vendor. Only then may it get the user's data. */
export const isVendorOfSite = (services: AvailableService[], address: string, vendorCode: string) =>
  services.some(
    ({ setupOptions }) =>
      getSetupOption('emmbededURL', setupOptions ?? []).value === address &&
      getSetupOption('embeddedVendorCode', setupOptions ?? []).value === vendorCode,
  )

/**
 * Adds the token at the very end, where vendors look for it: behind a "#", too, which has a query of its own. The
 * address itself stays unchanged, as it may be signed.
 */
export function withToken(address: string, token: string) {
  const lastPart = address.slice(address.indexOf('#') + 1)
  return `${address}${lastPart.includes('?') ? '&' : '?'}jwt=${token}`
}
