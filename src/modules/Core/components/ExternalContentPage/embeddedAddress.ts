import { decodeBase64 } from '@/helpers/base64'
import { getSetupOption } from '@/helpers/getSetupOption'
import type { AvailableService } from '../../types/coreState'

/** The web address that the link carries as Base64; anything else is not shown. */
export function decodeAddress(encoded: string | null) {
  try {
    const address = decodeBase64(encoded ?? '')
    return ['http:', 'https:'].includes(new URL(address).protocol) ? address : undefined
  } catch {
    return undefined
  }
}

/** Whether a service of the user's site shows this address to this vendor's users: only then may it know them. */
export const isVendorOfSite = (services: AvailableService[], address: string, vendorCode: string) =>
  services.some(
    ({ setupOptions }) =>
      getSetupOption('emmbededURL', setupOptions ?? []).value === address &&
      getSetupOption('embeddedVendorCode', setupOptions ?? []).value === vendorCode,
  )

export function withToken(address: string, token: string) {
  const url = new URL(address)
  url.searchParams.append('jwt', token)
  return url.href
}
