import type { Coordinates } from '@/components/molecules/Map/coordinates'
import { getZoomLevelForMiles } from '@/helpers/getZoomLevelForMiles'
import { MAP_ZOOM_COVERAGE_IN_MILES } from '../config'

/** For a map as wide as the window. */
export const getMapZoom = ({ latitude }: Coordinates) =>
  getZoomLevelForMiles({
    totalPxWidth: window.innerWidth,
    milesToShow: MAP_ZOOM_COVERAGE_IN_MILES,
    lat: latitude,
  })
