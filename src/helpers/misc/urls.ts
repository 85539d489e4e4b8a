import { APP_HOST, ENV_DEFAULT_THEME } from '@/config/settings'
import { getStoreState } from '@/helpers/getStoreState'
import type { AppHistory } from '@/helpers/history'
import { findThemeColour } from '@/modules/Core/theme/themeKeys'
import type { ActiveSite, CoreUser } from '@/modules/Core/types/coreState'
import { tellFailure } from '@/helpers/tellFailure'
import { bridge } from '@/native'

const OPENED_PROTOCOLS = ['http:', 'https:', 'mailto:', 'tel:']
const STORE_PROTOCOLS = ['http:', 'https:', 'itms:', 'itms-apps:', 'itms-appss:', 'market:']
const DEFAULT_TOOLBAR_COLOR = '#283897'

export const isExternalUrl = ({ to }: { to?: unknown }) => typeof to === 'string' && /^https?:\/\//i.test(to)

/** Whether an untrusted path stays within the app. */
export const isInternalPath = (path: unknown): path is string =>
  // oxlint-disable-next-line no-control-regex -- browsers drop control characters, so "/\t/host" leaves the app
  typeof path === 'string' && /^\/(?![/\\])[^\u0000-\u001f\u007f]*$/.test(path)

function getToolbarColor() {
  const theme = getStoreState()?.Core.context.theme
  return (
    findThemeColour(theme?.settings ?? [], 'primaryColor') ||
    findThemeColour(ENV_DEFAULT_THEME, 'primaryColor') ||
    DEFAULT_TOOLBAR_COLOR
  )
}

function isOpenable(url: string, protocols = OPENED_PROTOCOLS) {
  try {
    return protocols.includes(new URL(url, window.location.href).protocol)
  } catch {
    return false
  }
}

const openOutside: typeof bridge.openInBrowser = (url, options) =>
  bridge.openInBrowser(url, options).catch(tellFailure('The address did not open'))

const DOUBLE_PRESS_MS = 500
let lastOpening = { url: '', time: 0 }

/**
 * Opens a URL outside the app, only once for a double press. URLs with other schemes than web, mail and phone are
 * ignored.
 */
export async function openUrl(url: string, target = '_blank') {
  const time = Date.now()
  const isRepeated = url === lastOpening.url && time - lastOpening.time < DOUBLE_PRESS_MS
  if (isRepeated || !isOpenable(url)) return
  lastOpening = { url, time }
  await openOutside(url, { target, toolbarColor: getToolbarColor() })
}

/** The public URL of a page of the client, also in the phone app. */
export const getPublicAddress = (path: string) =>
  (bridge.isNative() ? APP_HOST : window.location.origin) + path

/** Opens a page in the phone's own browser, over the app. */
export const openSystemBrowser = (url: string) =>
  openOutside(url, {
    target: '_self',
    toolbarColor: getToolbarColor(),
    presentationStyle: 'popover',
  })

/** Opens the app's page in the phone's store. */
export async function openStore(url: string) {
  if (isOpenable(url, STORE_PROTOCOLS)) await openOutside(url)
}

/** Opens a tile's URL, unless a control inside the tile has already handled the click. */
export function widgetTileAction(
  event: { defaultPrevented: boolean },
  url: string,
  history: Pick<AppHistory, 'push'>,
) {
  if (!event.defaultPrevented && isExternalUrl({ to: url })) void openUrl(url)
  else history.push(url)
}

interface SurveyContext {
  user?: Partial<CoreUser> | null
  site?: Partial<ActiveSite> | null
}

/** Adds the user and their site to a survey's URL. */
export function addParamsToSurveyUrl(url: string, { user, site }: SurveyContext) {
  const params = {
    contact_id: user?.contactId,
    contact_first_name: user?.firstName,
    contact_last_name: user?.lastName,
    site_id: site?.id,
    site_name: site?.name,
    contract_id: user?.contract?.id,
    contract_name: user?.contract?.name,
  }
  const address = new URL(url)
  for (const [name, value] of Object.entries(params)) if (value) address.searchParams.append(name, value)
  address.hash = ''
  return address.href
}

/** The URL of a survey on the web; empty if there is none. With a context, it contains the user and their site. */
export function getSurveyUrl(url = '', context?: SurveyContext) {
  if (!isExternalUrl({ to: url }) || !URL.canParse(url)) return ''
  return context ? addParamsToSurveyUrl(url, context) : url
}

/** Adds the website's host to links such as "/path", which would otherwise open a file of the phone app. */
export const updateRelativePathUrl = (html: string) =>
  bridge.isNative() ? html.replace(/(href=["'])(?=\/(?!\/).*["']>)/g, `$1${APP_HOST}`) : html
