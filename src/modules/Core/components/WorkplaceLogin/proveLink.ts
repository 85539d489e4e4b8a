import { isWebPage, prepareRequest, transmit } from '@/api/transport'
import { START_UP_PATIENCE } from '@/config/constants'
import { USE_MOCK_DATA } from '@/config/settings'
import { logError } from '@/telemetry/logError'
import { corePaths } from '../../api/corePaths'
import type { WorkplaceLink } from './workplaceLink'

const REFUSAL_STATUSES = [401, 403]

function callWithLinkToken({ regionCode, token }: WorkplaceLink) {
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
 * Whether the gateway accepts the link's token; undefined if it gave no decision. Any web site can open such
 * a link, so the check uses the link's own token and region, and changes nothing on the device.
 */
export async function proveLink(link: WorkplaceLink) {
  if (USE_MOCK_DATA) return true
  try {
    const { status, data } = await callWithLinkToken(link)
    if (status < 300) return true
    return REFUSAL_STATUSES.includes(status) && !isWebPage(data) ? false : undefined
  } catch (error) {
    logError('A workplace link got no answer', error)
    return undefined
  }
}
