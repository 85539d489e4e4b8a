import { isWebPage, prepareRequest, transmit } from '@/api/transport'
import { START_UP_PATIENCE } from '@/config/constants'
import { USE_MOCK_DATA } from '@/config/settings'
import { logError } from '@/telemetry/logError'
import { corePaths } from '../../api/corePaths'
import type { WorkplaceLink } from './workplaceLink'

const REFUSALS = [401, 403]

function askForOwner({ regionCode, token }: WorkplaceLink) {
  const { baseUrl, contextUrl } = corePaths()
  const request = prepareRequest({
    method: 'get',
    url: baseUrl + contextUrl,
    opts: { useErrorBoundary: false },
    signal: AbortSignal.timeout(START_UP_PATIENCE),
  })
  request.headers.set('authorization', `Bearer ${token}`)
  request.headers.set('RegionCode', regionCode)
  return transmit(request)
}

/**
 * Whether the gateway takes the link's token; undefined when it could not decide. Any web site can lead here, so the
 * link is asked about with its own token and region, and the device keeps what it has.
 */
export async function proveLink(link: WorkplaceLink) {
  if (USE_MOCK_DATA) return true
  try {
    const { status, data } = await askForOwner(link)
    if (status < 300) return true
    return REFUSALS.includes(status) && !isWebPage(data) ? false : undefined
  } catch (error) {
    logError('A workplace link got no answer', error)
    return undefined
  }
}
