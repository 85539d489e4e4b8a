/** Somebody, or a desk, that the site's users can turn to. */
export interface DirectoryContact {
  id: string
  name: string
  phone: string
  /** May hold a text that is no address. */
  email: string
}
