/** A person or a desk, such as the reception. */
export interface DirectoryContact {
  id: string
  name: string
  phone: string
  /** Some sites enter other text here, such as an office's location. */
  email: string
}
