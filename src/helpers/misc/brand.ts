import { AppDisplayName, AppName, type AppNameKey } from '@/config/constants'
import { APP_NAME } from '@/config/settings'

type BrandKey = keyof typeof AppName
type BrandTable<Value> = { default: Value } & Partial<Record<AppNameKey, Value>>

const brandKey = APP_NAME.toUpperCase() as BrandKey

/** The build brand's key, or its entry in another table of the brands. */
export function getAppName(): AppNameKey
export function getAppName<Name>(table: Record<BrandKey, Name>): Name
export function getAppName(table: Record<BrandKey, unknown> = AppName) {
  return table[brandKey]
}

export const getAppDisplayName = () => getAppName(AppDisplayName)

/** The build brand's entry of a per-brand table; an empty entry counts as absent. */
export const getAppSpecificData = <Value>(table: BrandTable<Value>): Value =>
  table[getAppName()] || table.default
