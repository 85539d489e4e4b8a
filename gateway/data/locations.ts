import { removeAccents } from '@/helpers/removeAccents'
import type { LocationApiItem } from '@/modules/ServiceRequest/types/location'
import { guidOf } from '../shared/guidOf.ts'
import { MILL_YARD, OBSERVATORY, RIVERSIDE, SITES } from './sites.ts'

/** The number of floors in a building, of aisles on a floor and of rooms in an aisle. */
interface Plan {
  name: string
  floors: number
  aisles: number
  rooms: number
}

const hall = (name: string): Plan => ({ name, floors: 0, aisles: 0, rooms: 0 })

const PLANS: Record<string, Plan[]> = {
  [RIVERSIDE.id]: [
    { name: 'Écluse', floors: 4, aisles: 2, rooms: 12 },
    { name: 'Confluence', floors: 5, aisles: 2, rooms: 12 },
    { name: 'Forge', floors: 3, aisles: 2, rooms: 12 },
    hall('Hangar à vélos'),
    hall('Café du quai'),
    hall('Jardin des Tanneurs'),
  ],
  [OBSERVATORY.id]: [{ name: 'Observatory Tower', floors: 25, aisles: 4, rooms: 20 }, hall('Parking')],
  [MILL_YARD.id]: [{ name: 'Mill', floors: 3, aisles: 2, rooms: 8 }, hall('Gatehouse')],
}
const SMALL_SITE: Plan[] = [{ name: 'Main building', floors: 2, aisles: 1, rooms: 10 }, hall('Car park')]

/** The first rooms have names, in several scripts; the others have numbers. */
const ROOM_NAMES = [
  '서울',
  '東京',
  'Zürich',
  'São Paulo',
  '부산',
  '大阪',
  'Málaga',
  'Łódź',
  '한강 라운지',
  'パリ',
]
const AISLES = ['North aisle', 'South aisle', 'East aisle', 'West aisle']

function nameRoom(floor: number, aisle: number, room: number) {
  const isNamed = floor < 2 && aisle === 0 && room < ROOM_NAMES.length / 2
  return isNamed
    ? ROOM_NAMES[floor * 5 + room]!
    : `Room ${floor}${aisle + 1}${String(room + 1).padStart(2, '0')}`
}

const list = (count: number, name: (index: number) => string) =>
  Array.from({ length: count }, (_, i) => name(i))

/** The names of the locations directly below one. That is given by the indexes of its floor, aisle and room. */
function nameChildren({ floors, aisles, rooms }: Plan, [floor, aisle, room]: number[]) {
  if (floor === undefined) return list(floors, index => (index ? `Floor ${index}` : 'Ground floor'))
  if (aisle === undefined) return AISLES.slice(0, aisles)
  return room === undefined ? list(rooms, index => nameRoom(floor, aisle, index)) : []
}

/** The location and everything below it. */
function createBranch(
  siteId: string,
  plan: Plan,
  name = plan.name,
  place: number[] = [],
  parent?: LocationApiItem,
): LocationApiItem[] {
  const title = parent ? `${name}, ${parent.title}` : name
  const level = place.length + 1
  const children = nameChildren(plan, place)
  const location: LocationApiItem = {
    id: guidOf(`location ${siteId} ${title}`),
    name,
    title,
    searchableTitle: removeAccents(title),
    parent: parent ? { name: parent.name, level: level - 1, id: parent.id } : null,
    level: { name: `Asset Level ${level}`, level, id: null },
    hasChild: children.length > 0,
  }
  const below = children.flatMap((child, index) =>
    createBranch(siteId, plan, child, [...place, index], location),
  )
  return [location, ...below]
}

const trees = new Map(
  SITES.map(({ id }) => [id, (PLANS[id] ?? SMALL_SITE).flatMap(plan => createBranch(id, plan))]),
)

/** All locations of a site, as a flat list in which each names its parent. */
export const findLocations = (siteId: string) => trees.get(siteId)

/** The location and all its parents, from the building down. */
export function findLocationPath(siteId: string, locationId?: string | null): LocationApiItem[] {
  const location = findLocations(siteId)?.find(({ id }) => id === locationId)
  return location ? [...findLocationPath(siteId, location.parent?.id), location] : []
}
