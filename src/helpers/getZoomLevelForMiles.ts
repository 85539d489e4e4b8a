interface VisibleDistance {
  totalPxWidth: number
  milesToShow: number
  lat: number
}

/** Miles that one pixel covers at the equator when the whole world fits one map tile. */
const MILES_PER_PIXEL = 97.2713

/** The integer zoom level at which a map of this width shows the given miles at a latitude. */
export function getZoomLevelForMiles({ totalPxWidth, milesToShow, lat }: VisibleDistance) {
  const milesPerPixel = MILES_PER_PIXEL * Math.cos((lat * Math.PI) / 180)
  return Math.floor(Math.log2((milesPerPixel * totalPxWidth) / milesToShow))
}
