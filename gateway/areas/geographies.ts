/*
 * Answers both routers with the same geolocation code and fixed list, without `signedIn`.
 */
import { GEOGRAPHIES } from '../data/geographies.ts'
import type { Area, GatewayContext } from '../gateway.ts'

const answerGeographies = (c: GatewayContext) => c.json({ geolocationCode: 'FR', geolocations: GEOGRAPHIES })

export const addGeographies: Area = ({ api, tolv }) => {
  api.get('/v2/geolocations', answerGeographies)
  tolv.get('/v1/geolocation', answerGeographies)
}
