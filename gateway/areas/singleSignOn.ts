/*
 * Plays both sides of a single sign-on, with the list of pending sign-ons as the shared state. The
 * order of calls matters: userregioncode records a sign-on, the posted form marks it as done,
 * token-idp leads back to the callback URL, and the token route swaps the finished entry for
 * tokens. The later steps find the entry by its username, and token-idp and the token route refuse
 * one that is not yet done.
 */
import { html } from 'hono/html'
import type { Area } from '../gateway.ts'
import { findAccount } from '../shared/accounts.ts'
import { readBody, readQuery } from '../shared/readBody.ts'
import { refuse } from '../shared/refuse.ts'
import { page } from '../shared/page.ts'
import { issueTokens } from '../shared/tokens.ts'
import { createState } from '../shared/world.ts'

interface SignOn {
  username: string
  callbackUrl: string
  isDone: boolean
}

/** The pending sign-ons, the latest first. */
const signOnsOf = createState<SignOn[]>([])

/** Sign-in at an organisation's identity gateway, which is simulated here, too. */
export const addSingleSignOn: Area = ({ api, pages }) => {
  api.get('/v2/identity/context', c => {
    // An unknown user is not refused: isSso is then undefined, and the answer names the provider
    // 'Password', as for an account with a password.
    const isSso = findAccount(c, readQuery(c, 'username'))?.isSso
    return c.json({
      client: 'local',
      type: 'SAML',
      provider: isSso ? 'Lyntr@' : 'Password',
      tokenUrlV2: `${new URL(c.req.url).origin}/gateway/sign-on?client=local`,
      useSystemBrowser: false,
    })
  })

  api.post('/v2/identity/userregioncode', async c => {
    const { username, callbackUrl } = await readBody<SignOn>(c, 'username', 'callbackUrl')
    // Goes to the front because the sign-on page fills in the e-mail of entry 0, and because find
    // then meets a user's latest attempt first.
    signOnsOf(c).unshift({ username, callbackUrl, isDone: false })
    return c.json({})
  })

  // The form has no action, so the browser posts it to this same address, where the next route
  // takes it.
  pages.get('/sign-on', c =>
    c.html(
      page(
        'Sign in to your organisation',
        html`<form method="post">
          <label>E-mail <input name="username" type="email" value="${signOnsOf(c)[0]?.username}" /></label>
          <button>Sign in</button>
        </form>`,
      ),
    ),
  )

  pages.post('/sign-on', async c => {
    const { username } = await c.req.parseBody()
    // The comparison is exact, so an e-mail typed with other capitals than in the started sign-on
    // finds nothing.
    const signOn = signOnsOf(c).find(candidate => candidate.username === username)
    if (!signOn || !findAccount(c, signOn.username)?.isSso) return refuse(403, 'No sign-on was started')
    signOn.isDone = true
    // The status 303 makes the browser load the next page with GET after this POST. Without the
    // encoding, a "+" in the e-mail would arrive as a space.
    return c.redirect(`/gateway/token-idp?username=${encodeURIComponent(signOn.username)}`, 303)
  })

  /** The phone app closes its in-app browser when this page loads. In a browser, the page returns to the client. */
  pages.get('/token-idp', c => {
    const signOn = signOnsOf(c).find(({ username }) => username === readQuery(c, 'username'))
    if (!signOn?.isDone) return refuse(403, 'No sign-on was finished')
    return c.html(
      page(
        'You are signed in',
        html`<a id="back" href="${signOn.callbackUrl}">Back to the app</a>
          <script>
            document.getElementById('back').click()
          </script>`,
      ),
    )
  })

  api.post('/v2/identity/token', async c => {
    const { username } = await readBody<{ username: string; type: string }>(c, 'username', 'type')
    const signOns = signOnsOf(c)
    // isDone is part of the search, so a newer, unfinished attempt does not hide an older,
    // finished one of the same user.
    const finished = signOns.findIndex(signOn => signOn.username === username && signOn.isDone)
    const account = findAccount(c, username)
    if (finished < 0 || !account) return refuse(401, 'No sign-on was finished')
    // Uses up the sign-on: a second call with the same username gets 401, unless another finished
    // entry is left.
    signOns.splice(finished, 1)
    return c.json(await issueTokens(c, account))
  })
}
