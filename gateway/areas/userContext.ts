/*
 * Reads and changes the profile of the signed-in user and finds the theme of their site. The
 * account in c.var is the shared state: changeContext writes to it, and readContext builds its
 * answer from it, looking up site, language and theme anew each time. A switch of site therefore
 * changes the theme as well, without a step of its own. The api and tolv routes share the same
 * three handlers.
 */
import type { Theme } from '@/modules/Core/types/coreState'
import type { UserContext } from '@/modules/Core/types/userContext'
import type { Account } from '../data/accounts.ts'
import { findLanguage } from '../data/languages.ts'
import { CONTRACT, findSite } from '../data/sites.ts'
import { findTheme } from '../data/themes.ts'
import type { Area, GatewayContext } from '../gateway.ts'
import { readBody } from '../shared/readBody.ts'
import { refuse } from '../shared/refuse.ts'
import { signedIn } from '../shared/signedIn.ts'

/**
 * Gives undefined for an unknown site, and the JSON then has no such field.
 */
function siteOf({ siteId }: Account): UserContext['site'] {
  const site = findSite(siteId)
  return site && { id: site.id, code: site.code, name: site.name, isActive: true, currency: site.currency }
}

/**
 * Depends on both the brand and the site. Without a known site, findTheme gets the brand and
 * undefined.
 */
const themeOf = ({ settings, account }: GatewayContext['var']) =>
  findTheme(settings.brand, findSite(account.siteId)?.themeId)

/**
 * The context merely names the theme; the client gets its full content from readTheme.
 */
function nameTheme(theme: Theme | undefined): UserContext['theme'] {
  return theme && { id: theme.id, name: theme.name, lastModifiedOn: '2026-02-02T08:00:00Z' }
}

function readContext(c: GatewayContext) {
  const { account } = c.var
  // The username is the e-mail again. The contract is sent only if the account's contractId is
  // that of CONTRACT; otherwise the field is missing.
  return c.json<UserContext>({
    contactId: account.contactId,
    firstName: account.firstName,
    lastName: account.lastName,
    email: account.email,
    username: account.email,
    mobile: account.mobile,
    qrCode: `user:${account.contactId}`,
    contract: account.contractId === CONTRACT.id ? CONTRACT : undefined,
    site: siteOf(account),
    preferredLanguage: findLanguage(account.languageCode),
    preferredLocation: account.preferredLocation,
    completedAppSetup: true,
    allowContent: account.allowContent,
    allowOffers: account.allowOffers,
    theme: nameTheme(themeOf(c.var)),
  })
}

interface ContextChange extends Partial<Pick<Account, 'mobile' | 'allowContent' | 'allowOffers'>> {
  preferredLanguageCode?: string
  preferredLocationId?: string
  preferredLocation?: Account['preferredLocation']
}

async function changeContext(c: GatewayContext) {
  const { account } = c.var
  const change = await readBody<ContextChange>(c)
  const { mobile, allowContent, allowOffers, preferredLanguageCode, preferredLocation } = change
  // Stands before the first write, so a refused change leaves the whole account as it was.
  if (preferredLanguageCode && !findLanguage(preferredLanguageCode)) refuse(400, 'This language is unknown')
  // With ??, a field that is missing or null keeps its old value, while false does take effect: {
  // allowOffers: false } turns offers off and leaves the rest alone. With || that false would be
  // ignored.
  account.mobile = mobile ?? account.mobile
  account.allowContent = allowContent ?? account.allowContent
  account.allowOffers = allowOffers ?? account.allowOffers
  account.languageCode = preferredLanguageCode ?? account.languageCode
  account.preferredLocation = preferredLocation ?? account.preferredLocation
  return c.body(null, 202)
}

const readTheme = (c: GatewayContext) => c.json(themeOf(c.var) ?? refuse(404, 'The user has no theme'))

/** The user's data, their site and its theme. */
export const addUserContext: Area = ({ api, tolv }) => {
  api.get('/v2/user/context', signedIn, readContext)
  api.post('/v2/user/context', signedIn, changeContext)
  api.get('/v2/user/theme', signedIn, readTheme)

  tolv.get('/v1/user/context', signedIn, readContext)
  tolv.post('/v1/user/context', signedIn, changeContext)
  tolv.get('/v1/user/theme', signedIn, readTheme)
}
