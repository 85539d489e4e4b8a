/*
 * Serves the stays and handles check-in and check-out. The client checks out with a call to tolv,
 * whereas check-in happens on a page with a form. Both end in finish, which changes the stay in
 * the staysOf state, so later reads show the new status.
 */
import { html } from 'hono/html'
import { isDetailedStay } from '@/modules/Accomodation/utils/isDetailedStay'
import { STAYS } from '../data/stays.ts'
import type { Area, GatewayContext } from '../gateway.ts'
import { page } from '../shared/page.ts'
import { readQuery } from '../shared/readBody.ts'
import { refuse } from '../shared/refuse.ts'
import { signedIn } from '../shared/signedIn.ts'
import { createState } from '../shared/world.ts'

const staysOf = createState(STAYS)

const findStay = (c: GatewayContext, id: string) =>
  staysOf(c).find(stay => stay.id === id) ?? refuse(404, 'This stay is unknown')

/** The URL of an action: a page for the user, or an endpoint for the client. */
function addressOf(c: GatewayContext, stayId: string, isPage: boolean) {
  // The origin is that of the current request, so the address fits whatever host and port the
  // client uses.
  const { origin } = new URL(c.req.url)
  return isPage ? `${origin}/gateway/check-in?id=${stayId}` : `${origin}/tolv-api/v1/stays/{stayId}/checkout`
}

function readStay(c: GatewayContext, id: string) {
  const stay = findStay(c, id)
  if (!isDetailedStay(stay)) return stay
  // Builds copies, so the URLs, which depend on the request, never get into the stored stay.
  return {
    ...stay,
    action: stay.action.map(action => ({ ...action, url: addressOf(c, id, action.isUserRedirected) })),
  }
}

/** A stay with its final status has no further actions. */
function finish(c: GatewayContext, id: string, status: string) {
  // Changes the stored stay in place; an unknown id is refused by findStay before anything is
  // written.
  Object.assign(findStay(c, id), { status, action: [] })
}

export const addStays: Area = ({ tolv, pages }) => {
  tolv.get('/v1/stays', signedIn, c => {
    const firstDeparture = readQuery(c, 'departureDateOnAfter')
    // The dates are compared as text, which matches their order in time as long as both begin with
    // year, month and day in ISO form. A departure on the queried day itself is included.
    return c.json({ stays: staysOf(c).filter(stay => stay.departureDateLocal >= firstDeparture) })
  })
  tolv.get('/v1/stays/:id', signedIn, c => {
    readQuery(c, 'preferredLanguage')
    return c.json(readStay(c, c.req.param('id')))
  })
  tolv.post('/v1/stays/:id/checkout', signedIn, c => {
    finish(c, c.req.param('id'), 'CheckedOut')
    return c.body(null, 204)
  })

  pages.get('/check-in', c =>
    c.html(
      page(
        'Check in',
        html`<form method="post">
          <button>Check in to ${findStay(c, readQuery(c, 'id')).siteName}</button>
        </form>`,
      ),
    ),
  )
  // The form on the page has no action and so posts to its own address, including "?id=…". That is
  // why the id is read from the query here, too, and not from the form.
  pages.post('/check-in', c => {
    finish(c, readQuery(c, 'id'), 'CheckedIn')
    return c.html(page('You are checked in', html`<p>You can close this page.</p>`))
  })
}
