import { findPicture } from '../data/pictures.ts'
import type { Area, GatewayContext } from '../gateway.ts'
import { signedIn } from '../shared/signedIn.ts'

function drawImage(id: string) {
  const picture = findPicture(id)
  if (!picture) return []
  const content = picture.draw()
  return [
    {
      id,
      fileSize: String(content.length),
      mimeType: picture.mimeType,
      content: content.toString('base64'),
    },
  ]
}

/** The answer's order is not the asked one, as clients must match images by their id. */
const answerImages = (c: GatewayContext) => c.json((c.req.queries('id') ?? []).toSorted().flatMap(drawImage))

export const addImages: Area = ({ api, tolv }) => {
  api.get('/v2/image', signedIn, answerImages)
  tolv.get('/v1/images', signedIn, answerImages)
}
