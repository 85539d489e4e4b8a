import { MOBILE_PACKAGE_NAME } from '@/config/settings'

/** The app's id in the stores. Internal builds add a suffix to it. */
export const getAppId = (packageName = MOBILE_PACKAGE_NAME) => {
  const end = packageName.lastIndexOf('.internal')
  return end < 0 ? packageName : packageName.slice(0, end)
}
