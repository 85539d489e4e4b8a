import { MOBILE_PACKAGE_NAME } from '@/config/settings'

/** The package that the stores know: an internal build's name without its ending. */
export const getAppId = (packageName = MOBILE_PACKAGE_NAME) => {
  const end = packageName.lastIndexOf('.internal')
  return end < 0 ? packageName : packageName.slice(0, end)
}
