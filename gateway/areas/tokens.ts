/*
 * Implements an OAuth token endpoint: it reads a form-encoded body, checks the client, picks a
 * grant by grant_type and issues tokens for the account that the grant returns.
 */
import type { Account } from '../data/accounts.ts'
import type { Area, GatewayContext } from '../gateway.ts'
import { findAccount } from '../shared/accounts.ts'
import { refuse } from '../shared/refuse.ts'
import { issueTokens, redeemRefreshToken } from '../shared/tokens.ts'

type Form = Record<string, string | undefined>

function checkPassword(c: GatewayContext, { username, password }: Form) {
  const account = findAccount(c, username)
  // An unknown user, a wrong password and an account with single sign-on all get the same answer.
  return account && !account.isSso && account.password === password ? account : refuse(400, 'invalid_grant')
}

/**
 * The keys are the values of grant_type. A grant returns the account or refuses, and it may do so
 * at once or through a promise, as the caller awaits it.
 */
const GRANTS: Partial<Record<string, (c: GatewayContext, form: Form) => Account | Promise<Account>>> = {
  password: checkPassword,
  refresh_token: (c, { refresh_token = '' }) => redeemRefreshToken(c, refresh_token),
}

/** Issues tokens for a password or a refresh token. */
export const addTokens: Area = ({ api }) => {
  api.post('/v2/oauth/token', async c => {
    const form: Form = Object.fromEntries(new URLSearchParams(await c.req.text()))
    if (form.client_id !== c.var.settings.clientId) refuse(400, 'invalid_client')
    const grant = GRANTS[form.grant_type ?? ''] ?? refuse(400, 'unsupported_grant_type')
    return c.json(await issueTokens(c, await grant(c, form)))
  })
}
