/*
 * Builds the mock site's tree as one flat list, in which each location names its parent. Every
 * building is followed by its floors and then its rooms. A counter shared by all of them supplies
 * the ids, so the order of creation decides who gets which.
 */
import type { LocationApiItem } from '../types/location'
import { createId } from './createId'

/** Each building with its floors; of these only the first has rooms. */
const BUILDINGS: [name: string, floors: number, rooms: number][] = [
  ['North Wing', 3, 32],
  ['South Wing', 3, 32],
  ['Boathouse', 3, 32],
  ['Workshops', 4, 25],
  ['Bicycle shed', 0, 0],
  ['Car park', 0, 0],
  ['Conference pavilion', 0, 0],
  ['Delivery yard', 0, 0],
  ['Gatehouse', 0, 0],
  ['Greenhouse', 0, 0],
  ['Riverside garden', 0, 0],
]
/**
 * A building takes its floors from the start of this list, so a floor count above four would still
 * give four.
 */
const FLOORS = ['Ground floor', 'First floor', 'Second floor', 'Third floor']

let count = 0

/**
 * The parent must exist first, as its title is built into this one: "Room 1, Ground floor, North
 * Wing".
 */
function createLocation(name: string, level: number, hasChild: boolean, parent?: LocationApiItem) {
  const title = parent ? `${name}, ${parent.title}` : name
  // North Wing takes 1, its floors 2 to 4 and its rooms 5 to 36, so South Wing begins at 37. A new
  // row shifts the ids of the rows after it.
  count++
  return {
    title,
    searchableTitle: title,
    id: createId(3, count),
    name,
    parent: parent ? { name: parent.name, level: parent.level?.level ?? 1, id: parent.id } : null,
    level: { name: `Asset Level ${level}`, level, id: null },
    hasChild,
  } satisfies LocationApiItem
}

function createBuilding([name, floorCount, roomCount]: (typeof BUILDINGS)[number]): LocationApiItem[] {
  const building = createLocation(name, 1, floorCount > 0)
  // `hasChild` is true for the first floor alone, because all rooms are attached to that one.
  const floors = FLOORS.slice(0, floorCount).map((floor, index) =>
    createLocation(floor, 2, index === 0, building),
  )
  // Rooms need at least one floor: without it `floors[0]` is undefined and they would count as top
  // level.
  const rooms = Array.from({ length: roomCount }, (_, index) =>
    createLocation(`Room ${index + 1}`, 4, false, floors[0]),
  )
  return [building, ...floors, ...rooms]
}

export const locations = BUILDINGS.flatMap(createBuilding)
