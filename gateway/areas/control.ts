import type { Area } from '../gateway.ts'
import { findAccount } from '../shared/accounts.ts'
import { callsOf, isCall } from '../shared/calls.ts'
import { faultsOf, type Fault } from '../shared/faults.ts'
import { readBody, readQuery } from '../shared/readBody.ts'
import { refuse } from '../shared/refuse.ts'
import { issueTokens, tokenSettingsOf } from '../shared/tokens.ts'

/**
 * Lets browser tests control their world: make calls fail, set the lifetime of tokens, sign in without a form, and list
 * the calls.
 */
export const addControl: Area = ({ pages }) => {
  pages.post('/faults', async c => {
    faultsOf(c).unshift(await readBody<Fault>(c, 'call'))
    return c.body(null, 204)
  })
  pages.delete('/faults', c => {
    faultsOf(c).length = 0
    return c.body(null, 204)
  })
  pages.post('/tokens', async c => {
    Object.assign(tokenSettingsOf(c), await readBody<{ lifetime: number }>(c, 'lifetime'))
    return c.body(null, 204)
  })
  pages.post('/sign-in', async c => {
    const { email } = await readBody<{ email: string }>(c, 'email')
    return c.json(await issueTokens(c, findAccount(c, email) ?? refuse(404, 'Nobody has this e-mail')))
  })
  pages.get('/calls', c => c.json(callsOf(c).filter(call => isCall(readQuery(c, 'call'), call))))
}
