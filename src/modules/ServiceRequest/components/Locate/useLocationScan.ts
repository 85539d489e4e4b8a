import { useState } from 'react'
import { useLocation } from 'react-router'
import type { QrScanResult } from '@/components/molecules/QrCodeReader/QrCodeReader'
import { history } from '@/helpers/history'
import { useSite } from '@/modules/Core/hooks/useSite'
import { useAppDispatch } from '@/store/hooks'
import { serviceRequestApi } from '../../api/serviceRequestApi'
import { readLocationCode } from '../../helpers/readLocationCode'

interface LocationScanState {
  scanProcessing: boolean
  scanError: boolean
  isSiteChanged: boolean
  scanQRCode?: { siteId: string; locationId: string }
}

const idle: LocationScanState = { scanProcessing: false, scanError: false, isSiteChanged: false }

/** Passes on the outcome of a scan from the history entry's state, once for each entry. */
function useEntryOutcome(onOutcome: (outcome: LocationScanState) => void) {
  const { key, state } = useLocation()
  const [seenKey, setSeenKey] = useState<string>()
  if (key === seenKey) return
  setSeenKey(key)
  const { qrInfo } = (state ?? {}) as { qrInfo?: LocationScanState }
  if (qrInfo) onOutcome(qrInfo)
}

/** Validates a scanned code and shows its location, once the site's locations have loaded. */
export function useLocationScan(areLocationsHere: boolean, showLocation: (locationId: string) => void) {
  const dispatch = useAppDispatch()
  const currentSiteId = useSite()?.id ?? ''
  const [scan, setScan] = useState(idle)
  useEntryOutcome(setScan)

  const { scanQRCode, isSiteChanged } = scan
  if (scanQRCode && !scan.scanProcessing && !scan.scanError && areLocationsHere) {
    setScan({ ...idle, isSiteChanged })
    showLocation(scanQRCode.locationId)
  }

  async function validate(code: NonNullable<LocationScanState['scanQRCode']>) {
    const { validateQrCode } = serviceRequestApi.endpoints
    // Dispatched directly, as reloading the user's data unmounts this screen together with its hooks.
    const validation = dispatch(
      validateQrCode.initiate({ ...code, currentSiteId, useErrorBoundary: false }, { forceRefetch: true }),
    )
    const { data } = await validation
    validation.unsubscribe()
    return data
  }

  return {
    ...scan,
    reset: () => setScan(idle),
    dismissSiteChange: () => setScan({ ...scan, isSiteChanged: false }),
    dismissError: () => setScan({ ...scan, scanError: false, scanProcessing: false }),
    async read({ response }: QrScanResult) {
      // The scanner has shown its failure itself.
      if (response === undefined) return
      const code = readLocationCode(response)
      if (!code) {
        setScan({ ...idle, scanError: true })
        return
      }
      setScan({ ...idle, scanProcessing: true })
      const { pathname } = history.location
      const result = await validate(code)
      if (!result) {
        setScan({ ...idle, scanError: true })
        return
      }
      const qrInfo: LocationScanState = { ...idle, isSiteChanged: result.isSiteChanged, scanQRCode: code }
      // A user who has opened another page meanwhile stays there.
      if (history.location.pathname === pathname) history.push(pathname, { qrInfo })
    },
  }
}
