/** A person or a desk, such as the reception. */
export interface DirectoryContact {
  id: string
  name: string
  phone: string
  /** May contain another text than an address. */
  email: string
}
