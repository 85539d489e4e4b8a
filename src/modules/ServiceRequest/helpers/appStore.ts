import { AppName, type AppNameKey } from '@/config/constants'
import { ANDROID_STORE_URL, IOS_STORE_URL } from '@/config/settings'
import { bridge } from '@/native'

const hasStorePage = (brand?: AppNameKey) => brand === AppName.KESTRA || brand === AppName.PELIO

export const getAppStoreImagePath = (brand?: AppNameKey) =>
  hasStorePage(brand) ? `/assets/storeImages/${brand}.png` : undefined

const STORE_URLS: Partial<Record<string, string>> = { Android: ANDROID_STORE_URL, iOS: IOS_STORE_URL }

/** `systemName` is "Android" or "iOS". Undefined inside the phone app, whose users need no download. */
export const getAppStoreUrl = (brand: AppNameKey | undefined, systemName: string) =>
  hasStorePage(brand) && !bridge.isNative() ? STORE_URLS[systemName] || undefined : undefined
