/*
 * Handles password resets and changes, account deletion and support emails. The handlers work
 * directly on the objects in the list of `accountsOf`: a new password is written to the account,
 * and a deletion takes the account out of the list. The reset routes are the same on both routers
 * and run without `signedIn`.
 */
import { RESET_CODE } from '../data/accounts.ts'
import type { Area, GatewayContext } from '../gateway.ts'
import { accountsOf } from '../shared/accounts.ts'
import { readBody } from '../shared/readBody.ts'
import { refuse } from '../shared/refuse.ts'
import { signedIn } from '../shared/signedIn.ts'

interface PasswordReset {
  id: string
  securityCode: string
  password: string
}

/** The response doesn't reveal whether an account has this email address. */
async function sendResetEmail(c: GatewayContext) {
  await readBody<{ email: string; code: string }>(c, 'email', 'code')
  return c.json({})
}

async function resetPassword(c: GatewayContext) {
  const { id, securityCode, password } = await readBody<PasswordReset>(c, 'id', 'password')
  // The id and the code are decoded before they are compared, so an id sent as `a%2Bb` finds the
  // account `a+b`.
  const account = accountsOf(c).find(({ contactId }) => contactId === decodeURIComponent(id))
  if (!account || decodeURIComponent(securityCode) !== RESET_CODE)
    return refuse(400, 'This link is no longer valid')
  account.password = password
  return c.body(null, 204)
}

/** Changes and resets of passwords, and the deletion of accounts. */
export const addAccount: Area = ({ api, tolv }) => {
  for (const routes of [api, tolv]) {
    routes.post('/v1/account/password/send-reset-email', sendResetEmail)
    routes.put('/v1/account/password/reset', resetPassword)
  }
  api.post('/v2/user/password', signedIn, async c => {
    const { account } = c.var
    const change = await readBody<{ password: string; old_password?: string }>(c, 'password')
    // An old password that is sent has to match. `refuse` must end the call here, because the
    // assignment below has no `else`.
    if (change.old_password !== undefined && change.old_password !== account.password) {
      refuse(400, 'Invalid Old password', { Detail: 'Old Password is not valid' })
    }
    account.password = change.password
    return c.body(null, 204)
  })
  api.delete('/v2/user/deleteuser', signedIn, c => {
    const accounts = accountsOf(c)
    // `indexOf` compares by identity, so the signed-in account has to be the very object in this
    // list, not a copy.
    accounts.splice(accounts.indexOf(c.var.account), 1)
    return c.body(null, 202)
  })
  api.post('/v1/support/email', async c => {
    await readBody<{ email: string; fullName: string }>(c, 'email', 'fullName')
    return c.json({})
  })
}
