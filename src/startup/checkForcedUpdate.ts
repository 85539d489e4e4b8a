/*
 * Asks the server whether the phone app's version may still be used, and opens the update page if
 * not. Browsers and phones without a two-letter region code return before any request.
 */
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { history } from '@/helpers/history'
import { untilNothingIsTyped } from '@/helpers/hooks/useUnsentInput'
import { appUpdateApi } from '@/modules/Core/api/appUpdate/appUpdateApi'
import { pagePaths } from '@/modules/Core/config'
import { getAppId } from '@/modules/Core/helpers/getAppId'
import { bridge } from '@/native'
import type { AppStore } from '@/store/types'

async function fetchUpdate({ dispatch }: AppStore) {
  const { version: appVersion } = await bridge.app.info()
  const request = { appId: getAppId(), appVersion, platform: bridge.platform() }
  const { data } = await dispatch(appUpdateApi.endpoints.getAppUpdate.initiate(request))
  return data?.type
}

/** Opens the update page when this version of the phone app is no longer supported, before any other page shows. */
export async function checkForcedUpdate(store: AppStore) {
  const regionCode = localStorage.getItem(LOCAL_STORAGE_KEYS.CURRENT_REGION_CODE)
  // 'EU' passes; 'EUR' and a missing code, whose length is undefined, do not.
  if (!bridge.isNative() || regionCode?.length !== 2) return
  // A failure to read the app's version or to get an answer counts as no update, so it can't
  // reject the caller's promise.
  const update = await fetchUpdate(store).catch(() => undefined)
  if (update !== 'Force') return
  await untilNothingIsTyped()
  history.push(pagePaths.AppUpdate)
}
