/**
 * Describes a content page and, in shorter form, an entry in its parent's list; only the id is
 * certain, and other fields may be missing or null.
 */
export interface ContentPageDetail {
  id: string
  name?: string | null
  parent?: { id?: string | null; name?: string | null } | null
  /** May contain blocks for several languages, such as "[lang:en-GB]…[/lang:en-GB]". */
  markdown?: string | null
  /** The header image. */
  contentImageId?: string | null
  mapImageId?: string | null
  /**
   * One filled street line of the three is enough to make the address a link.
   */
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
