import type { Area } from '../gateway.ts'
import { readBody } from '../shared/readBody.ts'
import { signedIn } from '../shared/signedIn.ts'

/** Tokens that identify the user to the page of an external vendor. */
export const addVendor: Area = ({ tolv }) => {
  tolv.post('/v1/vendor/:code/token', signedIn, async c => {
    const { id } = await readBody<{ id: string; email: string; firstName: string }>(c, 'id', 'email')
    return c.json({ token: `vendor-${c.req.param('code')}-${id}` })
  })
}
