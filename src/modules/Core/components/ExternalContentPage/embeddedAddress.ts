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

/** Leaves the vendor's own query as it is, since it may be signed. */
export function withToken(address: string, token: string) {
  const { search, hash } = new URL(address)
  const page = hash ? address.slice(0, -hash.length) : address
  return `${page}${search ? '&' : '?'}jwt=${token}${hash}`
}
