interface LocationLevel {
  name: string
  level: number
  id: string | null
}

/** A location as the server sends it. The list contains the site's whole tree. */
export interface LocationApiItem {
  id: string
  name: string
  title?: string
  searchableTitle?: string
  parent?: LocationLevel | null
  level?: LocationLevel
  hasChild?: boolean
}

export interface LocationItem {
  id: string
  name: string
  /** The location's name followed by those above it. */
  title?: string
  searchableTitle?: string
  /** The title in upper case. */
  searchable?: string
  /** 1 is a building, 2 a floor, 3 an aisle, 4 a room. */
  level: number
  hasChildren: boolean
  /** Undefined at the top level. */
  parentId?: string
}
