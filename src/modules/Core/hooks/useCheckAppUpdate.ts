/*
 * Asks the server whether the app needs an update and, if so, leads the user to the update page.
 * The query waits for the version, which is read once from the phone, and for a session. In a
 * browser the version stays empty, so nothing is ever asked.
 */
import { useEffect, useState } from 'react'
import { history } from '@/helpers/history'
import { untilNothingIsTyped } from '@/helpers/hooks/useUnsentInput'
import { bridge } from '@/native'
import { useGetAppUpdateQuery } from '../api/appUpdate/appUpdateApi'
import { AppUpdateFlags } from '../components/AppUpdatePage/AppUpdatePage.types'
import { pagePaths } from '../config'
import { getAppId } from '../helpers/getAppId'
import type { ActiveSite, Contract } from '../types/coreState'
import { useHasSession } from './useHasSession'

const flags: unknown[] = Object.values(AppUpdateFlags)

/** Keeps the last id while there is none. */
function useLastKnown(id: string | undefined) {
  const [known, setKnown] = useState(id)
  // Setting state while rendering is fine here, as the condition is false in the next pass. A site
  // that is briefly missing thus leaves the request unchanged.
  if (id && id !== known) setKnown(id)
  return id ?? known
}

/** On a phone, opens the update page if there is a newer version of the app. */
export function useCheckAppUpdate({
  site,
  contract,
}: {
  site?: ActiveSite | null
  contract?: Contract | null
}) {
  const hasSession = useHasSession()
  const [appVersion, setAppVersion] = useState('')
  const siteId = useLastKnown(site?.id)
  const contractId = useLastKnown(contract?.id)

  useEffect(() => {
    if (bridge.isNative()) bridge.app.info().then(({ version }) => setAppVersion(version), console.error)
  }, [])

  const request = { appId: getAppId(), appVersion, platform: bridge.platform(), contractId, siteId }
  const { currentData: answer } = useGetAppUpdateQuery(request, { skip: !appVersion || !hasSession })

  useEffect(() => {
    // The page opens only once nothing is being typed, so that no input is lost. Without an
    // answer, the type is undefined and matches no flag.
    if (flags.includes(answer?.type)) void untilNothingIsTyped().then(() => history.push(pagePaths.AppUpdate))
  }, [answer])
}
