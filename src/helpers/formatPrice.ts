import { toLocale } from './dateTime'

type Format = Intl.NumberFormat | undefined
const formats = new Map<string, Format>()

function createFormat(isoCode: string, languageCode: string | undefined): Format {
  try {
    if (!Intl.supportedValuesOf('currency').includes(isoCode)) return undefined
    return new Intl.NumberFormat(toLocale(languageCode), {
      style: 'currency',
      currency: isoCode,
      minimumFractionDigits: 2,
      maximumFractionDigits: 2,
    })
  } catch {
    return undefined
  }
}

/** Cached, as a formatter is slow to create and lists show many prices. */
function getFormat(isoCode: string, languageCode: string | undefined) {
  const key = `${languageCode} ${isoCode}`
  const format = formats.has(key) ? formats.get(key) : createFormat(isoCode, languageCode)
  formats.set(key, format)
  return format
}

/** "A$8.50"; undefined for an invalid amount or an unknown currency. */
export function formatPrice(
  amount: string | number | null | undefined,
  isoCode: string | null | undefined,
  languageCode: string | undefined,
) {
  const number = amount === null || amount === '' ? Number.NaN : Number(amount)
  return isoCode && Number.isFinite(number) ? getFormat(isoCode, languageCode)?.format(number) : undefined
}
