/*
 * Creates accounts for users and guests, and turns a signed-in guest into a registered user. Both
 * kinds of new account are pushed to the list that accountsOf gives. A new guest gets tokens at
 * once, whereas the other two routes answer 202 without a body.
 */
import { createAccount, type Account } from '../data/accounts.ts'
import { CONTRACT } from '../data/sites.ts'
import type { Area } from '../gateway.ts'
import { accountsOf, findAccount } from '../shared/accounts.ts'
import { readBody, readQuery } from '../shared/readBody.ts'
import { refuse } from '../shared/refuse.ts'
import { signedIn } from '../shared/signedIn.ts'
import { issueTokens } from '../shared/tokens.ts'

type NewAccount = Pick<Account, 'email' | 'firstName' | 'lastName' | 'password'>
/**
 * Has to name the same fields as NewAccount, because the type is gone at run time and readBody
 * checks the body against these names. Their order is also the order in the message about missing
 * fields.
 */
const REQUIRED = ['email', 'firstName', 'lastName', 'password'] as const

/** New accounts for users and for guests, and the registration of existing guests. */
export const addRegistration: Area = ({ api }) => {
  api.get('/v3/registrations/email-exists', c =>
    findAccount(c, readQuery(c, 'email')) ? c.json({}) : refuse(404, 'No account has this e-mail'),
  )

  api.post('/v4/registrations/users', async c => {
    const { email, ...details } = await readBody<NewAccount>(c, ...REQUIRED)
    // refuse ends the request by throwing, so nothing is stored for an e-mail that is already
    // taken.
    if (findAccount(c, email)) refuse(409, 'This e-mail already has an account')
    accountsOf(c).push(createAccount({ ...details, email: email.toLowerCase() }))
    return c.body(null, 202)
  })

  api.post('/v3/registrations/guestusers', async c => {
    const { siteId } = await readBody<{ siteId?: string }>(c)
    // The random UUID makes the address unique, so this route needs no check for an existing
    // account.
    const email = `guest-${crypto.randomUUID()}@guests.example.com`
    const guest = createAccount({ email, firstName: 'Guest', contractId: CONTRACT.id, siteId })
    accountsOf(c).push(guest)
    return c.json(await issueTokens(c, guest))
  })

  api.post('/v2/user/guesttoregisteruser', signedIn, async c => {
    const { email, firstName, lastName, password } = await readBody<NewAccount>(c, ...REQUIRED)
    if (findAccount(c, email)) refuse(409, 'This e-mail already has an account')
    // Changes the guest's account in place: contactId and site stay as they were, and just these
    // four fields are replaced.
    Object.assign(c.var.account, { email: email.toLowerCase(), firstName, lastName, password })
    return c.body(null, 202)
  })
}
