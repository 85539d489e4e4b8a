type AddressField = 'line1' | 'line2' | 'line3' | 'city' | 'postalCode' | 'stateOrProvince' | 'country'
type PostalAddress = Partial<Record<AddressField, string | null>>

/** The lines of a postal address. */
export function prepareAddress(address?: PostalAddress | null) {
  if (!address) return []
  const { line1, line2, line3, city, postalCode, stateOrProvince, country } = address
  const town = [city, postalCode].filter(Boolean).join(', ')
  return [line1, line2, line3, town, stateOrProvince, country].filter(line => line) as string[]
}

/** The `src` of an image from the gateway. */
export const getImageSrcFromInfo = ({ content, mimeType }: { content: string; mimeType: string }) =>
  content.includes('data:') ? content : `data:${mimeType};base64, ${content}`

/** Shortens a long file name and keeps its extension. */
export function getDisplayFileName(name: string, max = 15) {
  const dot = name.lastIndexOf('.')
  if (dot < 0) return name
  const base = name.slice(0, dot)
  const extension = name.slice(dot + 1)
  return base.length > max ? `${base.slice(0, max)}….${extension}` : name
}
