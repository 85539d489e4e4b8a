import { AppDisplayName, AppName, type AppNameKey } from '@/config/constants'
import { APP_NAME } from '@/config/settings'

type BrandKey = keyof typeof AppName
export type BrandTable<Value> = { default: Value } & Partial<Record<AppNameKey, Value>>

const brandKey = APP_NAME.toUpperCase() as BrandKey

export const getAppName = (): AppNameKey => AppName[brandKey]

export const getAppDisplayName = () => AppDisplayName[brandKey]

/** The build brand's entry of a per-brand table; an empty entry counts as absent. */
export const getAppSpecificData = <Value>(table: BrandTable<Value>): Value =>
  table[getAppName()] || table.default
