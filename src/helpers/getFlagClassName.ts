import 'flag-icons/css/flag-icons.min.css'
import { toTable } from './toTable'

/** Geographies whose code is not the ISO code of a country. */
const FLAG_CODES: Record<string, string> = toTable({ uk: 'gb', na: 'us' })

/** The class names for a country's flag. */
export function getFlagClassName(countryCode?: string | null) {
  if (!countryCode) return undefined
  const code = countryCode.toLowerCase()
  return `fi fi-${FLAG_CODES[code] ?? code}`
}
