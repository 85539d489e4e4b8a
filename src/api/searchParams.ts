import type { QueryParams, QueryValue } from './types'

const asText = (value: QueryValue) => (value instanceof Date ? value.toISOString() : String(value))

/** Query parameters or form fields; absent values are left out, lists repeat their name. */
export function toSearchParams(values: QueryParams) {
  const params = new URLSearchParams()
  for (const [name, value] of Object.entries(values)) {
    for (const item of [value].flat()) {
      if (item !== null && item !== undefined) params.append(name, asText(item))
    }
  }
  return params
}
