import {
  APP_NAME,
  BUILD_NUMBER,
  MOBILE_PACKAGE_NAME,
  PIANO_COLLECTION_DOMAIN,
  PIANO_SITE_ID,
  PORTAL_ENV_CODE,
} from '@/config/settings'
import { bridge } from '@/native'
import { getServiceName } from './getServiceName'
import { createServiceClient } from './lateClient'

const isConfigured = PIANO_SITE_ID !== '' && PIANO_COLLECTION_DOMAIN !== ''

const withClient = isConfigured ? createServiceClient(() => import('./pianoClient')) : () => undefined

type Client = typeof import('./pianoClient')
type Properties = Record<string, unknown>

let appProperties: Promise<void> | undefined

async function readAppProperties(client: Client) {
  const { platform, id } = await bridge.device()
  client.setProperties({
    app_name: APP_NAME,
    app_version: BUILD_NUMBER,
    app_env: PORTAL_ENV_CODE,
    app_package: MOBILE_PACKAGE_NAME,
    nav_platform: platform,
    idclient: id,
  })
}

/** Every event carries these, so later ones wait until the device has answered. */
export const setAppProperties = () =>
  withClient(async client => {
    if (appProperties) return
    appProperties = readAppProperties(client)
    await appProperties
  })

const withReadyClient = (use: (client: Client) => void) =>
  withClient(async client => {
    await Promise.allSettled([appProperties])
    use(client)
  })

/** Sent with all later events. */
const setProperties = (properties: Properties) => withReadyClient(client => client.setProperties(properties))

const sendEvent = (name: string, data: Properties) => withReadyClient(client => client.sendEvent(name, data))

const getModule = (path: string) => getServiceName(path) ?? 'N/A'

export const setUserSiteProperties = (
  siteId?: string,
  siteName?: string,
  contractId?: string,
  contractName?: string,
  contactId?: string,
) =>
  setProperties({
    user_id: contactId,
    site_id: siteId,
    quorvel_site: siteName,
    quorvel_contract_id: contractId,
    quorvel_contract: contractName,
  })

export const setGeoProperties = (geoCode?: string | null, regionCode?: string | null) =>
  setProperties({ quorvel_site_country: geoCode ?? '', quorvel_region: regionCode ?? '' })

export const trackPageDisplay = (page: string, contentTitle: string) =>
  sendEvent('page.display', { page, content_title: contentTitle, module: getModule(page) })

export const trackFacilityPageDisplay = (page: string, facilityId: string, contentTitle: string) =>
  sendEvent('page.display', {
    page,
    content_title: contentTitle,
    quorvel_facility: facilityId,
    quorvel_facility_group: '$FACILITY',
    module: getModule(page),
  })

export const trackToasterDisplay = (name: string, label: string, page: string) =>
  sendEvent('toaster.display', {
    toaster_name: name,
    toaster_page: page,
    toaster_label: label,
    toaster_module: getModule(page),
  })

export const trackButtonClick = (button: string, properties?: Properties) =>
  sendEvent('button.click', { button, ...properties })

export const trackCustomInteraction = (interaction: string, properties?: Properties) =>
  sendEvent('custom.interaction', { interaction, ...properties })
