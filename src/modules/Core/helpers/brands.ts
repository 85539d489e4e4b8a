/*
 * Tells the app's brands apart by comparing the current app name; the combined check accepts
 * either of two.
 */
import { AppName } from '@/config/constants'
import { getAppName } from '@/helpers/misc/brand'

export const isKestra = () => getAppName() === AppName.KESTRA
export const isPelio = () => getAppName() === AppName.PELIO
export const isKestraAndPelio = () => isKestra() || isPelio()
export const isLumora = () => getAppName() === AppName.LUMORA
