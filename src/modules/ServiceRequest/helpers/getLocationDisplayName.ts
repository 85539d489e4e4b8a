import { joinPlace } from '@/helpers/joinPlace'
import type { RequestPlace } from '../types/serviceRequest'

/** "Building C / Floor 2 / Room 214 / Riverside Campus" */
export const getLocationDisplayName = ({ building, floor, wing, room, property, site }: RequestPlace) =>
  joinPlace(...[building, floor, wing, room, property, site].map(part => part?.name))
