import { createHash } from 'node:crypto'

/** An id in the form of a GUID; the same name always has the same one. */
export const guidOf = (name: string) =>
  createHash('sha256')
    .update(name)
    .digest('hex')
    .replace(/^(.{8})(.{4})(.{4})(.{4})(.{12}).*/, '$1-$2-$3-$4-$5')
