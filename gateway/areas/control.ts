import type { Area } from '../gateway.ts'
import { callsOf, isCall } from '../shared/calls.ts'
import { faultsOf, type Fault } from '../shared/faults.ts'
import { readBody, readQuery } from '../shared/readBody.ts'
import { tokenSettingsOf } from '../shared/tokens.ts'

/** How a browser test steers its world: make calls fail, shorten tokens, see what was asked. */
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
  pages.get('/calls', c => c.json(callsOf(c).filter(call => isCall(readQuery(c, 'call'), call))))
}
