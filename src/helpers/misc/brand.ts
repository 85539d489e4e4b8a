import { AppDisplayName, AppName, type AppNameKey } from '@/config/constants'
import { APP_NAME } from '@/config/settings'

type BrandKey = keyof typeof AppName
type BrandTable<Value> = { default: Value } & Partial<Record<AppNameKey, Value>>

const brandKey = APP_NAME.toUpperCase() as BrandKey

/** The key of the build's brand, or its entry in a table by brand. */
export function getAppName(): AppNameKey
export function getAppName<Name>(table: Record<BrandKey, Name>): Name
export function getAppName(table: Record<BrandKey, unknown> = AppName) {
  return table[brandKey]
}

export const getAppDisplayName = () => getAppName(AppDisplayName)

/** The entry of the build's brand in a table, or the default one if that is missing or empty, also `false` or 0. */
export const getAppSpecificData = <Value>(table: BrandTable<Value>): Value =>
  table[getAppName()] || table.default
