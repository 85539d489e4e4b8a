/** A page as the server sends it; every text may be empty. */
export interface ContentPageDetail {
  id: string
  name?: string | null
  parent?: { id?: string | null; name?: string | null } | null
  /** With blocks for several languages, perhaps. */
  markdown?: string | null
  /** The picture above the page. */
  contentImageId?: string | null
  /** A picture of a map. */
  mapImageId?: string | null
  addressLine1?: string | null
  addressLine2?: string | null
  addressLine3?: string | null
  addressCity?: string | null
  addressPostalCode?: string | null
  addressState?: string | null
  addressCountry?: string | null
}

export interface ChildPage {
  id: string
  name?: string | null
  description?: string | null
  contentImageId?: string | null
}
