type PlainRecord = Record<string, unknown>

function isPlainRecord(value: unknown): value is PlainRecord {
  if (typeof value !== 'object' || value === null) return false
  const prototype: unknown = Object.getPrototypeOf(value)
  return prototype === Object.prototype || prototype === null
}

/** A React element also refers to its owner, which changes with every render and makes no difference to its look. */
const comparedKeys = (record: PlainRecord) =>
  '$$typeof' in record ? ['type', 'key', 'props'] : Object.keys(record)

/** Compares arrays, plain objects and dates by content, everything else by identity. */
export function isDeepEqual(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true
  if (a instanceof Date && b instanceof Date) return a.getTime() === b.getTime()
  if (Array.isArray(a) && Array.isArray(b))
    return a.length === b.length && a.every((item, index) => isDeepEqual(item, b[index]))
  if (!isPlainRecord(a) || !isPlainRecord(b)) return false

  const keys = comparedKeys(a)
  return keys.length === comparedKeys(b).length && keys.every(key => key in b && isDeepEqual(a[key], b[key]))
}
