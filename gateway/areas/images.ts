import { toImageRecords } from '../data/pictures.ts'
import type { Area, GatewayContext } from '../gateway.ts'
import { signedIn } from '../shared/signedIn.ts'

/** Not in the requested order, because clients have to match images by id. */
const answerImages = (c: GatewayContext) => c.json(toImageRecords((c.req.queries('id') ?? []).toSorted()))

export const addImages: Area = ({ api, tolv }) => {
  api.get('/v2/image', signedIn, answerImages)
  tolv.get('/v1/images', signedIn, answerImages)
}
